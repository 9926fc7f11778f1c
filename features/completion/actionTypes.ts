/*
 * Declares the Redux actions by which the wizard's requests and resets reach the state. Lookups
 * and the licence check get theirs from `requestActions`, typed by success and failure payload;
 * the others are written out by hand. The thunks pass `CHECK_NIB_STATE`, `COMPLETE` and `DRAFT` to
 * `send` and dispatch the rest themselves.
 */
import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { LegalityDocument, NibEntry } from '../../services/types/document';
import type {
  Areas,
  BusinessActivities,
  BusinessFields,
  SupportCompanies,
} from '../../services/types/master';
import type { DraftStatus } from './types';

/**
 * Null is the payload when the register's reply carries no data.
 */
export const CHECK_NIB_STATE = requestActions<NibEntry[] | null, string>()('CHECK_NIB');

export const GET_BUMN = requestActions<SupportCompanies, string>()('GET_BUMN_FIELDS');
export const GET_ORGANIZTION = requestActions<SupportCompanies, string>()(
  'GET_ORGANIZATION_FIELDS',
);
export const GET_BUSINESS_ACTIVITIES = requestActions<BusinessActivities, string>()(
  'GET_BUSINESS_ACTIVITIES',
);
export const GET_BUSINESS_FIELDS = requestActions<BusinessFields, string>()('GET_BUSINESS_FIELDS');
export const AREAS = requestActions<Areas, string>()('GET_AREAS');

export const COMPLETE = {
  start: createAction('COMPLETE_DEFAULT'),
  success: createAction<unknown>('COMPLETE_SUCCESS'),
  failure: createAction<string>('COMPLETE_FAILURE'),
  reset: createAction<DraftStatus>('COMPLETE_RESET'),
};

export const DRAFT = {
  start: createAction('DRAFT_DEFAULT'),
  success: createAction<DraftStatus>('DRAFT_SUCCESS'),
  failure: createAction<string>('DRAFT_FAILURE'),
  closeModal: createAction<DraftStatus>('CLOSE_DRAFT_MODAL'),
};

/**
 * There is no start action: `getDocument` reports just its end, and nothing at all for an outdated
 * answer.
 */
export const DOCUMENT = {
  success: createAction<LegalityDocument[] | undefined>('DOCUMENT_SUCCESS'),
  failure: createAction<string>('DOCUMENT_FAILURE'),
};

export const COMPLETE_RESET_STATE = createAction<DraftStatus>('COMPLETE_RESET_STATE');
export const RESET_LOCAL = createAction<DraftStatus>('RESET_LOCAL');
