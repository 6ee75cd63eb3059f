/*
 * Shows the loyalty programmes as a row of radio cards with the chosen one's form below. The
 * choice lives in the payments store, so a press goes there and comes back as a new render. Each
 * form receives the order's total as its props.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Icon, Text } from '@/components';
import { NewPaymentsStore } from '@/stores';

import { Control } from '../../shared/Control';
import { MeritProgram } from './MeritProgram';
import { MobilyProgram } from './MobilyProgram';
import { PhoneProgram } from './PhoneProgram';

/**
 * The id is at once the value given to the store and the title on the card, which isn't
 * translated. Changing one therefore changes the other, and the order here is the order on screen.
 */
const PROGRAMS = [
  { id: 'Qitaf', logo: 'qitaf_logo' },
  { id: 'Alrajhi', logo: 'mokfaa_logo' },
  { id: 'Mobily', logo: 'mobily_logo' },
  { id: 'Merit', logo: 'merit_logo' },
] as const;

/** The four programmes, and the form of the chosen one. Points may cover up to `totalAmount`. */
export const LoyaltyProgramChooser = observer(function LoyaltyProgramChooser(props: { totalAmount: number }) {
  const { program } = NewPaymentsStore;
  // Qitaf and Alrajhi share one form component. The `key` makes React mount it anew when the buyer
  // switches between them, so state from one programme doesn't carry over to the other. If the
  // store holds none of the four, the cards stand alone.
  return (
    <View style={styles.chooser}>
      <View role="radiogroup" style={styles.cards}>
        {PROGRAMS.map(({ id, logo }) => (
          <Control
            key={id}
            role="radio"
            aria-checked={id === program}
            onPress={() => NewPaymentsStore.chooseProgram(id)}
            style={[styles.card, id === program && styles.chosen]}
          >
            <View style={styles.heading}>
              <Icon icon={id === program ? 'checkedCircleGreen' : 'unCheckedCircleGreen'} size={14} />
              <Text style={styles.title}>{id}</Text>
            </View>
            <Icon icon={logo} style={styles.logo} />
          </Control>
        ))}
      </View>
      {(program === 'Qitaf' || program === 'Alrajhi') && <PhoneProgram key={program} program={program} {...props} />}
      {program === 'Mobily' && <MobilyProgram {...props} />}
      {program === 'Merit' && <MeritProgram {...props} />}
    </View>
  );
});

/**
 * With `flex: 1` the cards share the row's width equally.
 */
const styles = StyleSheet.create({
  chooser: { gap: 12, marginBottom: 8 },
  cards: { flexDirection: 'row', gap: 5 },
  card: {
    flex: 1,
    gap: 4,
    padding: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.greyBoarder,
  },
  chosen: { borderColor: Colors.positive, backgroundColor: Colors.stablepositivelight },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: Fonts.xs, fontWeight: 'bold', color: Colors.dark },
  // Low enough that the height, not the card's width, sizes logos of different shapes.
  logo: { width: '100%', height: 19, marginVertical: 6 },
});
