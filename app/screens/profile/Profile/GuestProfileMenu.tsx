/*
 * Builds the profile menu for a guest account from the groups shared with members and a partners
 * link. The name and level come from UserStore.
 */
import { observer } from 'mobx-react-lite';

import { CellGroup, Images, ImgIntro, LinkButton } from '@/components';
import { t } from '@/i18n';
import { openGuestRegistration } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';

import { CommunityGroup, DetailRows, FAQGroup, LogOutGroup, StarryBlock, VersionRow } from './rows';

export const GuestProfileMenu = observer(function GuestProfileMenu() {
  const nav = useNav();
  // The intro block appears only with a positive level maximum; a missing one becomes NaN and
  // hides it.
  const { name, points_level } = UserStore.account;
  // A guest's detail rows lead to registration, where a member's open the profile editor. The
  // photo is a fixed logo.
  return (
    <>
      {Number(points_level.max) > 0 && (
        <StarryBlock>
          <ImgIntro
            large
            percentage={UserStore.tillNextLevel}
            title={name}
            subtitle={t('login.GuestAccount')}
            photo={Images.logo.src}
          />
        </StarryBlock>
      )}
      <CellGroup title={t('partners.header')}>
        <LinkButton icon="partners" title={t('partners.ourpartners')} onPress={() => nav.open('Partners')} last />
      </CellGroup>
      <CommunityGroup />
      <CellGroup title={t('shared.information')}>
        <DetailRows onPress={() => openGuestRegistration(nav)} />
        <VersionRow />
      </CellGroup>
      <FAQGroup />
      <LogOutGroup />
    </>
  );
});
