import { createAction } from '@reduxjs/toolkit';
import { replyActions, requestActions } from '../../core/state/requestActions';
import type { ApprovalTab } from '../../foundation/constants/approvalStatus';
import type { ApiResponse } from '../../services/http/reply';
import type { LegalityDocument } from '../../services/types/document';

export const DOCUMENT_RESET = createAction('DOCUMENT_RESET');
export const GET_DOCUMENT_LIST = {
  ...replyActions<LegalityDocument[]>()('GET_DOCUMENT_LIST'),
  success: createAction(
    'GET_DOCUMENT_LIST_SUCCESS',
    (reply: ApiResponse<LegalityDocument[]>, tab: ApprovalTab = 0) => ({
      payload: reply,
      meta: { tab },
    }),
  ),
};
export const PATCH_DOCUMENT = requestActions<string, string>()('PATCH_DOCUMENT');
export const DELETE_DOCUMENT = requestActions<string, string>()('DELETE_DOCUMENT');
