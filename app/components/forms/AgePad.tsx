import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { ageTiles } from '@/rules/search/ageTiles';
import { DataStore } from '@/stores';
import { Constants } from '@/theme';

import { DoubleSquareButton } from '../buttons/textButtons';
import { SquareButton } from '../photos/SquareButton';

type Props = {
  /** The chosen ones. */
  ages?: readonly number[];
  toggleAge: (age: number) => void;
  toggleAllAges: () => void;
};

/** A tile for each age that the server offers. */
export const AgePad = observer(function AgePad({ ages, toggleAge, toggleAllAges }: Props) {
  return (
    <View style={styles.pad}>
      {ageTiles(DataStore.ages).map(({ age, shown, caption }) => (
        <SquareButton
          key={age}
          title={String(shown)}
          subtitle={caption === 'year' ? t('agePad.year', { count: age }) : t(`agePad.${caption}`)}
          inverted={caption === 'under'}
          selected={!!ages?.includes(age)}
          onPress={() => toggleAge(age)}
        />
      ))}
      <DoubleSquareButton title={t('agePad.all')} onPress={toggleAllAges} />
    </View>
  );
});

const styles = StyleSheet.create({
  // As wide as two half-width buttons, so that the last row lines up with the tiles.
  pad: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: Constants.width - 20,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
  },
});
