/*
 * Shows the page of a vendor, a group of vendors or a single location. The record from the route
 * is drawn at once in the header block, while the full one loads and then replaces it. The
 * sections below wait for that load, since they depend on whether the vendor comes down to one
 * location.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, type ScrollViewInstance } from 'react-native';

import { CellHeaderSimple, Icons, PicturePage, StatusView, useLoad } from '@/components';
import { t } from '@/i18n';
import { onlyLocationOf } from '@/rules/activity/vendors';
import type { ScreenProps } from '@/services/navigation';
import { ActivityStore } from '@/stores';
import type { Company } from '@/types/activity';

import { MapActions } from '../shared/MapActions';
import { PlaceMap } from '../shared/PlaceMap';
import { ActivityList, ActivityStrip } from './activities';
import { Details } from './Details';
import { Related } from './Related';
import { Reviews } from './Reviews';
import { Schedule } from './Schedule';

export default function Vendor({ route }: ScreenProps<'Vendor'>) {
  // The name takes over as key when the id is missing or 0.
  const { company } = route.params;
  // Opened again for another vendor, the screen gets new parameters and has to start anew.
  return <Visit key={company.id || company.name} given={company} />;
}

/** A record without an id can't be asked for: it is shown as it came, as its own location. */
function Visit({ given }: { given: Company }) {
  const { id } = given;
  // Without an id the loader settles with undefined and asks for nothing.
  const load = useLoad(async () => (id ? ActivityStore.loadVendor(id) : undefined), [id]);
  const { reload } = load;
  const scroller = useRef<ScrollViewInstance>(null);
  // Reload requests from the store rerun this load while the page is mounted. What onReloadRequest
  // returns becomes the effect's cleanup, so it has to be passed on.
  useEffect(() => (id ? ActivityStore.onReloadRequest(reload) : undefined), [id, reload]);

  const company = load.data ?? given;
  // Undefined while loading and when there is no single location; in both cases the header block
  // falls back to the company.
  const location = id ? load.data && onlyLocationOf(load.data) : given;
  // Pressing the rating scrolls to the end because the reviews are the last section.
  return (
    <PicturePage record={company} scroller={scroller}>
      <Details activity={location ?? company} onPressRating={() => scroller.current?.scrollToEnd()} />
      {load.data || !id ? (
        <Sections company={company} location={location} />
      ) : (
        <StatusView load={load} message={t('search.nothing_found')} />
      )}
    </PicturePage>
  );
}

function Sections({ company, location }: { company: Company; location?: Company }) {
  const { locations, activities, reviews, is_cluster } = company;
  // A single location brings its activities, hours and map. Several locations bring the strip of
  // related pages instead of an activity list, unless a single location was found too. Activities
  // go into a strip only when there are no locations whatsoever. A group shows no reviews.
  return (
    <>
      {location && (
        <>
          {!!activities?.length && <ActivityList activities={activities} areProducts={company.has_products} />}
          {!!location.available_days?.length && <Schedule hours={location.available_days} />}
          <CellHeaderSimple title={t('shared.information')} icon={Icons.information_dark} />
          {!location.hide_map && <PlaceMap place={location} name={company.name} style={styles.map} />}
          <MapActions activity={location} company={location} />
        </>
      )}
      {!!locations && locations.length > 1 && <Related locations={locations} withName={is_cluster} />}
      {!location && !locations?.length && !!activities?.length && <ActivityStrip activities={activities} />}
      {!!reviews?.length && !is_cluster && <Reviews activity={company} />}
    </>
  );
}

const styles = StyleSheet.create({ map: { height: 120 } });
