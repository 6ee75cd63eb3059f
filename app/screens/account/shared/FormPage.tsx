import { useState, type PropsWithChildren, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { BackButton, CloseButton, Footer, GradientView, Header, Page } from '@/components';
import { useNav } from '@/services/navigation';

/** Whether a field is being typed in: `start` belongs to each field's focus, and the keyboard's hiding ends it. */
export function useTyping() {
  const [isOn, setOn] = useState(false);
  return { isOn, start: () => setOn(true), stop: () => setOn(false) };
}

type Props = PropsWithChildren<{
  title: string;
  wayBack?: 'arrow' | 'cross';
  typing: ReturnType<typeof useTyping>;
  /** Stands in the footer, but right under the fields while the keyboard would cover it there. */
  actions: ReactElement;
}>;

export function FormPage({ title, wayBack, typing, actions, children }: Props) {
  const nav = useNav();
  const header = (
    <Header
      title={title}
      left={wayBack === 'arrow' && <BackButton />}
      right={wayBack === 'cross' && <CloseButton onPress={nav.goBack} />}
    />
  );
  return (
    <Page header={header} footer={!typing.isOn && <Footer>{actions}</Footer>}>
      <GradientView style={styles.form} onKeyboardWillHide={typing.stop}>
        {children}
        {typing.isOn && actions}
      </GradientView>
    </Page>
  );
}

const styles = StyleSheet.create({ form: { justifyContent: 'flex-start' } });
