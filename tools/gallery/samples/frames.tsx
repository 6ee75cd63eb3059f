/*
 * Draws the frames that surround a screen's content: headers, footers, pages, scrollers and
 * coloured backgrounds. Most frames get the same short intro as their content, so the differences
 * between them come from the frame. Header themes are read from the shared configuration, so that
 * sample writes the theme to the store and clears it when it goes away. Frames that need a bounded
 * area are placed in a Screen with a fixed height.
 */
import { useEffect } from 'react';

import {
  AnimatedScroller,
  Author,
  BackButton,
  BlankHeader,
  CloseButton,
  Footer,
  GradientView,
  Header,
  Images,
  ImgIntro,
  Intro,
  Loader,
  Main,
  MainProfile,
  Page,
  PriceBlock,
  Scroller,
  SearchContainer,
  SectionTitle,
  SingleLineButton,
  SolidView,
  StatusView,
  TextInputBlock,
  Timage,
} from '@/components';
import { FakeTabBar } from '@/components/frames/FakeTabBar';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { ConfigStore } from '@/stores';

import { scenes } from '../../../server/pictures';
import { nothing, photo, Row, say, Screen, type Samples } from '../sample';

const intro = () => <Intro title={t('shared.almost')} subtitle={t('shared.fill_all')} />;

/**
 * Shows a header with only a back button above one with a title and both buttons. With no theme
 * passed, null is written, which is the same value the cleanup restores.
 */
function Headers({ theme = null }: { theme?: string | null }) {
  // The theme lives in a shared store, so the cleanup must clear it or later samples would keep
  // the look. When the theme prop changes, React runs the cleanup first and then sets the new
  // theme.
  useEffect(() => {
    ConfigStore.set({ app_theme: theme });
    return () => ConfigStore.set({ app_theme: null });
  }, [theme]);
  return (
    <>
      <Header left={<BackButton />} />
      <Header title={t('shared.ramadan')} left={<BackButton />} right={<CloseButton />} />
    </>
  );
}

/**
 * A component of its own because useNav is a hook and has to be called while a component renders.
 */
function Section() {
  return (
    <SectionTitle
      title={t('shared.topSales')}
      navigation={useNav()}
      subBucket={{ id: 1, author: { name: say('Mariam', 'مريم') } }}
    />
  );
}

/**
 * The four themes become entries such as Header-ramadan, each drawing Headers with that theme. The
 * key differs by theme, so swapping one for another in the same place mounts Headers afresh
 * instead of reusing it.
 */
export const frames: Samples = {
  Header: Headers,
  ...Object.fromEntries(
    ['ramadan', 'ramadan2', 'newyear', 'pink'].map((theme) => [
      `Header-${theme}`,
      () => <Headers key={theme} theme={theme} />,
    ]),
  ),
  SectionTitle: Section,
  Page: () => (
    <Screen height={280}>
      <Page
        title={t('profile.edit')}
        footer={
          <Footer>
            <SingleLineButton title={t('shared.save')} />
          </Footer>
        }
      >
        {intro()}
      </Page>
    </Screen>
  ),
  BlankHeader: () => (
    <Screen height={160}>
      <Page header={<BlankHeader />}>{intro()}</Page>
    </Screen>
  ),
  Scroller: () => <Scroller>{intro()}</Scroller>,
  AnimatedScroller: () => <AnimatedScroller>{intro()}</AnimatedScroller>,
  Footer: () => (
    <Footer>
      <SingleLineButton title={t('shared.save')} />
    </Footer>
  ),
  FakeTabBar: () => <FakeTabBar onPressTab={nothing} />,
  // Used this way, map passes photo the index as well as the scene, so the picture taken is the
  // second scene's, made with index 1. Calling photo with that scene alone is not the same call.
  Author: () => (
    <Author
      bucket={{
        author: { img: scenes.map(photo)[1], name: say('Mariam', 'مريم'), url: 'https://example.test/mariam' },
        description: t('invite.message'),
      }}
    />
  ),
  GradientView: () => (
    <Screen height={240}>
      <GradientView>
        {intro()}
        <TextInputBlock placeholder={t('form.firstname')} />
      </GradientView>
    </Screen>
  ),
  // Writes out its own Intro instead of using the shared one, because the text needs the light
  // colour here.
  SolidView: () => (
    <Screen height={280}>
      <SolidView>
        <Intro title={t('shared.almost')} subtitle={t('shared.fill_all')} color="light" />
        <TextInputBlock placeholder={t('form.firstname')} shadow />
      </SolidView>
    </Screen>
  ),
  Intro: () => <Intro title={t('shared.almost')} subtitle={t('login.create')} onSubtitleClick={nothing} bold />,
  Main: () => <Main>{intro()}</Main>,
  MainProfile: () => <MainProfile>{intro()}</MainProfile>,
  SearchContainer: () => <SearchContainer>{intro()}</SearchContainer>,
  ImgIntro: () => (
    <MainProfile>
      <ImgIntro
        photo={Images.default_profile.src}
        percentage={35}
        title={say('Layla Hassan', 'ليلى حسن')}
        subtitle={say('130 points', '130 نقطة')}
        buttonTitle={t('a11y.edit')}
      />
    </MainProfile>
  ),
  Timage: () => (
    <Screen height={240}>
      <Timage />
    </Screen>
  ),
  // The title may be a number or text: 1250 is passed as a number and 12.5 as a string. Only the
  // second block is marked last.
  PriceBlock: () => (
    <Row>
      <PriceBlock supertitle={t('shared.adult')} title={1250} currency subtitle={t('shared.day')} />
      <PriceBlock supertitle={t('shared.child')} title="12.5" currency subtitle={t('shared.day')} last />
    </Row>
  ),
  Loader,
  // Shows two ways to use the view: driven by a load result, here failed and with a reload
  // function, or by an icon, title and message given directly.
  StatusView: () => (
    <>
      <StatusView load={{ loading: false, failed: true, reload: nothing }} />
      <StatusView icon="fav" title={t('tab.favorites')} message={t('shared.add_favorites')} />
    </>
  ),
};
