/*
 * Builds the profile menu of a member: standing, links, personal details, children and the account
 * actions. Two separate rows open the same coupon prompt, whose visibility is held in MemberMenu
 * and reached through askForCoupon. The groups that display store values are observers of their
 * own, so a change there redraws the group and not the whole menu.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { CellGroup, childName, LinkButton, Prompt } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { birthDateText, byFirstName } from '@/rules/account/children';
import { Actions } from '@/services/actions';
import { Segment } from '@/services/analytics';
import { DataStore, HomeStore, UserStore } from '@/stores';

import { CommunityGroup, DetailRows, FAQGroup, LogOutGroup, ValueRow, VersionRow } from './rows';
import { Standing } from './Standing';

/**
 * This component is no observer and needs none, as it reads UserStore only inside its handlers, at
 * the moment of the press. A store value shown directly in its markup would not update.
 */
export function MemberMenu() {
  const nav = useNav();
  const [promptVisible, setPromptVisible] = useState(false);
  const askForCoupon = () => setPromptVisible(true);

  // The prompt closes before the request starts, and the promise is not awaited, so nothing in
  // this menu depends on the outcome.
  function redeem(code: string) {
    setPromptVisible(false);
    void UserStore.redeemCoupon(code);
  }

  function invite() {
    // Tracked ahead of the branch, so the click counts whether or not a code exists.
    Segment.track('inviteFriendsClicked', {});
    const code = UserStore.account.referral_code;
    // The loose comparison catches both null and undefined. Any other value, even an empty string,
    // goes on to the invitation screen.
    if (code == null) void Actions.tavoReferral();
    else nav.open('InviteFriend', { code });
  }

  return (
    <>
      <Standing />
      <CellGroup title={t('favorites.header')}>
        <LinkButton
          icon="heart_positive"
          title={t('favorites.activities')}
          onPress={() => nav.open('Favorites')}
          last
        />
      </CellGroup>
      <CellGroup title={t('partners.header')}>
        <LinkButton icon="partners" title={t('partners.ourpartners')} onPress={() => nav.open('Partners')} />
        <LinkButton icon="myvoucher" title={t('partners.redeemvouchers')} onPress={askForCoupon} last />
      </CellGroup>
      <CommunityGroup>
        <LinkButton icon="award" title={t('points.points_explanation_link')} onPress={() => nav.open('Explanation')} />
        <LinkButton icon="invite" title={t('profile.invite')} onPress={invite} />
      </CommunityGroup>
      <InformationGroup askForCoupon={askForCoupon} />
      <ChildrenGroup />
      <FAQGroup />
      <CellGroup title={t('profile.DeleteAccount')}>
        <LinkButton icon="Delete" title={t('profile.DeleteAccount')} onPress={() => nav.open('DeleteAccount')} last />
      </CellGroup>
      <LogOutGroup />
      <Prompt
        visible={promptVisible}
        title={t('profile.received_coupon')}
        placeholder={t('profile.coupon_code')}
        submitText={t('shared.save')}
        onCancel={() => setPromptVisible(false)}
        onSubmit={redeem}
      />
    </>
  );
}

/**
 * Gets askForCoupon from the menu because the prompt it opens lives there.
 */
const InformationGroup = observer(function InformationGroup({ askForCoupon }: { askForCoupon: () => void }) {
  const nav = useNav();
  // The effect below depends on the tenant's id, so the areas load on mount and again after a
  // change of city. Its void drops the returned value, since React would take anything returned
  // from an effect for a cleanup function.
  const { tenant } = UserStore.account;
  // They tell whether the chosen locations are all that there are.
  useEffect(() => void HomeStore.getAreas(), [tenant.id]);
  return (
    <CellGroup title={t('shared.information')}>
      <DetailRows onPress={() => nav.open('EditProfile')} />
      <ValueRow
        label={t('profile.main_interest')}
        value={UserStore.categoriesText}
        onPress={() => nav.open('ModalNavigator', { screen: 'Categories', params: { profile: true } })}
      />
      <ValueRow
        label={t('profile.your_city')}
        value={tenant.name}
        onPress={() => nav.open('ModalNavigator', { screen: 'CitySettings' })}
      />
      <ValueRow
        label={t('profile.your_location')}
        value={UserStore.locationsText}
        onPress={() =>
          nav.open('ModalNavigator', { screen: 'Areas', params: { profile: true, singleSelection: true } })
        }
      />
      <ValueRow label={t('profile.coupon_code')} value={UserStore.couponText} onPress={askForCoupon} />
      <ValueRow
        label={t('profile.region')}
        value={UserStore.nationalityText}
        onPress={() => nav.open('ModalNavigator', { screen: 'Nationalities', params: { profile: true } })}
      />
      <VersionRow />
    </CellGroup>
  );
});

/**
 * Shows the ages and one row per child. The child rows and the button for adding one open the same
 * editor.
 */
const ChildrenGroup = observer(function ChildrenGroup() {
  const nav = useNav();
  const editChildren = () => nav.open('ModalNavigator', { screen: 'ProfileKids', params: { profile: true } });
  // The constant count of 2 asks for the plural heading, whatever the number of children. Keys and
  // the index given to childName are positions in the list from byFirstName, so they move when
  // that order changes; ValueRow itself holds no state that could end up with another child.
  return (
    <CellGroup title={t('profile.kids', { count: 2 })}>
      <ValueRow
        label={t('profile.age_kids')}
        value={DataStore.formatAges(UserStore.account.userages)}
        onPress={() => nav.open('ModalNavigator', { screen: 'Ages' })}
      />
      {byFirstName(UserStore.account.children).map((child, index) => (
        <ValueRow key={index} label={childName(child, index)} value={birthDateText(child)} onPress={editChildren} />
      ))}
      <LinkButton icon="invite" title={t('profile.add_kids')} onPress={editChildren} last />
    </CellGroup>
  );
});
