/*
 * Shows the loyalty programmes of a purchase and, below them, the panel of the selected one.
 * Nothing is kept here: taps call methods of `points`, and the observers render again when its
 * fields change. `choose` selects or clears a programme, `openDialog` leads to one of the two
 * redeem dialogs, and a finished `redemption` turns the panel's buttons into amounts.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { remainingAfter } from '@/rules/booking/loyalty';
import { amountOf } from '@/rules/money';
import { UserStore } from '@/stores';
import { Colors } from '@/theme';

import { SingleLineButton } from '../../buttons/SingleLineButton';
import { Glyph } from '../../kit/Glyph';
import { HorizontalList } from '../../kit/HorizontalList';
import { Icon } from '../../kit/Icon';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { orderLook as look } from '../orderLook';
import { PROGRAMS, type ShownPoints } from './programs';
import { AlrajhiLoyalty, QitafLoyalty } from './RedeemDialog';
import { RiyalLine } from './RiyalLine';

type Props = { points: ShownPoints };

/**
 * Qitaf offers both earning and redeeming, Mobily earning alone and Alrajhi redeeming alone. Once
 * there is a redemption, two amounts take the buttons' place: 40 redeemed of a total of 99.3
 * leaves 59.3. The rest is held at 0, so a redemption above the total doesn't show a negative
 * amount.
 */
const Panel = observer(function Panel({ points }: Props) {
  const { panel: program, redemption, total } = points;
  // Without a panel there is no entry of PROGRAMS to look up, so this comes before the logo and
  // colour are read.
  if (!program) return null;

  const { logo, color } = PROGRAMS[program];
  const button = [styles.button, { backgroundColor: color }];
  return (
    <View style={[look.card, styles.panel]}>
      <Icon icon={logo} style={styles.logo} />
      {redemption ? (
        <>
          <RiyalLine label={t('loyalty.redeemed')} amount={amountOf(redemption.amount)} />
          <RiyalLine label={t('loyalty.remaining')} amount={Math.max(0, remainingAfter(redemption.amount, total))} />
        </>
      ) : (
        <View style={look.row}>
          {program !== 'Alrajhi' && (
            <SingleLineButton
              title={t(program === 'Qitaf' ? 'loyalty.qitaf.earn' : 'loyalty.mobily.earn')}
              onPress={() => points.earn()}
              style={button}
            />
          )}
          {program !== 'Mobily' && (
            <SingleLineButton title={t('loyalty.Redeem')} onPress={() => points.openDialog()} style={button} />
          )}
        </View>
      )}
    </View>
  );
});

/** The choice of a loyalty programme, with its panel and dialogs, in Saudi cities only. It reaches to the screen's edges. */
export const LoyaltyBlock = observer(function LoyaltyBlock({ points }: Props) {
  // `program` and `panel` are separate: the clear button and the list's `onClose` follow
  // `program`, while the highlighted item and the panel below follow `panel`.
  const { programs, program, panel, dialog } = points;
  // The account is read inside the observer, so a change of city to or from Saudi Arabia shows or
  // hides the block without new props.
  if (UserStore.account.tenant.country_code !== 'SA') return null;
  return (
    <View>
      <View style={[look.section, look.row]}>
        <Text role="heading" style={[look.title, styles.question]}>
          {t('loyalty.use_loyalty')}
        </Text>
        {!!program && (
          <Touchable
            aria-label={t('loyalty.clear')}
            hitSlop={8}
            onPress={() => points.choose(null)}
            style={styles.clear}
          >
            <Glyph name="x" size={16} color={Colors.royal} />
          </Touchable>
        )}
      </View>
      <HorizontalList
        type="loyalty"
        data={programs.map((type) => ({ id: type, type, title: PROGRAMS[type].title }))}
        selectedItem={panel && { id: panel }}
        onSelect={({ type }) => points.choose(type)}
        onClose={!program}
      />
      <Panel points={points} />
      {dialog === 'Qitaf' && <QitafLoyalty points={points} />}
      {dialog === 'Alrajhi' && <AlrajhiLoyalty points={points} />}
    </View>
  );
});

const styles = StyleSheet.create({
  question: { flex: 1 },
  clear: { padding: 6, borderRadius: 14, backgroundColor: Colors.stable },
  panel: { marginHorizontal: 16 },
  logo: { alignSelf: 'center' },
  button: { flex: 1 },
});
