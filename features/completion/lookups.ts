import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { Lookup } from '../../components/fields/useLookup';
import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { lacksSuccess } from '../../core/state/refusals';
import { failureText, send, type SendActions } from '../../core/state/send';
import type { Answer } from '../../services/http/api';
import type { Paginator } from '../../services/http/reply';
import { MASTER } from '../../services/master';
import type { MasterQuery } from '../../services/types/master';
import {
  AREAS,
  GET_BUMN,
  GET_BUSINESS_ACTIVITIES,
  GET_BUSINESS_FIELDS,
  GET_ORGANIZTION,
} from './actionTypes';
import type { CompleteState, LoadType } from './types';

type Places<Item> = {
  list: (state: CompleteState) => readonly Item[];
  isLoading: (state: CompleteState) => boolean;
  paginator: (state: CompleteState) => Paginator | null;
};

/** A list of the marketplace to choose from. `keyword` searches in it. */
function lookup<Page extends object, Item extends ChooseItem>(
  actions: SendActions<Page, string>,
  call: (query: MasterQuery) => Answer<Page>,
  { list, isLoading, paginator }: Places<Item>,
) {
  const guard = loadGuard();
  const load =
    (query: MasterQuery = {}, loadType?: LoadType): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const isMore = loadType === 'loadmore';
      const nextPage = paginator(getState().complete)?.nextPage;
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
  return {
    load,
    list: (state) => list(state.complete),
    isLoading: (state) => isLoading(state.complete),
    hasNextPage: (state) => Boolean(paginator(state.complete)?.hasNextPage),
  } satisfies Lookup<Item>;
}

export const bumnLookup = lookup(GET_BUMN, MASTER.getBUMN, {
  list: (s) => s.BUMNDatas,
  isLoading: (s) => s.isLoadingBUMNDatas,
  paginator: (s) => s.paginatorBUMN,
});

export const organizationLookup = lookup(GET_ORGANIZTION, MASTER.getOrganization, {
  list: (s) => s.OrganizationDatas,
  isLoading: (s) => s.isLoadingOrganizationDatas,
  paginator: (s) => s.paginatorOrganization,
});

export const activityLookup = lookup(GET_BUSINESS_ACTIVITIES, MASTER.getBusinessActivities, {
  list: (s) => s.businessActivities,
  isLoading: (s) => s.isLoadingBusinessActivities,
  paginator: (s) => s.paginatorActivities,
});

export const fieldLookup = lookup(GET_BUSINESS_FIELDS, MASTER.getBusinessField, {
  list: (s) => s.businessFields,
  isLoading: (s) => s.isLoadingBusinessFields,
  paginator: (s) => s.paginatorFields,
});

export const areaLookup = lookup(AREAS, MASTER.getAreaMaster, {
  list: (s) => s.areaData,
  isLoading: (s) => s.isLoadingAreaData,
  paginator: (s) => s.paginatorArea,
});
