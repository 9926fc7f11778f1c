import { createReducer, type ActionReducerMapBuilder, type UnknownAction } from '@reduxjs/toolkit';
import type { ChooseItem } from '../../components/choices/ChooseItem';
import { DONE, FAILED, IDLE, LOADING } from '../../core/state/requestState';
import { LOGOUT_SUCCESS } from '../../core/state/sharedActions';
import type { Paginator } from '../../services/http/reply';
import type { Named } from '../../services/types/shared';
import {
  AREAS,
  CHECK_NIB_STATE,
  COMPLETE,
  COMPLETE_RESET_STATE,
  DOCUMENT,
  DRAFT,
  GET_BUMN,
  GET_BUSINESS_ACTIVITIES,
  GET_BUSINESS_FIELDS,
  GET_ORGANIZTION,
  RESET_LOCAL,
} from './actionTypes';
import { toArea, toOption } from './options';
import type { CompleteState, LoadType } from './types';

declare module '../../core/state/appState' {
  interface AppState {
    complete: CompleteState;
  }
}

const initial: CompleteState = {
  ...IDLE,
  message: '',
  nib: false,
  data: [],
  businessFields: [],
  isLoadingBusinessFields: false,
  isErrorBusinessFields: false,
  paginatorFields: null,
  businessActivities: [],
  isLoadingBusinessActivities: false,
  isErrorBusinessActivities: false,
  paginatorActivities: null,
  BUMNDatas: [],
  isLoadingBUMNDatas: false,
  isErrorBUMN: false,
  paginatorBUMN: null,
  OrganizationDatas: [],
  isLoadingOrganizationDatas: false,
  isErrorOrganization: false,
  paginatorOrganization: null,
  areaData: [],
  isLoadingAreaData: false,
  isErrorArea: false,
  paginatorArea: null,
  isLoadingComplete: false,
  isSuccessComplete: false,
  isErrorComplete: false,
  isLoadingDraft: false,
  isErrorDraft: false,
  isSuccessSaveDraft: false,
  draftStatus: null,
  document: null,
};

const toOptions = (list: Named[] = []) => list.map(toOption);

/** Where a lookup stands in the slice. */
type Places = Record<'list' | 'loading' | 'error' | 'paginator', keyof CompleteState>;
type Lookup<Page> = {
  start: { type: string };
  success: { (page: Page): UnknownAction; type: string };
  failure: { type: string };
};

function lookupCases<Page extends { paginator?: Paginator }>(
  on: ActionReducerMapBuilder<CompleteState>,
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

export const completeReducer = createReducer(initial, (on) => {
  on.addCase(CHECK_NIB_STATE.start, (s) => ({
    ...s,
    ...LOADING,
  }));
  on.addCase(CHECK_NIB_STATE.success, (s, a) => ({
    ...s,
    ...DONE,
    nib: true,
    data: a.payload ?? {},
  }));
  on.addCase(CHECK_NIB_STATE.failure, (s, a) => ({
    ...s,
    ...FAILED,
    nib: false,
    message: a.payload,
  }));
  lookupCases(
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
  lookupCases(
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
  lookupCases(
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
  lookupCases(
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
  lookupCases(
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

  on.addCase(COMPLETE.start, (s) => ({ ...s, isLoadingComplete: true }));
  on.addCase(COMPLETE.success, (s) => ({
    ...s,
    isLoadingComplete: false,
    isErrorComplete: false,
    isSuccessComplete: true,
  }));
  on.addCase(COMPLETE.failure, (s, a) => ({
    ...s,
    isLoadingComplete: false,
    isErrorComplete: true,
    message: a.payload,
  }));
  on.addCase(COMPLETE.reset, (s, a) => ({
    ...s,
    isLoadingComplete: false,
    isErrorComplete: false,
    isSuccessComplete: false,
    message: '',
    draftStatus: a.payload ?? null,
  }));
  on.addCase(COMPLETE_RESET_STATE, (_, a) => ({ ...initial, draftStatus: a.payload ?? null }));
  on.addCase(RESET_LOCAL, (s, a) => ({
    ...s,
    ...IDLE,
    message: '',
    draftStatus: a.payload ?? null,
  }));

  on.addCase(DRAFT.start, (s) => ({ ...s, isLoadingDraft: true }));
  on.addCase(DRAFT.success, (s, a) => ({
    ...s,
    isLoadingDraft: false,
    isErrorDraft: false,
    isSuccessSaveDraft: true,
    draftStatus: a.payload ?? null,
  }));
  on.addCase(DRAFT.failure, (s, a) => ({
    ...s,
    isLoadingDraft: false,
    isErrorDraft: true,
    isSuccessSaveDraft: false,
    message: a.payload,
  }));
  on.addCase(DRAFT.closeModal, (s, a) => ({
    ...s,
    isSuccessSaveDraft: false,
    draftStatus: a.payload ?? null,
  }));

  on.addCase(DOCUMENT.success, (s, a) => ({ ...s, document: a.payload ?? null }));
  on.addCase(DOCUMENT.failure, (s) => ({ ...s, document: null }));
  // What the register knows of one seller's company must not open the next one's wizard.
  on.addCase(LOGOUT_SUCCESS, () => initial);
});
