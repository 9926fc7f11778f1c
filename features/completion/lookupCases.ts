import type { ActionReducerMapBuilder, UnknownAction } from '@reduxjs/toolkit';
import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { Paginator } from '../../services/http/reply';
import type { Named } from '../../services/types/shared';
import {
  AREAS,
  GET_BUMN,
  GET_BUSINESS_ACTIVITIES,
  GET_BUSINESS_FIELDS,
  GET_ORGANIZTION,
} from './actionTypes';
import { toArea, toOption } from './options';
import type { CompleteState, LoadType } from './types';

type Builder = ActionReducerMapBuilder<CompleteState>;

const toOptions = (list: Named[] = []) => list.map(toOption);

/** The keys of a lookup in the slice. */
type Places = Record<'list' | 'loading' | 'error' | 'paginator', keyof CompleteState>;
type Lookup<Page> = {
  start: { type: string };
  success: { (page: Page): UnknownAction; type: string };
  failure: { type: string };
};

function addLookup<Page extends { paginator?: Paginator }>(
  on: Builder,
  actions: Lookup<Page>,
  { list, loading, error, paginator }: Places,
  options: (page: Page) => ChooseItem[],
) {
  on.addCase(actions.start.type, (s) => ({
    ...s,
    isSuccess: false,
    [loading]: true,
    [error]: false,
  }));
  on.addCase(
    actions.success.type,
    (s, { payload, loadType }: UnknownAction & { payload?: Page; loadType?: LoadType }) => {
      const received = payload ? options(payload) : [];
      const held = loadType === 'loadmore' ? (s[list] as ChooseItem[]) : [];
      return {
        ...s,
        isSuccess: true,
        [loading]: false,
        [error]: false,
        [list]: [...held, ...received],
        [paginator]: payload?.paginator ?? null,
      };
    },
  );
  on.addCase(actions.failure.type, (s, { payload }: UnknownAction & { payload?: string }) => ({
    ...s,
    isSuccess: false,
    message: payload ?? '',
    [loading]: false,
    [error]: true,
  }));
}

/** The lists that the seller picks from. */
export function lookupCases(on: Builder) {
  addLookup(
    on,
    GET_BUMN,
    {
      list: 'BUMNDatas',
      loading: 'isLoadingBUMNDatas',
      error: 'isErrorBUMN',
      paginator: 'paginatorBUMN',
    },
    (page) => toOptions(page.supportCompanies),
  );
  addLookup(
    on,
    GET_ORGANIZTION,
    {
      list: 'OrganizationDatas',
      loading: 'isLoadingOrganizationDatas',
      error: 'isErrorOrganization',
      paginator: 'paginatorOrganization',
    },
    (page) => toOptions(page.supportCompanies),
  );
  addLookup(
    on,
    GET_BUSINESS_ACTIVITIES,
    {
      list: 'businessActivities',
      loading: 'isLoadingBusinessActivities',
      error: 'isErrorBusinessActivities',
      paginator: 'paginatorActivities',
    },
    (page) => toOptions(page.business_activities),
  );
  addLookup(
    on,
    GET_BUSINESS_FIELDS,
    {
      list: 'businessFields',
      loading: 'isLoadingBusinessFields',
      error: 'isErrorBusinessFields',
      paginator: 'paginatorFields',
    },
    (page) => toOptions(page.business_fields),
  );
  addLookup(
    on,
    AREAS,
    {
      list: 'areaData',
      loading: 'isLoadingAreaData',
      error: 'isErrorArea',
      paginator: 'paginatorArea',
    },
    ({ areas = [] }) => areas.flatMap((area) => toArea(area) ?? []),
  );
}
