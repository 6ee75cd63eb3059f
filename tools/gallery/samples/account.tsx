import { LoginForm } from '@/components';

import { Screen, type Samples } from '../sample';

export const account: Samples = {
  LoginForm: () => (
    <Screen>
      <LoginForm />
    </Screen>
  ),
};
