/*
 * Draws content blocks such as rich text, video, web pages, phone fields, photo grids and the tab
 * bar. Pictures and films are addressed on the API host or through photo, and the texts are built
 * when a sample is drawn. Fields that can be edited sit inside Holding, which keeps the value and
 * passes back a setter. The tab bar needs a real navigator around it, so its sample brings its
 * own.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';

import {
  ChoosePhotos,
  Colors,
  Constants,
  CustomCachedImage,
  HtmlView,
  LocationCrumblePath,
  NewPhoneInputField,
  NoResults,
  PhoneInputField,
  PhotoGrid,
  ShareActivity,
  SquareButton,
  TabBar,
  TileGrid,
  Video,
  VideoFrame,
  WebPage,
  WhatsappIcon,
} from '@/components';
import { t } from '@/i18n';

import { Holding, nothing, photo, say, Screen, Stack, type Samples } from '../sample';

/**
 * Gives a full address on the API host: served('zoo') ends in /pictures/zoo/1.svg.
 */
const served = (scene: string) => `${Constants.api_url}/pictures/${scene}/1.svg`;

/**
 * The list items have no closing tags, which HTML allows, so the sample also covers markup that is
 * valid but loose. It holds a heading, bold text, a phone link and a numbered list as well.
 */
const terms = () =>
  say(
    '<h2>Terms</h2><p>Bring <b>socks</b>, or <a href="tel:+97140000000">call us</a>.</p><ol><li>Come early<li>Have fun</ol>',
    '<h2>الشروط</h2><p>أحضروا <b>الجوارب</b> أو <a href="tel:+97140000000">اتصلوا بنا</a>.</p><ol><li>احضروا مبكرًا<li>استمتعوا</ol>',
  );

/**
 * A function, so the names are looked up at each drawing. The location and share samples use the
 * same data.
 */
const activity = () => ({
  id: 501,
  location_name: say('City Zoo', 'حديقة الحيوان'),
  branch: say('North Gate', 'البوابة الشمالية'),
  area_name: say('Downtown', 'وسط المدينة'),
  company: { id: 1 },
});

/**
 * Covers the tile with text, selected, inverted, with an icon and with a photo. A tile and its
 * grid are best seen together, so both names below point to this one function.
 */
const tiles = () => (
  <TileGrid>
    <SquareButton title="3" subtitle={say('years', 'سنوات')} />
    <SquareButton title="4" subtitle={say('years', 'سنوات')} selected />
    <SquareButton title="5" subtitle={say('from', 'من')} selected secondary inverted />
    <SquareButton icon="camera" />
    <SquareButton photo={photo('farm')} />
  </TileGrid>
);

/**
 * Made once, outside any sample. Making it during a render would give new component types each
 * time, and React would then unmount the tabs and lose their state.
 */
const Tabs = createBottomTabNavigator();

export const content: Samples = {
  HtmlView: () => (
    <Stack>
      <HtmlView html={`${terms()}<img src="${served('zoo')}">`} />
    </Stack>
  ),
  Video: () => <Video url={`${Constants.api_url}/pictures/film.mp4`} muted paused style={{ height: 200 }} />,
  VideoFrame: () => <VideoFrame url={served('aquarium')} />,
  WebPage: () => <WebPage url={served('zoo')} label="A page" style={{ height: 200 }} />,
  // The first field starts empty and gets each typed number back through Holding. The second has a
  // fixed number and is disabled, so it needs no state.
  PhoneInputField: () => (
    <Stack>
      <Holding first="">{(number, set) => <PhoneInputField input={number} onChangePhoneNumber={set} />}</Holding>
      <PhoneInputField input="+966501234567" hideLabel disabled onChangePhoneNumber={nothing} />
    </Stack>
  ),
  NewPhoneInputField: () => (
    <Stack>
      <Holding first="">
        {(number, set) => (
          <NewPhoneInputField lableText={t('first.phone_placeholder')} value={number} onChangePhoneNumber={set} />
        )}
      </Holding>
    </Stack>
  ),
  SquareButton: tiles,
  TileGrid: tiles,
  ChoosePhotos: () => <ChoosePhotos callback={nothing} />,
  PhotoGrid: () => <PhotoGrid photos={[photo('zoo'), photo('farm'), photo('desert')]} />,
  CustomCachedImage: () => <CustomCachedImage imageUrl={served('desert')} style={{ height: 200 }} />,
  NoResults,
  LocationCrumblePath: () => (
    <Stack>
      <LocationCrumblePath activity={activity()} />
    </Stack>
  ),
  ShareActivity: () => (
    <View style={{ height: 320, backgroundColor: Colors.modalBg }}>
      <ShareActivity activity={activity()} onClose={nothing} />
    </View>
  ),
  WhatsappIcon: () => (
    <Screen height={110}>
      <WhatsappIcon tenant={{ id: 1 }} />
    </Screen>
  ),
  // The navigator hands TabBar its state and navigation props, which could not easily be made up
  // by hand. With documentTitle off, the container leaves the title of the browser page alone.
  // NoResults merely fills the two screens.
  TabBar: () => (
    <Screen height={320}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Tabs.Navigator
          tabBar={(props) => <TabBar {...props} />}
          screenOptions={{ headerShown: false, tabBarIconStyle: { display: 'none' } }}
        >
          <Tabs.Screen name="Home" component={NoResults} options={{ title: t('tab.home') }} />
          <Tabs.Screen name="AddActivity" component={NoResults} options={{ title: t('a11y.add') }} />
        </Tabs.Navigator>
      </NavigationContainer>
    </Screen>
  ),
};
