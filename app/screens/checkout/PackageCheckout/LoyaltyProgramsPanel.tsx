/*
 * Lets the shopper choose a loyalty programme and then earn points with it or pay with them. A
 * press on a tile sets the programme in the store, and `Step` below the tiles draws what the
 * store's `loyaltyStep` asks for. The forms and buttons call the store again, and the changed step
 * redraws the panel. No state is kept here, so the panel can be unmounted and come back at the
 * same step.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon, Loader } from '@/components';
import { t } from '@/i18n';
import { offeredPrograms, programButtons } from '@/rules/payment/olderForms';
import { tell } from '@/services/tell';
import { ConfigStore, NewPaymentsStore } from '@/stores';
import type { LoyaltyProgram } from '@/types/payment';

import { Control } from '../shared/Control';
import { Otp } from '../shared/Otp';
import { Choice } from './Choice';
import { look } from './look';
import { MobilyPoints } from './MobilyPoints';
import { Panel } from './Panel';
import { PointsForm } from './PointsForm';

/**
 * `name` and `provider` are endings of translation keys under `newLoyalty`, and `name` also tells
 * the code entry which programme it serves. `logo` and `greyed` are icon names; Merit has the same
 * one for both, so its tile looks alike in either state.
 */
const PROGRAMS = {
  Alrajhi: { name: 'mokafaa', provider: 'mokafaaName', logo: 'mokfaa_logo_new', greyed: 'mokfaa_disabled' },
  Qitaf: { name: 'QitafName', provider: 'QitafName', logo: 'qitaf_logo_new', greyed: 'qitaf_disabled' },
  Mobily: { name: 'Mobily', provider: 'MobilyName', logo: 'mobily_logo_new', greyed: 'mobily_disabled' },
  Merit: { name: 'merit', provider: 'meritName', logo: 'merit_logo', greyed: 'merit_logo' },
} as const;

const providerOf = (program: LoyaltyProgram) => t(`newLoyalty.${PROGRAMS[program].provider}`);

/**
 * Turns earning on and then tells the shopper about it. It doesn't toggle: another press sets the
 * same value and shows the message again.
 */
function earn() {
  NewPaymentsStore.setEarning(true);
  tell(` ${t('newLoyalty.earning')}`, t('newLoyalty.redeemMessage'));
}

/**
 * The two buttons depend on separate answers from `programButtons`, so either can appear alone;
 * with neither, nothing is drawn. Earning is a radio, as it can stay chosen, while paying is a
 * button that leads to the next step.
 */
const EarnOrPay = observer(function EarnOrPay({ program }: { program: LoyaltyProgram }) {
  const { earns, pays } = programButtons(program, ConfigStore);
  const name = t(`newLoyalty.${PROGRAMS[program].name}`);
  if (!earns && !pays) return null;
  return (
    <View style={look.pair}>
      {earns && (
        <Choice
          title={`${t('newLoyalty.earn')} ${name}`}
          chosen={NewPaymentsStore.earnsWith === program}
          onPress={earn}
          style={look.half}
        />
      )}
      {pays && (
        <Choice
          role="button"
          title={`${t('newLoyalty.payWith')} ${name}`}
          onPress={() => NewPaymentsStore.setLoyaltyPayClicked(true)}
          style={look.half}
        />
      )}
    </View>
  );
});

/**
 * Handed down to `MobilyPoints`, which needs it when it has no amount to offer.
 */
type Props = { onCloseLoyalty: () => void };

const Step = observer(function Step({ program, onCloseLoyalty }: Props & { program: LoyaltyProgram }) {
  // Comes before the steps, so that the loader takes the place of whichever form is open and
  // nothing can be pressed twice there. That form is unmounted meanwhile.
  if (NewPaymentsStore.task === 'redeeming') return <Loader />;
  switch (NewPaymentsStore.loyaltyStep) {
    case 'start':
      return <EarnOrPay program={program} />;
    case 'inputs':
      // The key gives each programme a form of its own: on a change from Qitaf to Alrajhi React
      // mounts a new one, and no local state carries over.
      return <PointsForm key={program} program={program} provider={providerOf(program)} />;
    case 'options':
      return <MobilyPoints onClose={onCloseLoyalty} />;
    case 'code':
      // Merit draws nothing here, and ruling it out also narrows the names that can reach `Otp`.
      // An empty code is dropped before it gets to the store.
      return (
        program !== 'Merit' && (
          <Otp
            selectedProgram={PROGRAMS[program].name}
            handlePress={(code) => code && NewPaymentsStore.redeemWithCode(code)}
          />
        )
      );
    case 'redeemed':
      return (
        <Choice
          role="button"
          title={t('newLoyalty.cancelButtonText', { provider: providerOf(program) })}
          onPress={NewPaymentsStore.cancelRedeem}
        />
      );
  }
});

/** Earning points with this booking, or paying a part of it with points. */
export const LoyaltyProgramsPanel = observer(function LoyaltyProgramsPanel({ onCloseLoyalty }: Props) {
  // Once there is a redemption, the tiles of the other programmes show their greyed icon. Before
  // that, each shows its normal logo.
  const { program: chosen, redemption } = NewPaymentsStore;
  return (
    <Panel>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={t('newTicketCheckout.PayLoyality')}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={look.strip}
        contentContainerStyle={look.stripContent}
      >
        {offeredPrograms(ConfigStore).map((program) => (
          <Control
            key={program}
            role="radio"
            aria-label={providerOf(program)}
            aria-checked={program === chosen}
            onPress={() => NewPaymentsStore.chooseProgram(program)}
            style={[look.tile, styles.tile, program === chosen && look.chosenTile]}
          >
            <Icon icon={PROGRAMS[program][redemption && program !== chosen ? 'greyed' : 'logo']} style={styles.logo} />
          </Control>
        ))}
      </ScrollView>
      {chosen && <Step program={chosen} onCloseLoyalty={onCloseLoyalty} />}
    </Panel>
  );
});

const styles = StyleSheet.create({
  tile: { flexGrow: 1, minWidth: 76 },
  logo: { width: 68, height: 44 },
});
