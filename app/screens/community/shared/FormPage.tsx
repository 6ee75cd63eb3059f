import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Footer, GradientView, Page, SingleLineButton, useBusy, useWaitForFront } from '@/components';
import { useNav } from '@/services/navigation';

type Props = {
  title: string;
  buttonTitle: string;
  disabled?: boolean;
  /** Answers whether the server took it, which closes the page. */
  send: () => Promise<boolean>;
  /** Gets what every text field runs when it gains the focus. */
  children: (onFocus: () => void) => ReactNode;
};

/** Closes a form that was sent. Going back at once would close a picker or a linked screen that lies over it by now. */
export function useCloseInFront() {
  const nav = useNav();
  const inFront = useWaitForFront();
  return () => void inFront().then(nav.goBack);
}

/** The page of something that a family sends in. The keyboard would cover the footer, so the button then moves up. */
export function FormPage({ title, buttonTitle, disabled, send, children }: Props) {
  const nav = useNav();
  const close = useCloseInFront();
  const [loading, run] = useBusy();
  const [typing, setTyping] = useState(false);

  async function press() {
    Keyboard.dismiss();
    setTyping(false);
    if (await run(send)) close();
  }

  const button = (
    <SingleLineButton
      title={buttonTitle}
      loading={loading}
      disabled={loading || disabled}
      onPress={() => void press()}
    />
  );
  return (
    <Page title={title} onClose={nav.goBack} footer={!typing && <Footer>{button}</Footer>}>
      <GradientView style={formLook.page} extraScrollHeight={100} onKeyboardWillHide={() => setTyping(false)}>
        {children(() => setTyping(true))}
        {typing && button}
      </GradientView>
    </Page>
  );
}

export const formLook = StyleSheet.create({ page: { justifyContent: 'flex-start' } });
