/*
 * Draws a membership offer under a picture that reacts to scrolling, with plans to choose from
 * like radio buttons. The scroller writes its offset into one animated value, and the slider reads
 * it from there without a render. The chosen plan affects only how the cards look; the button just
 * shows a message.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import {
  AnimatedScroller,
  BackButton,
  Colors,
  Fonts,
  HeaderAnimation,
  MEDIA_HEIGHT,
  Page,
  SingleLineButton,
  SliderAnimation,
  Text,
  Touchable,
} from '@/components';
import { tell } from '@/services/tell';
import { settings } from '@/theme/settings';

/**
 * The first plan is the one selected at the start, so the order matters. Titles serve as keys and
 * must differ; months and price are printed as they stand.
 */
const PLANS = [
  { title: 'Great Value', months: 12, price: 144 },
  { title: 'Most Popular', months: 6, price: 108 },
  { title: 'Basic', months: 3, price: 72 },
];

/** A draft of an offer: nothing opens it, and nothing can be bought. */
export default function MembershipGold() {
  // Made once and kept: a new value on each render would break the link between the scroller and
  // the slider.
  const [scrollY] = useState(() => new Animated.Value(0));
  const [selected, setSelected] = useState(0);
  // Copies the vertical offset straight into scrollY. With the native driver this needs an
  // animated scroll component, and whatever scrollY drives must be a property that the driver
  // supports, such as transform or opacity, and not height.
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: true });
  const header = (
    <HeaderAnimation
      title="Tavo Membership"
      color={Colors.light}
      statusbar="light"
      left={<BackButton light />}
      style={styles.bar}
    />
  );
  // The slider expects an activity with attachments, so the single picture is wrapped in an object
  // of that shape.
  return (
    <Page header={header}>
      <AnimatedScroller onScroll={onScroll}>
        <SliderAnimation activity={{ attachments: [settings.membershipPictureUrl] }} scrollY={scrollY} />
        <View style={styles.panel}>
          <Text role="heading" style={styles.heading}>
            Select your membership
          </Text>
          <Text style={styles.note}>UAE (2 Cities)</Text>
          <View role="radiogroup" style={styles.plans}>
            {PLANS.map(({ title, months, price }, index) => (
              <Touchable
                key={title}
                role="radio"
                aria-checked={index === selected}
                onPress={() => setSelected(index)}
                style={[styles.plan, index === selected && styles.chosen]}
              >
                <Text style={[styles.title, index === selected && styles.chosenTitle]}>{title}</Text>
                <Text style={styles.months}>{months}</Text>
                <Text style={styles.note}>months</Text>
                <Text style={styles.price}>{`AED ${price}`}</Text>
              </Touchable>
            ))}
          </View>
          <SingleLineButton title="Buy Now" onPress={() => tell('good')} style={styles.buy} />
        </View>
      </AnimatedScroller>
    </Page>
  );
}

/**
 * The panel starts MEDIA_HEIGHT down, which leaves the picture in view above it. A plan has 1.5
 * padding and 0.5 border, a chosen one 0 and 2; both add up to 2, so choosing a card does not move
 * its contents. Hidden overflow clips the coloured title to the card's round corners.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 0 },
  panel: {
    flexGrow: 1,
    gap: 6,
    marginTop: MEDIA_HEIGHT,
    paddingVertical: 24,
    paddingHorizontal: 10,
    backgroundColor: Colors.gold,
  },
  heading: { fontSize: Fonts.xxl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  note: { fontSize: Fonts.m, color: Colors.royal, textAlign: 'center' },
  plans: { flexDirection: 'row', gap: 10, marginVertical: 18 },
  plan: {
    flex: 1,
    padding: 1.5,
    borderWidth: 0.5,
    borderRadius: 10,
    borderColor: Colors.stabledark,
    overflow: 'hidden',
    backgroundColor: Colors.light,
  },
  chosen: { padding: 0, borderWidth: 2, borderColor: Colors.goldDark },
  title: { paddingVertical: 8, fontSize: Fonts.s, fontWeight: 'bold', color: Colors.stabledark, textAlign: 'center' },
  chosenTitle: { color: Colors.light, backgroundColor: Colors.goldDark },
  months: { marginTop: 10, fontSize: Fonts.xxxl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  price: { marginVertical: 14, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  buy: { backgroundColor: Colors.goldDark },
});
