import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { Header, LoginForm, Page, Scroller } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { events } from '@/services/events';
import { log } from '@/services/log';
import { UserStore } from '@/stores';

import { GuestProfileMenu } from './GuestProfileMenu';
import { MemberMenu } from './MemberMenu';

const refresh = () => void UserStore.updateUser().catch((error) => log('Update user error:', error));

export default observer(function Profile({ route }: ScreenProps<'Profile'>) {
  useEffect(() => events.listen('PROFILE_ACTIVE', refresh), []);

  if (!UserStore.isLoggedIn) return <LoginForm activity={route.params?.activity} />;
  return (
    <Page header={<Header title={t('profile.title')} />}>
      <Scroller>{UserStore.account.is_guest ? <GuestProfileMenu /> : <MemberMenu />}</Scroller>
    </Page>
  );
});
