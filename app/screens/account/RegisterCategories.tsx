/*
 * Shows a grid of interests as checkboxes, with a reward line and a row of buttons below it. The
 * selection lives in local state as a list of whole entries, and each press replaces it with what
 * toggled returns. Tile size and grid width are both worked out from the screen width, so that
 * three tiles stand in a row.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  AccountPage,
  byScreenWidth,
  Colors,
  Constants,
  Fonts,
  Icon,
  Images,
  Intro,
  RoundedButton,
  TermsLine,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { toggled } from '@/rules/search/filters';

/**
 * The id is both the React key and what a selection is matched by, so it has to be unique. The
 * titles are shown as written here, without going through t.
 */
const INTERESTS = [
  { id: 1, title: 'Play Time' },
  { id: 2, title: 'Sport & Fitness' },
  { id: 3, title: 'Home Fun' },
  { id: 4, title: 'Babies & Toddlers' },
  { id: 5, title: 'All For Teens' },
  { id: 6, title: 'Get Outdoors' },
  { id: 7, title: 'Fun Park & Water Park' },
  { id: 8, title: 'Theme Parks & Fun Parks' },
  { id: 9, title: 'Local Experience' },
];

/** A draft of an interests page: the choice is neither kept nor sent, and its two buttons do nothing. */
export default function RegisterCategories() {
  const [selected, setSelected] = useState<typeof INTERESTS>([]);

  return (
    <AccountPage>
      <Intro title="Select Your Interests" style={styles.intro} />
      <ScrollView nestedScrollEnabled style={styles.window} contentContainerStyle={styles.grid}>
        {INTERESTS.map((interest) => {
          // Matching by id and not by object keeps a tile marked even if the selected entry is a
          // copy of the one in the list.
          const isChosen = selected.some(({ id }) => id === interest.id);
          return (
            <Touchable
              key={interest.id}
              role="checkbox"
              aria-checked={isChosen}
              onPress={() => setSelected(toggled(selected, interest))}
              style={[styles.tile, isChosen && styles.chosen]}
            >
              {isChosen && <Icon icon="checkTiny" style={styles.check} />}
              <Text style={[styles.title, isChosen && styles.light]}>{interest.title}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={styles.wallet}>
        <Icon icon={Images.cashBack} style={styles.walletPicture} />
        <Text style={styles.title}>{t('reservationSuccess.youGot', { price: 20, currency: 'SAR' })}</Text>
      </View>
      <View style={styles.buttons}>
        <RoundedButton title="Cancel" color={Colors.royal} style={[styles.button, styles.cancel]} />
        <RoundedButton title="Save" style={styles.button} />
      </View>
      <TermsLine />
    </AccountPage>
  );
}

/**
 * A tile is 24% of the screen width: 90 on a screen 375 wide. The grid is then 3 * 90 + 2 * 10 + 1
 * = 291 wide. The extra 1 leaves room for rounding, without which the third tile could wrap to the
 * next row.
 */
const TILE = Constants.width * 0.24;
const GAP = 10;

/**
 * The window limits the grid to 42% of the screen height and scrolls beyond that. At 375 by 667
 * the three rows need 3 * 90 + 2 * 10 = 290 and get about 280, so the last row is slightly cut and
 * can be scrolled to. The wallet box takes the size of its picture, which is positioned absolutely
 * so that the text is centred over it.
 */
const styles = StyleSheet.create({
  intro: { paddingTop: 0 },
  window: { flexGrow: 0, maxHeight: Constants.height * 0.42 },
  grid: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: GAP, width: 3 * TILE + 2 * GAP + 1 },
  tile: {
    justifyContent: 'center',
    width: TILE,
    height: TILE,
    padding: 2,
    borderRadius: 12,
    backgroundColor: Colors.stable,
  },
  chosen: { backgroundColor: Colors.positive },
  check: { position: 'absolute', top: 8, end: 8 },
  title: { fontSize: byScreenWidth(Fonts.s, Fonts.xs), fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  light: { color: Colors.light },
  wallet: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: Images.cashBack.w,
    height: Images.cashBack.h,
    marginVertical: 16,
  },
  walletPicture: { position: 'absolute' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  cancel: { backgroundColor: Colors.stable },
});
