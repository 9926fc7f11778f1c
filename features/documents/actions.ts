import type { Thunk } from '../../core/state/appState';
import type { ApprovalQuery, LoadType } from '../../core/state/approvalList';
import { isRefusedUnlessPending, neverRefused } from '../../core/state/refusals';
import { OUTDATED, send, TEXT_ONLY, WHOLE_REPLY, type Outcome } from '../../core/state/send';
import { SET_APPROVAL_STATUS } from '../../core/state/sharedActions';
import type { Form } from '../../platform/files/form';
import { COMPANY } from '../../services/company';
import type { ApiResponse } from '../../services/http/reply';
import type { LegalityDocument, LegalityDocumentType } from '../../services/types/document';
import { DELETE_DOCUMENT, DOCUMENT_RESET, GET_DOCUMENT_LIST, PATCH_DOCUMENT } from './actionTypes';

/** Loads the seller's legality documents; `onLoaded` is called only after a successful load. */
export function getDocumentList(
  query: ApprovalQuery = {},
  _loadType: LoadType = 'init',
  onLoaded?: (isLoaded: true) => void,
): Thunk<Promise<Outcome>> {
  const tab = query.approval_status ?? 0;
  return async (dispatch, getState) => {
    const outcome = await dispatch(
      send(
        {
          ...GET_DOCUMENT_LIST,
          success: (reply: ApiResponse<LegalityDocument[]>) =>
            GET_DOCUMENT_LIST.success(reply, tab),
        },
        () => COMPANY.getDocumentList(undefined, { ...query, page: 1 }),
        {
          ...WHOLE_REPLY,
          // Half of the screens wait for this list: an answer without documents means "none given".
          refused: neverRefused,
        },
      ),
    );
    if (!outcome.ok) return outcome;
    // Another tab has loaded since.
    if (getState().documentReducer.rowsTab !== tab) return OUTDATED;
    onLoaded?.(true);
    dispatch(SET_APPROVAL_STATUS(tab));
    return outcome;
  };
}

const reviewed = { ...TEXT_ONLY, refused: isRefusedUnlessPending };

export const patchDocument = (form: Form, type?: LegalityDocumentType) =>
  send(PATCH_DOCUMENT, () => COMPANY.patchDocument(undefined, form, type), {
    ...reviewed,
    once: type,
  });

export const deleteDocument = (type?: LegalityDocumentType) =>
  send(DELETE_DOCUMENT, () => COMPANY.deleteDocument(undefined, type), { ...reviewed, once: type });

export const resetDocument = DOCUMENT_RESET;
