import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';

import { LoginForm } from '@/components';
import { UserStore } from '@/stores';

/** Shows the log-in form in the screen's place for as long as nobody is logged in. */
export function membersOnly<Props extends object>(Screen: ComponentType<Props>) {
  return observer(function MembersOnly(props: Props) {
    return UserStore.isLoggedIn ? <Screen {...props} /> : <LoginForm />;
  });
}
