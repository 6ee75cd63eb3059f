import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { savingOf } from '@/rules/optionPrice';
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

const Prices = observer(function Prices({ option, hideChilds }: { option: PricedOption; hideChilds?: boolean }) {
  const { currency } = UserStore;
  const value = (text: string) => <Text style={styles.value}>{text}</Text>;
  const money = (amount?: Amount | null) => value(`${amount ?? ''} ${currency}`);
  const saving = savingOf(option);
  return hideChilds ? (
    <Text style={styles.small}>
      {t('shared.price')}:{money(option.price_adult)}
      {saving !== undefined &&
        value(`   ${saving}${option.percentage ? '%' : ` ${currency}`} ${t('shared.amount.off')}`)}
    </Text>
  ) : (
    <Text style={styles.small}>
      {t('shared.adult')}:{money(option.price_adult)}
      {`   ${t('shared.child')}: `}
      {money(option.price_child)}
    </Text>
  );
});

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
  faded: { opacity: 0.5 },
  name: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dark },
  small: { fontSize: Fonts.xxs, color: Colors.royal },
  value: { color: Colors.assertive },
});
