import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Footer, GradientView, Page, SingleLineButton, useSend } from '@/components';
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

/** The page of something that a family sends in. The keyboard would cover the footer, so the button then moves up. */
export function FormPage({ title, buttonTitle, disabled, send, children }: Props) {
  const nav = useNav();
  const [loading, sendOnce] = useSend();
  const [typing, setTyping] = useState(false);

  function press() {
    Keyboard.dismiss();
    setTyping(false);
    void sendOnce(send);
  }

  const button = (
    <SingleLineButton title={buttonTitle} loading={loading} disabled={loading || disabled} onPress={press} />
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
