import type { ActionReducerMapBuilder, UnknownAction } from '@reduxjs/toolkit';
import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { AppState, Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { lacksSuccess } from '../../core/state/refusals';
import { failureText, send, type SendActions } from '../../core/state/send';
import type { Answer } from '../../services/http/api';
import type { Paginator } from '../../services/http/reply';
import { MASTER } from '../../services/master';
import type { MasterQuery } from '../../services/types/master';
import type { Named } from '../../services/types/shared';
import {
  AREAS,
  GET_BUMN,
  GET_BUSINESS_ACTIVITIES,
  GET_BUSINESS_FIELDS,
  GET_ORGANIZTION,
} from './actionTypes';
import { PLACES, type Place } from './lookupPlaces';
import { toArea, toOption } from './options';
import type { CompleteState, LoadType } from './types';

type LookupActions<Page> = SendActions<Page, string> &
  Record<'start' | 'success' | 'failure', { type: string }>;

/** A list of the marketplace to choose from. `keyword` searches in it. */
function lookup<Page extends { paginator?: Paginator }, List extends Place['list']>(
  actions: LookupActions<Page>,
  call: (query: MasterQuery) => Answer<Page>,
  { list, loading, error, paginator }: Place & { list: List },
  options: (page: Page) => ChooseItem[],
) {
  const guard = loadGuard();
  const load =
    (query: MasterQuery = {}, loadType?: LoadType): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const isMore = loadType === 'loadmore';
      const nextPage = getState().complete[paginator]?.nextPage;
      if (isMore && !nextPage) return;
      const isLatest = isMore ? guard.beginMore() : guard.begin();
      if (!isLatest) return;
      const page = isMore ? nextPage : loadType ? 1 : query.page;
      await dispatch(
        send(
          { ...actions, success: (reply: Page) => ({ ...actions.success(reply), loadType }) },
          () => call({ ...query, page }),
          {
            isLatest,
            refused: lacksSuccess,
            success: (reply) => reply.data ?? ({} as Page),
            failure: failureText,
          },
        ),
      );
    };

  /** What the slice makes of its actions. */
  function cases(on: ActionReducerMapBuilder<CompleteState>) {
    on.addCase(actions.start.type, (s) => ({
      ...s,
      isSuccess: false,
      [loading]: true,
      [error]: false,
    }));
    on.addCase(
      actions.success.type,
      (s, { payload, loadType }: UnknownAction & { payload?: Page; loadType?: LoadType }) => ({
        ...s,
        isSuccess: true,
        [loading]: false,
        [error]: false,
        [list]: [...(loadType === 'loadmore' ? s[list] : []), ...(payload ? options(payload) : [])],
        [paginator]: payload?.paginator ?? null,
      }),
    );
    on.addCase(actions.failure.type, (s, { payload }: UnknownAction & { payload?: string }) => ({
      ...s,
      isSuccess: false,
      message: payload ?? '',
      [loading]: false,
      [error]: true,
    }));
  }
  return {
    load,
    cases,
    list: ({ complete }: AppState) => complete[list],
    isLoading: ({ complete }: AppState) => complete[loading],
    hasNextPage: ({ complete }: AppState) => Boolean(complete[paginator]?.hasNextPage),
  };
}

const toOptions = (rows: Named[] = []) => rows.map(toOption);

export const bumnLookup = lookup(GET_BUMN, MASTER.getBUMN, PLACES.bumn, (page) =>
  toOptions(page.supportCompanies),
);
export const organizationLookup = lookup(
  GET_ORGANIZTION,
  MASTER.getOrganization,
  PLACES.organization,
  (page) => toOptions(page.supportCompanies),
);
export const activityLookup = lookup(
  GET_BUSINESS_ACTIVITIES,
  MASTER.getBusinessActivities,
  PLACES.activity,
  (page) => toOptions(page.business_activities),
);
export const fieldLookup = lookup(
  GET_BUSINESS_FIELDS,
  MASTER.getBusinessField,
  PLACES.field,
  (page) => toOptions(page.business_fields),
);
export const areaLookup = lookup(AREAS, MASTER.getAreaMaster, PLACES.area, ({ areas = [] }) =>
  areas.flatMap((area) => toArea(area) ?? []),
);

export const LOOKUPS = [bumnLookup, activityLookup, fieldLookup, areaLookup, organizationLookup];
