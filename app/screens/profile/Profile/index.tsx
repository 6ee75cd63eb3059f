/*
 * Chooses what the profile tab shows. Without a valid login it is the login form, otherwise the
 * menu for guests or for members, and as an observer it switches once the store changes.
 */
import { observer } from 'mobx-react-lite';

import { Header, LoginForm, Page, Scroller } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { UserStore } from '@/stores';

import { GuestProfileMenu } from './GuestProfileMenu';
import { MemberMenu } from './MemberMenu';

export default observer(function Profile({ route }: ScreenProps<'Profile'>) {
  // A session that must be renewed counts as logged out here.
  if (!UserStore.isLoggedIn || UserStore.mustLogInAgain) return <LoginForm activity={route.params?.activity} />;
  return (
    <Page header={<Header title={t('profile.title')} />}>
      <Scroller>{UserStore.account.is_guest ? <GuestProfileMenu /> : <MemberMenu />}</Scroller>
    </Page>
  );
});
