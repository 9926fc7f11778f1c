import type { RouteParams } from '../../../core/navigation/params';
import type { Thunk } from '../../../core/state/appState';
import { refusedWith, type Failure } from '../../../core/state/outcome';
import type { LegalityDocument } from '../../../services/types/document';
import { getDocumentList } from '../../documents/actions';
import { selectDocument, selectDocuments } from '../../documents/selectors';

/** In `approval_status`. */
const IN_REVIEW = 1;
const APPROVED = 2;

const npwpOf = (documents: readonly LegalityDocument[]) =>
  documents.find(({ type }) => type === 'npwp_file');

/** The admins are looking at the tax number: there is nothing to do but to wait. */
export const isNpwpInReview = (documents: readonly LegalityDocument[]) =>
  npwpOf(documents)?.data?.approval_status === IN_REVIEW;

/** The form for the tax number that lenders ask for; nothing once the number is approved. */
export function missingNpwp(documents: readonly LegalityDocument[]): RouteParams['documentForm'] {
  const item = npwpOf(documents);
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
    const documents = selectDocuments(getState());
    if (isNpwpInReview(documents))
      return refusedWith('NPWP Anda sedang diperiksa. Mohon menunggu.');
    return { ok: true, form: missingNpwp(documents) };
  };
}
