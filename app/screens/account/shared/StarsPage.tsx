/*
 * Frames an onboarding step: tinted stars at the top, then the logo, heading and the caller's
 * content in a scroller, with the main button in a footer. The stars are written before the header
 * and the scroller, so they lie behind both. What the main button does is up to the caller; the
 * page itself only handles going back.
 */
import type { PropsWithChildren } from 'react';
import { Image, StyleSheet } from 'react-native';

import {
  BlankHeader,
  Colors,
  Footer,
  Icon,
  Icons,
  Images,
  Intro,
  Page,
  Scroller,
  SingleLineButton,
} from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';

import { TextLink } from './textLinks';

type Props = PropsWithChildren<{
  title: string;
  subtitle: string;
  button: string;
  onPress: () => void;
  /**
   * Leaves out the link under the main button, which goes back one screen.
   */
  hideBack?: boolean;
}>;

/** A step of the older onboarding. */
export function StarsPage({ title, subtitle, button, onPress, hideBack, children }: Props) {
  const nav = useNav();
  const footer = (
    <Footer>
      <SingleLineButton title={button} onPress={onPress} />
      {!hideBack && <TextLink title={t('second.back')} onPress={nav.goBack} />}
    </Footer>
  );
  return (
    <Page header={null} footer={footer}>
      <Image
        aria-hidden
        source={Icons.stars_bg.src}
        resizeMode="cover"
        tintColor={Colors.positive}
        style={styles.stars}
      />
      <BlankHeader />
      <Scroller>
        <Icon icon={Images.logo} style={styles.logo} />
        <Intro title={title} subtitle={subtitle} style={styles.intro} />
        {children}
      </Scroller>
    </Page>
  );
}

/**
 * The stars stretch over the full width but keep the picture's own height; `cover` crops them
 * rather than distorting them.
 */
const styles = StyleSheet.create({
  stars: { position: 'absolute', top: 0, width: '100%', height: Icons.stars_bg.h, opacity: 0.5 },
  logo: { alignSelf: 'center', marginTop: 40 },
  intro: { paddingHorizontal: 24 },
});
