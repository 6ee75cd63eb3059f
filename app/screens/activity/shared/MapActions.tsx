/*
 * Gathers the ways to reach a place into one group of rows: address, web site, phone and an
 * optional ride. Rows without data are left out, and the remaining ones work out which of them is
 * last. Web site and phone presses share one path that tracks and then leaves the app, while the
 * ride first checks for its own app.
 */
import { StyleSheet, View } from 'react-native';

import { CellGroup, CellRow, Colors, IconButton, LinkButton } from '@/components';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { placeFactsOf } from '@/rules/activity/details';
import { RIDE_SCHEME, rideLink, rideTitle } from '@/rules/activity/ride';
import { webAddress } from '@/rules/links/webAddress';
import { Segment } from '@/services/analytics';
import { openOutside } from '@/services/openOutside';
import { settings } from '@/theme/settings';
import type { Activity, Company } from '@/types/activity';
import type { RideEstimate } from '@/types/partner';

import { Address } from './Address';

async function openCareem(ride: RideEstimate) {
  // A check that fails counts as "not installed", so the press still leads somewhere: the store
  // page for the platform.
  const isInstalled = await links.canOpen(RIDE_SCHEME).catch(() => false);
  const storePage = device.os === 'ios' ? settings.careem.appStorePageUrl : settings.careem.playStorePageUrl;
  openOutside(isInstalled ? rideLink(ride) : storePage);
}

type Props = { activity: Activity | Company; company?: Company | null; careem?: RideEstimate | null };

/** The ways to reach a place: directions, its web site, a call and a ride. */
export function MapActions({ activity, company, careem }: Props) {
  // Here hide_map removes the whole address row, directions link included.
  const { hide_map, phone } = activity;
  const website = webAddress(activity.website);

  function leave(event: 'websiteOpened' | 'phoneClicked', address: string) {
    // Tracking starts before the app is left and is not awaited, so it can't delay the call or the
    // page.
    void Segment.track(event, placeFactsOf(activity));
    openOutside(address);
  }

  // The last flag goes to the lowest row present. With a web site and no phone, the web site has
  // it; with neither, the address does. The ride sits in its own padded view and doesn't affect
  // the flags.
  return (
    <CellGroup>
      {!hide_map && (
        <CellRow last={!website && !phone}>
          <Address place={activity} company={company} style={styles.address} />
        </CellRow>
      )}
      {!!website && (
        <LinkButton
          icon="globe"
          title={t('activity.website')}
          last={!phone}
          onPress={() => leave('websiteOpened', website)}
        />
      )}
      {!!phone && (
        <LinkButton
          icon="phone"
          title={t('activity.call_organizer')}
          last
          onPress={() => leave('phoneClicked', `tel:${phone}`)}
        />
      )}
      {careem && (
        <View style={styles.rideRow}>
          <IconButton
            icon="careem"
            position="left"
            title={rideTitle(careem)}
            onPress={() => void openCareem(careem)}
            style={styles.ride}
          />
        </View>
      )}
    </CellGroup>
  );
}

const styles = StyleSheet.create({
  address: { flex: 1, paddingVertical: 12 },
  rideRow: { flexDirection: 'row', padding: 15 },
  ride: { marginHorizontal: 0, backgroundColor: Colors.careem },
});
