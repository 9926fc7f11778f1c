import type { RouteParams } from '../../../core/navigation/params';
import type { Thunk } from '../../../core/state/appState';
import type { Failure } from '../../../core/state/outcome';
import type { LegalityDocument } from '../../../services/types/document';
import { getDocumentList } from '../../documents/actions';
import { selectDocument, selectDocuments } from '../../documents/selectors';

const APPROVED = 2;

/** The form for the tax number that lenders ask for; nothing once the number is approved. */
export function missingNpwp(documents: readonly LegalityDocument[]): RouteParams['documentForm'] {
  const item = documents.find(({ type }) => type === 'npwp_file');
  const isGiven = Boolean(item?.data?._id);
  if (isGiven && item?.data?.approval_status === APPROVED) return undefined;
  return { document_type: 'npwp_file', item, ...(isGiven && { action: 'edit' }) };
}

type Check = { ok: true; form: RouteParams['documentForm'] } | Failure;

/** The same before an application, when the documents may not be there yet. */
export function checkNpwp(): Thunk<Promise<Check>> {
  return async (dispatch, getState) => {
    // Another screen may have loaded only the documents of one status.
    if (!selectDocument('npwp_file')(getState())) {
      const outcome = await dispatch(getDocumentList());
      if (!outcome.ok) return outcome;
    }
    return { ok: true, form: missingNpwp(selectDocuments(getState())) };
  };
}
