/*
 * Names the state keys of five option lists and derives from them both the type of that part of
 * the slice and its initial value. A row added to the table therefore reaches the type and the
 * starting state without further edits.
 */
import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { Paginator } from '../../services/http/reply';
import type { AreaOption } from './types';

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

/**
 * A union of the five rows with their literal key names, which `as const` preserves; with plain
 * strings the mapped types below would lose their exact fields.
 */
export type Place = (typeof PLACES)[keyof typeof PLACES];

export type LookupState = { [List in Place['list']]: ChooseItem[] } & {
  areaData: AreaOption[];
} & { [flag in Place['loading' | 'error']]: boolean } & {
  [paginator in Place['paginator']]: Paginator | null;
};

/**
 * The row for `area` turns into `areaData: []`, `isLoadingAreaData: false`, `isErrorArea: false`
 * and `paginatorArea: null`. Key names must stay unique across rows, since the merge below lets a
 * later duplicate win.
 */
const NOT_LOADED = Object.values(PLACES).map(({ list, loading, error, paginator }) => ({
  [list]: [],
  [loading]: false,
  [error]: false,
  [paginator]: null,
}));
export const NO_LOOKUPS = Object.assign({}, ...NOT_LOADED) as LookupState;
