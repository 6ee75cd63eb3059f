/*
 * Pairs sample names with functions that draw the app's button components, each with fixed props
 * that put it into one or more states. Labels come from t for translated keys and from say for an
 * English and Arabic pair. Both are called inside the functions, so texts are looked up when a
 * sample is drawn and not when the module loads. Two helpers, chips and option, build data that
 * several samples share. Stack and Row only lay the variants out; no sample here keeps state.
 */
import {
  ApplePayButton,
  BackButton,
  BookButton,
  FoldedText,
  OptionPrice,
  Button,
  ButtonCta,
  ButtonGroup,
  CloseButton,
  Colors,
  DoubleLineButton,
  DoubleSquareButton,
  FBButton,
  FilterButton,
  HeaderButton,
  IconButton,
  Icons,
  IconTopButton,
  LinkButton,
  NewButtonGroup,
  RoundButton,
  SecondaryButton,
  SingleLineButton,
} from '@/components';
import { ExplanationButton } from '@/components/buttons/iconButtons';
import { t } from '@/i18n';

import { Row, say, Stack, type Samples } from '../sample';

/**
 * Builds five buttons from a fixed list of translation keys. Only index 0 is active, so a group
 * shows one chosen button beside four plain ones. The as const keeps the keys as literal types
 * instead of plain strings, and each key also serves as the React key, so the keys must stay
 * distinct.
 */
const chips = () =>
  (['shared.dubai', 'shared.abu_dhabi', 'shared.al_ain', 'shared.emirates', 'shared.all_categories'] as const).map(
    (key, index) => <Button key={key} title={t(key)} active={index === 0} />,
  );

/**
 * Both prices stand for a cut of about 17%: adults pay 1250 instead of 1500, which is 250 / 1500 =
 * 16.7%, and children 99.5 instead of 120, which is 20.5 / 120 = 17.1%. Prices are arrays with one
 * entry each. The percentage flag is the only part a caller can change.
 */
const option = (percentage: boolean) => ({
  name: say('Day pass', 'تذكرة يومية'),
  price_adult: [1250],
  price_child: [99.5],
  original_price_adult: [1500],
  original_price_child: [120],
  percentage,
});

export const buttons: Samples = {
  // Shows the ready, disabled and loading states one above the other; only the disabled one has an
  // icon.
  SingleLineButton: () => (
    <Stack>
      <SingleLineButton title={t('shared.continue')} />
      <SingleLineButton title={t('shared.save')} icon="download" disabled />
      <SingleLineButton title={t('shared.save')} loading />
    </Stack>
  ),
  ApplePayButton: () => (
    <Stack>
      <ApplePayButton title="Pay" icon="apple" />
    </Stack>
  ),
  SecondaryButton: () => (
    <Row>
      <SecondaryButton title={t('shared.picked')} />
    </Row>
  ),
  DoubleLineButton: () => (
    <Stack>
      <ButtonGroup>
        <DoubleLineButton title={t('shared.confirm')} subtitle={t('shared.almost')} />
        <DoubleLineButton title={t('shared.save')} secondary />
      </ButtonGroup>
    </Stack>
  ),
  Button: () => (
    <Stack>
      <ButtonGroup>
        <Button title={t('shared.dubai')} icon={{ name: 'pin_light', position: 'left' }} />
        <Button title={t('shared.price')} subtitle={t('shared.day')} active />
        <Button title={t('shared.reset')} secondary />
      </ButtonGroup>
    </Stack>
  ),
  ButtonGroup: () => (
    <Stack>
      <ButtonGroup multiline>{chips()}</ButtonGroup>
    </Stack>
  ),
  NewButtonGroup: () => <NewButtonGroup>{chips()}</NewButtonGroup>,
  DoubleSquareButton: () => <DoubleSquareButton title={t('agePad.all')} />,
  // A count of 3 is set beside a count of 0, the edge case where there is nothing to count. The
  // second also replaces the icon.
  FilterButton: () => (
    <Row>
      <FilterButton title={t('a11y.filters')} count={3} />
      <FilterButton title={t('a11y.filters')} count={0} icon={Icons.checkmark_light} />
    </Row>
  ),
  // The first button fills the label, title and action slots, while the second has a title alone,
  // so both the full and the sparse layout can be seen.
  ButtonCta: () => (
    <Stack>
      <ButtonCta
        color="positive"
        icon="money_case"
        iconWidth={20}
        label={say('Wallet', 'المحفظة')}
        title="120"
        action={t('shared.more')}
      />
      <ButtonCta color="assertive" icon="badge" iconWidth={27} title={say('Explorer', 'مستكشف')} />
    </Stack>
  ),
  // The last button leaves out position and so falls back on the component's own default, unlike
  // the two on the left.
  HeaderButton: () => (
    <Row>
      <HeaderButton position="left" title={t('shared.dubai')} flag="AE" icon="chevron_down" />
      <HeaderButton position="left" title={t('alert.pick_city')} icon="marker" />
      <HeaderButton title="120" icon="coins" />
    </Row>
  ),
  // The links sit in a bare fragment instead of a Stack, and only the final one is marked last.
  LinkButton: () => (
    <>
      <LinkButton icon="phone" title={t('a11y.call')} />
      <LinkButton icon="faq" title={t('shared.information')} />
      <LinkButton icon="Delete" title={t('shared.remove')} last />
    </>
  ),
  IconButton: () => (
    <Row>
      <IconButton title={t('a11y.share')} icon="share_light" position="left" />
      <IconButton title={t('shared.coming_soon')} disabled />
    </Row>
  ),
  IconTopButton: () => (
    <Row>
      <IconTopButton title={t('a11y.call')} icon="phone" />
      <IconTopButton title={t('shared.location')} subtitle={t('shared.coming_soon')} icon="map" disabled />
    </Row>
  ),
  // These buttons have an icon and no title, so the aria-label is the text a screen reader gets.
  // The second also passes its own size and colour through style.
  RoundButton: () => (
    <Row>
      <RoundButton icon="favorite_fill" aria-label={t('a11y.removeFavorite')} />
      <RoundButton
        icon="plus"
        aria-label={t('a11y.add')}
        style={{ width: 30, height: 30, backgroundColor: Colors.positive }}
      />
    </Row>
  ),
  CloseButton: () => <CloseButton />,
  BackButton: () => <BackButton />,
  ExplanationButton: () => <ExplanationButton title={t('shared.information')} message={t('shared.ramadan')} />,
  FBButton: () => (
    <Stack>
      <FBButton />
    </Stack>
  ),
  OptionPrice: () => <OptionPrice item={option(false)} />,
  FoldedText: () => <FoldedText text={t('rayna.success_text', { email: '' })} characters={40} style={null} />,
  // The sale text is typed by hand and is not worked out from the item. It agrees with option,
  // where 250 off 1500 rounds to 17%, so a change to those prices means changing this text too.
  // The first button has the flag off and no sale text, but names a booking source and a
  // description.
  BookButton: () => (
    <Stack>
      <BookButton data={{ item: option(false), book_now: 'rayna', description: t('shared.gcc_resident') }} />
      <BookButton data={{ item: option(true), sale: `17% ${t('shared.amount.off')}` }} />
    </Stack>
  ),
};
