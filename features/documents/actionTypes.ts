import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { LegalityDocument } from '../../services/types/document';

export const DOCUMENT_RESET = createAction('DOCUMENT_RESET');
export const GET_DOCUMENT_LIST = requestActions<ApiResponse<LegalityDocument[]>, string>()(
  'GET_DOCUMENT_LIST',
);
export const PATCH_DOCUMENT = requestActions<string, string>()('PATCH_DOCUMENT');
export const DELETE_DOCUMENT = requestActions<string, string>()('DELETE_DOCUMENT');
