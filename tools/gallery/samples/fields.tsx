/*
 * Draws the input fields, from plain text boxes to checkboxes, pickers and the age pad. Where a
 * field shows a value that its owner must keep, the sample wraps it in Holding, which gives the
 * current value and a setter to the function inside it. A press or a typed letter calls the
 * setter, and the field is drawn again with the new value. The other samples show a fixed look and
 * leave any typing to the field itself.
 */
import {
  AgePad,
  Checkbox,
  CheckboxNew,
  IconInput,
  IconInputButton,
  Input,
  Label,
  NewRegistrationInput,
  PickerBlock,
  QueryInput,
  Radio,
  SearchField,
  SearchInput,
  TextArea,
  TextInputBlock,
} from '@/components';
import { t } from '@/i18n';
import { allAges, toggledAge } from '@/rules/search/ages';

import { Holding, nothing, say, Screen, Stack, type Samples } from '../sample';

/**
 * Props for the search button inside a field, shared by both search samples. The as const keeps
 * 'search' as a literal type, and the function form delays the translation until drawing.
 */
const searchButton = () =>
  ({ buttonInputRight: true, buttonInputRightType: 'search', buttonInputRightTitle: t('filters.search') }) as const;

export const fields: Samples = {
  QueryInput: () => (
    <Screen height={44}>
      <QueryInput placeholder={say('Search', 'بحث')} />
    </Screen>
  ),
  SearchField: () => (
    <Stack>
      <SearchField placeholder={say('Search', 'بحث')} />
    </Stack>
  ),
  Input: () => (
    <Stack>
      <Input placeholder={t('form.firstname')} />
    </Stack>
  ),
  Label: () => (
    <Stack>
      <Label text={t('form.firstname')} color="positive" />
    </Stack>
  ),
  // Shows three uses: a filled field with an explanation, a field that answers to a press, as for
  // picking a date, and a box of several lines with a shadow.
  TextInputBlock: () => (
    <Stack>
      <TextInputBlock
        label={t('form.firstname')}
        value={say('Layla', 'ليلى')}
        explanation_title={t('shared.information')}
        explanation_msg={t('shared.fill_all')}
      />
      <TextInputBlock label={t('form.dob')} placeholder={t('form.pick_date')} onPress={nothing} />
      <TextInputBlock placeholder={t('shared.review')} multiline shadow />
    </Stack>
  ),
  TextArea: () => (
    <Stack>
      <TextArea aria-label={t('shared.review')} defaultValue={t('shared.ramadan')} maxCharLimit={20} />
    </Stack>
  ),
  // A bare first means true in JSX, so the upper box starts ticked and each press sets the
  // opposite. The lower box is given neither a value nor a callback and has no link to that state.
  Checkbox: () => (
    <Holding<boolean> first>
      {(checked, set) => (
        <Stack>
          <Checkbox label={t('shared.all_categories')} checked={checked} checkedCallback={() => set(!checked)} />
          <Checkbox label={t('reservation.from_wallet')} labelBefore={false} />
        </Stack>
      )}
    </Holding>
  ),
  CheckboxNew: () => (
    <Holding<boolean> first>
      {(checked, set) => (
        <Stack>
          <CheckboxNew label={t('reservation.from_wallet')} checked={checked} onPress={() => set(!checked)} />
        </Stack>
      )}
    </Holding>
  ),
  // One value decides both buttons, so they can never be checked together. It starts as 'f';
  // pressing the other sets 'm', and the comparison then turns the first one off. The literal keys
  // also complete the translation key, as in form.gender.f.
  Radio: () => (
    <Holding first="f">
      {(chosen, choose) => (
        <Stack>
          {(['f', 'm'] as const).map((key) => (
            <Radio key={key} label={t(`form.gender.${key}`)} checked={chosen === key} onPress={() => choose(key)} />
          ))}
        </Stack>
      )}
    </Holding>
  ),
  IconInput: () => (
    <Stack>
      <IconInput type="search" placeholder={t('shared.search')} />
      <IconInput type="search" placeholder={t('shared.search')} new />
    </Stack>
  ),
  IconInputButton: () => (
    <Stack>
      <IconInputButton type="calendar_dark" placeholder={t('form.pick_date')} />
    </Stack>
  ),
  // A single flag drives both the masking and the icon. At first it is false, so the text is
  // masked and the icon is eye-with-line; a press turns both round. The text is given as
  // defaultValue, so it is only a starting point and switching the flag does not reset what was
  // typed.
  NewRegistrationInput: () => (
    <Holding first={false}>
      {(isShown, show) => (
        <Stack>
          <NewRegistrationInput
            label={say('Password', 'كلمة المرور')}
            defaultValue="sandcastle"
            secureTextEntry={!isShown}
            hasIcon
            icon={isShown ? 'eye' : 'eye-with-line'}
            onIconPress={() => show(!isShown)}
          />
        </Stack>
      )}
    </Holding>
  ),
  // Only the second field is tied to the held text; the first is disabled and shows its
  // placeholder. The Screen gives a fixed height of 260 to hold both fields.
  SearchInput: () => (
    <Screen height={260}>
      <Holding first="">
        {(text, setText) => (
          <Stack>
            <SearchInput {...searchButton()} placeholder={t('shared.category')} splite type="search" disabled />
            <SearchInput
              {...searchButton()}
              placeholder={t('shared.search')}
              value={text}
              onChangeText={setText}
              keywords={[t('shared.dubai'), t('shared.al_ain')]}
              autoFocus
            />
          </Stack>
        )}
      </Holding>
    </Screen>
  ),
  // The callback receives a list, of which the first item is taken as the choice. That choice is
  // shown through placeholder, so the prompt held at the start is replaced by, for example,
  // 'marina'.
  PickerBlock: () => (
    <Holding first={t('shared.select_area')}>
      {(area, setArea) => (
        <Stack>
          <PickerBlock
            label={t('shared.location')}
            title={t('shared.select_area')}
            placeholder={area}
            data={[say('marina', 'المرسى'), say('old town', 'البلدة القديمة')]}
            callback={([choice]) => setArea(choice)}
          />
        </Stack>
      )}
    </Holding>
  ),
  // Starts with ages 0 and 4 chosen. One press goes through the same toggledAge rule that the
  // app's search code exports. The button for all ages selects the full list while fewer are
  // chosen than allAges returns, and clears the list once the lengths are equal. This counts on
  // the held list having no duplicates, since only lengths are compared.
  AgePad: () => (
    <Holding first={[0, 4]}>
      {(ages, setAges) => (
        <AgePad
          ages={ages}
          toggleAge={(age) => setAges(toggledAge(ages, age))}
          toggleAllAges={() => setAges(ages.length < allAges().length ? allAges() : [])}
        />
      )}
    </Holding>
  ),
};
