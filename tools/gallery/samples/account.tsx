import { View } from 'react-native';

import { LoginForm } from '@/components';

import type { Samples } from '../sample';

export const account: Samples = {
  LoginForm: () => (
    <View style={{ height: 720 }}>
      <LoginForm />
    </View>
  ),
};
