/*
 * Maps component names to functions that draw the component in a fixed, self-contained state. Many
 * entries pass literal props, with nothing as the handler where a press needs no result. Where a
 * sample must answer to input, Holding supplies a current value and its setter to a render
 * function. Wording comes from t, or from say, which is given an English and an Arabic text.
 */
import { View } from 'react-native';

import {
  Animation,
  Animations,
  BouncingDots,
  CellButton,
  CellContent,
  CellGroup,
  CellHeader,
  CellHeaderSimple,
  CellPayment,
  CellRow,
  Colors,
  ExtraSmallText,
  Flag,
  Glyph,
  GreySectionText,
  Icon,
  Icons,
  LinkText,
  List,
  Pager,
  ProgressRing,
  ReadMoreText,
  RemoteImage,
  SmallGreyText,
  Spoken,
  Stars,
  TapArea,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';

import { scenes } from '../../../server/pictures';
import { Holding, nothing, photo, Row, say, Screen, Stack, type Samples } from '../sample';

const photos = scenes.slice(0, 3).map(photo);

/**
 * Serves as renderItem for the pagers. The number lies over the picture through absolute position,
 * and start instead of left moves it to the other side in a right-to-left layout. Index 0 shows as
 * 1.
 */
const slide = (uri: string, index: number) => (
  <View>
    <RemoteImage uri={uri} style={{ height: 140 }} />
    <Text style={{ position: 'absolute', start: 10, top: 10, fontSize: 28 }}>{index + 1}</Text>
  </View>
);

/**
 * Draws group, row, content and button together and stands in the table under those four names, so
 * a change here alters four samples.
 */
const Cells = () => (
  <CellGroup title={t('shared.information')} button={<Glyph name="info" size={16} />}>
    <CellRow>
      <CellContent title={t('shared.category')}>
        <Text>{say('Water parks', 'حدائق مائية')}</Text>
      </CellContent>
    </CellRow>
    <CellRow last>
      <CellButton title={t('shared.location')} text={t('shared.dubai')} onPress={nothing} />
    </CellRow>
  </CellGroup>
);

export const kit: Samples = {
  Animation: () => <Animation source={Animations.play.src} paused style={{ width: 60, height: 60 }} />,
  BouncingDots: () => (
    <Stack>
      <BouncingDots />
    </Stack>
  ),
  TapArea: () => (
    <TapArea onPress={nothing}>
      <Stack>
        <Text>{say('All of this takes a tap', 'كل هذه المساحة تستجيب للّمس')}</Text>
      </Stack>
    </TapArea>
  ),
  // The inner Text is nested so that the bold word runs on in the same line. JSX keeps the space
  // before it because both stand on one source line; a line break there would drop it.
  Text: () => (
    <Stack>
      <Text>
        {t('shared.almost')} <Text style={{ fontWeight: 'bold' }}>{t('shared.continue')}</Text>
      </Text>
    </Stack>
  ),
  Spoken: () => {
    // One variable feeds both components, so the words shown and the words spoken can't drift
    // apart.
    const text = say('A phone says this aloud', 'ينطق الهاتف هذه الجملة');
    return (
      <Stack>
        <Text>{text}</Text>
        <Spoken atOnce text={text} />
      </Stack>
    );
  },
  Touchable: () => (
    <Stack>
      <Touchable onPress={nothing}>
        <Text>{t('shared.continue')}</Text>
      </Touchable>
    </Stack>
  ),
  Icon: () => (
    <Row>
      <Icon icon="search" />
      <Icon icon="search" size={32} tint={Colors.assertive} mirror />
      <Icon icon="chevron_right_dark" />
    </Row>
  ),
  // Without as const the names would widen to string and lose the literal types that name is
  // checked against.
  Glyph: () => (
    <Row>
      {(['close-circle', 'eye-with-line', 'wallet', 'ticket', 'apple', 'replay', 'email'] as const).map((name) => (
        <Glyph key={name} name={name} size={24} />
      ))}
      <Glyph name="left" size={24} mirror />
    </Row>
  ),
  // The codes mix upper and lower case, and ZZ belongs to no country, so the row also shows what
  // an unknown code gives.
  Flag: () => (
    <Row>
      {['AE', 'sa', 'QA', 'JO', 'ZZ'].map((code) => (
        <Flag key={code} code={code} />
      ))}
    </Row>
  ),
  // The second image gets no uri, to show the component without a picture; the same size keeps the
  // two comparable.
  RemoteImage: () => (
    <Row>
      <RemoteImage uri={photos[0]} style={{ width: 160, height: 100 }} />
      <RemoteImage style={{ width: 160, height: 100 }} />
    </Row>
  ),
  // Just the first pager reports to Holding, so the text below follows that one alone. Pages count
  // from 0: with three photos, page 0 is passed to the text as page 1 of 3.
  Pager: () => (
    <Holding first={0}>
      {(page, setPage) => (
        <Stack>
          <Pager data={photos} renderItem={slide} dots="over" loop onPageChange={setPage} />
          <Text>{t('a11y.page', { page: page + 1, pages: photos.length })}</Text>
          <Pager data={photos} renderItem={slide} dots="below" itemWidth={260} firstPage={1} />
          <Pager data={photos} renderItem={slide} dots="below" arrows loop autoTurn={2} />
        </Stack>
      )}
    </Holding>
  ),
  // A refresh adds one row: length 3 gives items 1 to 3, and setLength(4) then adds item 4.
  // loadingMore is constant, so a refresh doesn't end it.
  List: () => (
    <Screen height={240}>
      <Holding first={3}>
        {(length, setLength) => (
          <List
            data={Array.from({ length }, (_, index) => index + 1)}
            renderItem={({ item }) => (
              <CellRow>
                <CellContent title={`${t('modals.titles.ticket')} ${item}`} />
              </CellRow>
            )}
            onRefresh={() => setLength(length + 1)}
            loadingMore
          />
        )}
      </Holding>
    </Screen>
  ),
  // Both share one rating, 3 at first. The left one changes it, while the right one has no
  // onChange and follows.
  Stars: () => (
    <Holding first={3}>
      {(rating, setRating) => (
        <Row>
          <Stars rating={rating} onChange={setRating} />
          <Stars rating={rating} />
        </Row>
      )}
    </Holding>
  ),
  // The values cover nothing, a part and more than 100. They also serve as keys, so they must stay
  // distinct.
  ProgressRing: () => (
    <Row>
      {[0, 35, 120].map((fill) => (
        <ProgressRing key={fill} size={70} fill={fill}>
          <Text>{fill}</Text>
        </ProgressRing>
      ))}
    </Row>
  ),
  ReadMoreText: () => (
    <Stack>
      <ReadMoreText text={t('shared.data_not_loaded') + t('invite.message')} numberOfLines={2} />
      <ReadMoreText text={t('shared.ramadan')} numberOfLines={2} />
    </Stack>
  ),
  GreySectionText: () => <GreySectionText title={t('categories.pick')} />,
  LinkText: () => <LinkText title={t('filters.edit_age')} onPress={nothing} />,
  SmallGreyText: () => <SmallGreyText title={t('login.forgot')} onPress={nothing} />,
  ExtraSmallText: () => <ExtraSmallText title={t('shared.img_credit')} />,
  CellGroup: Cells,
  CellRow: Cells,
  CellContent: Cells,
  CellButton: Cells,
  CellHeader: () => (
    <>
      <CellHeader title={t('shared.timing')} location="login" />
      <CellHeader title="empty" />
    </>
  ),
  CellHeaderSimple: () => (
    <CellHeaderSimple title={t('shared.reviews')} icon={Icons.review_dark}>
      <Stars rating={4} />
    </CellHeaderSimple>
  ),
  // Returns an array, hence the key on the row. The sign is carried by amount alone, as the text
  // is made from the absolute value: -120 gives "120.00" and 12.5 gives "12.50".
  CellPayment: () =>
    [12.5, -120].map((amount) => (
      <CellRow key={amount}>
        <CellPayment
          title={say('Aquarium tickets', 'تذاكر الأكواريوم')}
          subtitle="10:30"
          amount={amount}
          amountFormatted={Math.abs(amount).toFixed(2)}
          currency={t('currency.AED')}
        />
      </CellRow>
    )),
};
