/*
 * Offers a list of priced options in a bottom sheet and reports the one that is tapped.
 * `OptionModal` draws the rows and `Prices` the amounts in each, written out by `UserStore`. The
 * sheet holds no choice of its own: it passes the option to `selectCallback`, then asks its owner
 * to close through `closeCallback`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { savingOf } from '@/rules/money/optionPrice';
import { UserStore } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { Amount } from '@/types/ticket';

import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { Overlay } from './Overlay';
import { ModalContent } from './Sheet';

type PricedOption = {
  name?: string | null;
  description?: string | null;
  price_adult?: Amount | null;
  price_child?: Amount | null;
  original_price_adult?: Amount | null;
  percentage?: boolean;
  /** Despite its name, true for an option that can be chosen. */
  disabled?: boolean;
};

type Props<Option> = {
  visible: boolean;
  title?: string;
  options: readonly Option[];
  selectCallback: (option: Option) => void;
  closeCallback: () => void;
  /** One price and its saving, in place of the adult's and the child's. */
  hideChilds?: boolean;
};

/**
 * An observer of its own, because it is the part that reads `UserStore`: when an observable value
 * read there changes, the prices redraw without the whole list.
 */
const Prices = observer(function Prices({ option, hideChilds }: { option: PricedOption; hideChilds?: boolean }) {
  // When the price comes out as an empty text, the currency stands alone after the label.
  const price = (label: string, amount?: Amount | null) => (
    <Text style={styles.small}>
      {label}
      <Text style={styles.value}>{UserStore.priceText(amount, 'asSent') || UserStore.currency}</Text>
    </Text>
  );
  // The saving is worked out only in the single-price form. The check below is against undefined,
  // so a saving of 0 would still be shown. With `percentage` set, a saving of 20 reads "20%"
  // before the translated words; otherwise it is written as a price.
  const saving = hideChilds ? savingOf(option) : undefined;
  return (
    <View style={styles.prices}>
      {price(`${t(hideChilds ? 'shared.price' : 'shared.adult')}:`, option.price_adult)}
      {!hideChilds && price(`${t('shared.child')}: `, option.price_child)}
      {saving !== undefined && (
        <Text style={[styles.small, styles.value]}>
          {`${option.percentage ? `${saving}%` : UserStore.priceText(saving, 'asSent')} ${t('shared.amount.off')}`}
        </Text>
      )}
    </View>
  );
});

/**
 * Generic, so that `selectCallback` gets back the caller's own option type with its extra fields.
 * An option whose `disabled` is false, null or missing is faded and can't be tapped, so the caller
 * must set it to true on those that may be chosen. The `Overlay` gets no `onRequestClose`: the
 * sheet's icon and backdrop close it, the back button doesn't.
 */
export function OptionModal<Option extends PricedOption>(props: Props<Option>) {
  const { visible, title, options, selectCallback, closeCallback, hideChilds } = props;
  return (
    <Overlay visible={visible}>
      <ModalContent title={title} close={closeCallback}>
        {options.map((option, index) => (
          <Touchable
            key={index}
            disabled={!option.disabled}
            onPress={() => {
              // The choice is reported before the closing, so the owner still has the sheet open
              // when it receives the option. If this call throws, the sheet stays open.
              selectCallback(option);
              closeCallback();
            }}
            style={[styles.row, index > 0 && styles.divided, !option.disabled && styles.faded]}
          >
            <Text style={styles.name}>{option.name}</Text>
            {!!option.description && <Text style={styles.small}>{option.description}</Text>}
            <Prices option={option} hideChilds={hideChilds} />
          </Touchable>
        ))}
      </ModalContent>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  row: { gap: 3, padding: 15 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.stabledark },
  prices: { flexDirection: 'row', gap: 12 },
  faded: { opacity: 0.5 },
  name: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dark },
  small: { fontSize: Fonts.xxs, color: Colors.royal },
  value: { color: Colors.assertive },
});
