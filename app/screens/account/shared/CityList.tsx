/*
 * Lists the store's cities in an overlay and hands the pressed one to `pick`. As an observer it
 * redraws when the cities change, so it may be opened while they are still loading. It does not
 * hide itself: the caller controls `visible` and has to close it after a pick.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Flag, Fonts, ModalContent, Overlay, SecondaryButton, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { DataStore } from '@/stores';
import type { City } from '@/types/city';

type Props = {
  visible: boolean;
  /**
   * Compared by `id`, so an object from an earlier load still marks its row.
   */
  picked?: City;
  textOf: (city: City) => string;
  /**
   * Also called for the city that is already picked, both from its row and from the button beside
   * it.
   */
  pick: (city: City) => void;
  close: () => void;
};

export const CityList = observer(function CityList({ visible, picked, textOf, pick, close }: Props) {
  return (
    <Overlay visible={visible}>
      <ModalContent title={t('shared.choose_city')} close={close}>
        {DataStore.tenants.map((city, index) => {
          // A city without a country code borrows that of the picked city; if neither has one, the
          // row shows no flag.
          const flag = city.country_code ?? picked?.country_code;
          return (
            <View key={city.id} style={[styles.row, index > 0 && styles.divided]}>
              <Touchable onPress={() => pick(city)} style={styles.city}>
                {!!flag && <Flag code={flag} width={30} />}
                <Text style={styles.name}>{textOf(city)}</Text>
              </Touchable>
              {city.id === picked?.id && <SecondaryButton title={t('shared.picked')} onPress={() => pick(city)} />}
            </View>
          );
        })}
      </ModalContent>
    </Overlay>
  );
});

/**
 * The line is a top border on each row but the first, so none is drawn above or below the list.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 15 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.stableMeduim },
  city: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 58, paddingVertical: 8 },
  name: { flex: 1, fontSize: Fonts.l, color: Colors.dark },
});
