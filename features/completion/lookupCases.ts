/*
 * Registers the reducer cases that keep five fetched option lists in the completion slice. One
 * table names the four state keys of each list, and the state type, the initial state and the
 * cases are all derived from it. `lookupCases` pairs a group of request actions with a row of that
 * table and a function that turns a reply into options, and `addLookup` writes the start, success
 * and failure cases. Loading, error and paginator are kept per list, while `isSuccess` and
 * `message` are shared, so the latest request of any list overwrites them.
 */
import type { ActionReducerMapBuilder, UnknownAction } from '@reduxjs/toolkit';
import type { ChooseItem } from '../../components/choices/ChooseItem';
import { joinRows } from '../../core/state/joinRows';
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
import type { AreaOption, CompleteState, LoadType } from './types';

type Builder = ActionReducerMapBuilder<CompleteState>;

/**
 * A reply that leaves the field out gives an empty list, because the default steps in for
 * undefined.
 */
const toOptions = (list: Named[] = []) => list.map(toOption);

/** Where the slice keeps the lists that the seller picks from, and what there is to say of them. */
export const PLACES = {
  bumn: {
    list: 'BUMNDatas',
    loading: 'isLoadingBUMNDatas',
    error: 'isErrorBUMN',
    paginator: 'paginatorBUMN',
  },
  organization: {
    list: 'OrganizationDatas',
    loading: 'isLoadingOrganizationDatas',
    error: 'isErrorOrganization',
    paginator: 'paginatorOrganization',
  },
  activity: {
    list: 'businessActivities',
    loading: 'isLoadingBusinessActivities',
    error: 'isErrorBusinessActivities',
    paginator: 'paginatorActivities',
  },
  field: {
    list: 'businessFields',
    loading: 'isLoadingBusinessFields',
    error: 'isErrorBusinessFields',
    paginator: 'paginatorFields',
  },
  area: {
    list: 'areaData',
    loading: 'isLoadingAreaData',
    error: 'isErrorArea',
    paginator: 'paginatorArea',
  },
} as const;

export type Place = (typeof PLACES)[keyof typeof PLACES];

/**
 * A new row in `PLACES` adds its four fields here by itself. `areaData` is narrowed on top of
 * that, so that its readers get the district ids and postal codes inside `value`.
 */
export type LookupState = { [List in Place['list']]: ChooseItem[] } & {
  areaData: AreaOption[];
} & { [flag in Place['loading' | 'error']]: boolean } & {
  [paginator in Place['paginator']]: Paginator | null;
};

/**
 * Each row becomes a small object with computed keys, such as `BUMNDatas: []` and
 * `isLoadingBUMNDatas: false`. Merged below, five rows of four keys make twenty flat fields. The
 * cast is needed because the spread loses the key names for the type checker.
 */
const NOT_LOADED = Object.values(PLACES).map(({ list, loading, error, paginator }) => ({
  [list]: [],
  [loading]: false,
  [error]: false,
  [paginator]: null,
}));
export const NO_LOOKUPS = Object.assign({}, ...NOT_LOADED) as LookupState;

/**
 * An area's value is an object, and a fresh one is built for each reply, so `===` would never
 * match two of them. As text they compare by content, which includes the order of keys and the
 * postal codes.
 */
const idOf = ({ value }: ChooseItem) => JSON.stringify(value);

type Lookup<Page> = {
  start: { type: string };
  success: { (page: Page): UnknownAction; type: string };
  failure: { type: string };
};

function addLookup<Page extends { paginator?: Paginator }>(
  on: Builder,
  actions: Lookup<Page>,
  { list, loading, error, paginator }: Place,
  options: (page: Page) => ChooseItem[],
) {
  // The list and its paginator stay as they are while a request runs, so the rows already there
  // remain readable.
  on.addCase(actions.start.type, (s) => ({
    ...s,
    isSuccess: false,
    [loading]: true,
    [error]: false,
  }));
  // `loadType` sits beside `payload` on the action, not in it, and the request side has to put it
  // there. Without a payload the case still counts as a success, with no received rows and a null
  // paginator.
  on.addCase(
    actions.success.type,
    (s, { payload, loadType }: UnknownAction & { payload?: Page; loadType?: LoadType }) => {
      const received = payload ? options(payload) : [];
      // 'search', 'init' and a missing load type all give false here.
      const isMore = loadType === 'loadmore';
      return {
        ...s,
        isSuccess: true,
        [loading]: false,
        [error]: false,
        [list]: joinRows(s[list], received, { isMore, idOf }),
        [paginator]: payload?.paginator ?? null,
      };
    },
  );
  // Rows and paginator survive a failure; just the flags and the message change. The fallback
  // keeps `message` a string when the action carries no text.
  on.addCase(actions.failure.type, (s, { payload }: UnknownAction & { payload?: string }) => ({
    ...s,
    isSuccess: false,
    message: payload ?? '',
    [loading]: false,
    [error]: true,
  }));
}

export function lookupCases(on: Builder) {
  addLookup(on, GET_BUMN, PLACES.bumn, (page) => toOptions(page.supportCompanies));
  addLookup(on, GET_ORGANIZTION, PLACES.organization, (page) => toOptions(page.supportCompanies));
  addLookup(on, GET_BUSINESS_ACTIVITIES, PLACES.activity, (page) =>
    toOptions(page.business_activities),
  );
  addLookup(on, GET_BUSINESS_FIELDS, PLACES.field, (page) => toOptions(page.business_fields));
  // `toArea` gives null for an incomplete area, and `flatMap` drops the empty array put in its
  // place: three areas, one of them without a city, become two options.
  addLookup(on, AREAS, PLACES.area, ({ areas = [] }) =>
    areas.flatMap((area) => toArea(area) ?? []),
  );
}
