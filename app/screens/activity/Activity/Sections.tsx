/*
 * Lays out what follows the header on an activity's screen, from deal notes and schedule over the
 * map and related activities to the picture credit. Nearly every block hangs on a condition of its
 * own, so the order is fixed while the set varies. The login state is read from UserStore inside
 * an observer, so the links for users come and go with it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { CellGroup, LinkButton, Notes } from '@/components';
import { t } from '@/i18n';
import { isOwnOrSupplied } from '@/rules/activity/details';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { RideEstimate } from '@/types/partner';

import { MapActions } from '../shared/MapActions';
import { PlaceMap } from '../shared/PlaceMap';
import { Related } from './Related';
import { Schedule } from './Schedule';

type Props = { activity: Activity; ride?: RideEstimate | null };

/** Everything under the header block. */
export const Sections = observer(function Sections({ activity, ride }: Props) {
  const nav = useNav();
  // claimed decides two things: whether the Claim link is shown, and whether the Edit link above
  // it is marked as the last row of the group.
  const { deal_info, toptip, notes, image_credit, claimed } = activity;
  // Governs both the deal and the notes, which are left out for own or supplied tickets. The
  // header in TavoDealDetail prints deal_info itself.
  const isSoldElsewhere = !isOwnOrSupplied(activity);
  // The three modal screens take the same params, so one helper opens them.
  const show = (screen: 'Maps' | 'Edit' | 'Claim') => nav.open('ModalNavigator', { screen, params: { activity } });
  return (
    <>
      {!!deal_info && isSoldElsewhere && <Notes title={t('activity.deal')} notes={deal_info} discount={activity} />}
      {!!toptip && <Notes title={t('activity.toptip')} notes={toptip} />}
      {!activity.hide_schedule && !!activity.available_days && <Schedule activity={activity} />}
      {!!notes && isSoldElsewhere && <Notes title={t('activity.notes')} notes={notes} />}
      {!activity.hide_map && (
        <PlaceMap place={activity} name={activity.location_name} onPress={() => show('Maps')} style={styles.map} />
      )}
      <MapActions activity={activity} company={activity.company} careem={ride} />
      <Related activity={activity} />
      {UserStore.isLoggedIn && (
        <CellGroup>
          <LinkButton
            icon="edit_assertive"
            title={t('activity.suggestion')}
            last={!!claimed}
            onPress={() => show('Edit')}
          />
          {!claimed && (
            <LinkButton icon="talk_assertive" title={t('activity.owner')} last onPress={() => show('Claim')} />
          )}
        </CellGroup>
      )}
      {!!image_credit && <Notes notes={`${t('shared.img_credit')}: \n${image_credit}`} />}
    </>
  );
});

const styles = StyleSheet.create({ map: { height: 200 } });
