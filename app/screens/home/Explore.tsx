/*
 * Loads one collection by the id in the route and draws its author or description, then its
 * activities, then its companies. When it arrives, an effect passes its city to `offerCity` and
 * goes back if the answer is no. The contents don't wait for that answer, so they can be seen in
 * the meantime.
 */
import { useEffect } from 'react';

import { ActivityResult, Author, NoResults, SearchCard, ShareButton, useLoad, useWaitForFront } from '@/components';
import { listOf } from '@/rules/records';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Actions, ActivityStore, loadCollection } from '@/stores';
import type { Collection } from '@/types/home';

import { CuratedPage, Description } from './shared/CuratedPage';
import { vendorCardOf } from './shared/vendorCard';

/**
 * A collection may hold both kinds, so both lists are drawn and `NoResults` needs both to be
 * empty. `last` looks at activities alone: of three, the one at index 2 gets it even when
 * companies follow.
 */
function Contents({ collection }: { collection: Collection }) {
  const nav = useNav();
  const activities = listOf(collection.activities);
  const companies = listOf(collection.companies);
  return (
    <>
      {collection.author ? <Author bucket={collection} /> : <Description text={collection.description} />}
      {activities.map((activity, index) => (
        <ActivityResult
          key={index}
          activity={activity}
          source="collection"
          collection={collection.name}
          last={index === activities.length - 1}
        />
      ))}
      {companies.map((company, index) => (
        <SearchCard key={index} {...vendorCardOf(nav, company)} excerpt={company.excerpt} />
      ))}
      {activities.length + companies.length === 0 && <NoResults />}
    </>
  );
}

/** One collection. For another city's, the family is asked to go there, or leaves. */
export default function Explore({ route }: ScreenProps<'Explore'>) {
  const { goBack } = useNav();
  const inFront = useWaitForFront();
  // The id itself comes first, then that of a passed bucket, which serves for nothing else.
  const id = route.params?.id ?? route.params?.bucket?.id;
  const load = useLoad(() => loadCollection(id), [id]);
  const collection = load.data;

  // Does nothing until the collection is there. A true answer ends the chain at `||`, a false one
  // calls `goBack`. The functions in the dependency list must stay the same between draws, or the
  // question would be put again.
  useEffect(() => {
    if (collection) void ActivityStore.offerCity(collection.tenant, inFront).then((stays) => stays || goBack());
  }, [collection, inFront, goBack]);

  return (
    <CuratedPage
      load={load}
      share={collection && <ShareButton light onPress={() => Actions.shareBucket(collection)} />}
    >
      {collection && <Contents collection={collection} />}
    </CuratedPage>
  );
}
