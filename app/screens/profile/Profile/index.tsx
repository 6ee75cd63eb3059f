import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { Header, LoginForm } from '@/components';
import { useTabBarClearance } from '@/components/tabs/useTabBarClearance';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { events } from '@/services/events';
import { log } from '@/services/log';
import { UserStore } from '@/stores';

import { GuestProfileMenu } from './GuestProfileMenu';
import { MemberMenu } from './MemberMenu';

const refresh = () => void UserStore.updateUser().catch((error) => log('Update user error:', error));

export default observer(function Profile({ route }: ScreenProps<'Profile'>) {
  const paddingBottom = useTabBarClearance();
  useEffect(() => events.listen('PROFILE_ACTIVE', refresh), []);

  if (!UserStore.isLoggedIn) return <LoginForm activity={route.params?.activity} />;
  return (
    <>
      <Header title={t('profile.title')} />
      {/* The coupon prompt is a child of this list, which would take its first tap to close the keyboard. */}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom }}>
        {UserStore.account.is_guest ? <GuestProfileMenu /> : <MemberMenu />}
      </ScrollView>
    </>
  );
});
