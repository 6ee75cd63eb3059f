import type { Region } from '@/platform/map';
import { positionOf } from '@/rules/activity/details';
import { boxOrSeed, regionOf, widened } from '@/rules/search/mapRegion';
import type { Activity } from '@/types/activity';

import { search } from '../data/search';
import { searchParams } from '../data/searchParams';
import { dataState } from '../data/state';
import { localState } from '../support/state';
import { watch } from '../support/watch';
import { user } from '../user/state';

/** One visit of the map of the classic search's results. */
export class ResultsMap {
  readonly initialRegion: Region;
  private readonly box = widened(user.mapCoords, dataState.searchResults);
  private readonly state = localState({
    results: dataState.searchResults,
    selected: undefined as Activity | undefined,
    /** The activity that the map was opened for: it has a marker until one is tapped. */
    opener: undefined as Activity | undefined,
  });

  constructor(activity?: Activity) {
    const region = regionOf(boxOrSeed(this.box, user.account.tenant, dataState.tenants));
    this.initialRegion = { ...region, ...(activity && positionOf(activity)) };
    const opener = activity && { ...activity, attachment: activity.attachment ?? activity.attachments?.[0] };
    this.state.set({ opener, selected: opener });
  }

  get selected() {
    return this.state.selected;
  }

  /** Each activity that has a position, once. */
  get places() {
    const { results, opener } = this.state;
    const byId = new Map([...(opener ? [opener] : []), ...results].map((activity) => [activity.id, activity]));
    return [...byId.values()].flatMap((activity) => {
      const position = positionOf(activity);
      return position ? [{ activity, position }] : [];
    });
  }

  /** Holds every search to the map's region. Answers the function that lets go, also of the results found there. */
  open = () => {
    const before = dataState.searchResults;
    user.set({ mapCoords: this.box });
    searchParams.set({ bounds: true });
    // Every search empties the results first, and the markers must not blink.
    const follow = () => dataState.searchResults.length > 0 && this.state.set({ results: dataState.searchResults });
    follow();
    const stop = watch(() => dataState.searchResults, follow);
    return () => {
      stop();
      searchParams.set({ bounds: false });
      if (dataState.searchResults !== before) void search.search(searchParams);
    };
  };

  select = (activity: Activity) => this.state.set({ selected: activity, opener: undefined });

  moveTo = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
    searchParams.set({
      deltaCoordinates: { coords: { latitude: latitudeDelta, longitude: longitudeDelta } },
      coordinates: { coords: { latitude, longitude } },
    });
}
