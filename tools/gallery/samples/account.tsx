/*
 * Gives the samples of the account components, each under the name of the component it shows.
 * Their texts are chosen by say inside the functions, so at each render and by the current
 * direction. A component that needs no props or frame is listed as it is.
 */
import {
  AccountPage,
  LinkLine,
  LoginForm,
  PasswordField,
  ProviderButtons,
  RoundedButton,
  SignUpLine,
  TermsLine,
  Wordmark,
} from '@/components';

import { nothing, say, Screen, Stack, type Samples } from '../sample';

export const account: Samples = {
  // Screen gives the page a fixed height to fill, which the gallery's scroll view doesn't.
  AccountPage: () => (
    <Screen>
      <AccountPage onBack={nothing} footer={<RoundedButton title={say('Next', 'التالي')} onPress={nothing} />}>
        <PasswordField label={say('Password', 'كلمة المرور')} />
      </AccountPage>
    </Screen>
  ),
  Wordmark: () => (
    <Stack>
      <Wordmark />
    </Stack>
  ),
  RoundedButton: () => (
    <Stack>
      <RoundedButton title={say('Next', 'التالي')} onPress={nothing} />
    </Stack>
  ),
  // Starts with a value, while the sample of AccountPage shows the field without one.
  PasswordField: () => (
    <Stack>
      <PasswordField label={say('Password', 'كلمة المرور')} defaultValue="family123" />
    </Stack>
  ),
  ProviderButtons: () => (
    <Stack>
      <ProviderButtons onPress={nothing} />
    </Stack>
  ),
  LinkLine: () => (
    <LinkLine lead={say('A member already?', 'لديك حساب؟')} accent={say('Log in', 'سجّل الدخول')} onPress={nothing} />
  ),
  SignUpLine,
  TermsLine,
  LoginForm: () => (
    <Screen>
      <LoginForm />
    </Screen>
  ),
};
