/*
 * Ties each marketplace request to the place in the slice where its result is kept. `lookup`
 * returns a `load` that makes a thunk, together with selectors that read the list, its loading
 * flag and whether a next page exists. The selectors take the whole app state and look under
 * `complete`.
 */
import type { AppState, Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { loadPage, MAY_BE_EMPTY } from '../../core/state/loadPage';
import type { Outcome, SendActions } from '../../core/state/send';
import type { Answer } from '../../services/http/api';
import { MASTER } from '../../services/master';
import type { MasterQuery } from '../../services/types/master';
import {
  AREAS,
  GET_BUMN,
  GET_BUSINESS_ACTIVITIES,
  GET_BUSINESS_FIELDS,
  GET_ORGANIZTION,
} from './actionTypes';
import { PLACES, type Place } from './lookupCases';
import type { LoadType } from './types';

/** A list of the marketplace to choose from. `keyword` searches in it. */
function lookup<Page extends object, List extends Place['list']>(
  actions: SendActions<Page, string>,
  call: (query: MasterQuery) => Answer<Page>,
  { list, loading, paginator }: Place & { list: List },
) {
  // Made once per lookup and shared by all its loads; one made inside `load` would know nothing of
  // the other calls.
  const guard = loadGuard();
  // The success action is rebuilt with `loadType` beside its payload, because the reducer needs it
  // to tell a further page from a new list.
  const load = (query: MasterQuery = {}, loadType?: LoadType): Thunk<Promise<Outcome>> =>
    loadPage(
      { ...actions, success: (reply: Page) => ({ ...actions.success(reply), loadType }) },
      {
        ...MAY_BE_EMPTY,
        // `page` comes after the spread, so it wins over a page given in the query.
        call: (page) => call({ ...query, page }),
        isMore: loadType === 'loadmore',
        last: ({ complete }) => complete[paginator],
        guard,
      },
    );
  return {
    load,
    // The literal `List` key keeps the exact row type, so the area lookup yields area options and
    // not plain choices.
    list: ({ complete }: AppState) => complete[list],
    isLoading: ({ complete }: AppState) => complete[loading],
    // A null paginator, as before the first reply, counts as no next page.
    hasNextPage: ({ complete }: AppState) => Boolean(complete[paginator]?.hasNextPage),
  };
}

export const bumnLookup = lookup(GET_BUMN, MASTER.getBUMN, PLACES.bumn);
export const organizationLookup = lookup(
  GET_ORGANIZTION,
  MASTER.getOrganization,
  PLACES.organization,
);
export const activityLookup = lookup(
  GET_BUSINESS_ACTIVITIES,
  MASTER.getBusinessActivities,
  PLACES.activity,
);
export const fieldLookup = lookup(GET_BUSINESS_FIELDS, MASTER.getBusinessField, PLACES.field);
export const areaLookup = lookup(AREAS, MASTER.getAreaMaster, PLACES.area);

export const LOOKUPS = [bumnLookup, activityLookup, fieldLookup, areaLookup, organizationLookup];
