import { setErrorMessage } from '../../foundation/errors';
import type { FinancingDocumentStatus, PoFinancingAccess } from '../types/loan';
import type { PoLoanDetail } from '../types/loanDetail';
import type { Answer, BareAnswer } from './api';
import { bodyOf, type ApiResponse } from './reply';

/** By these the records that come without an envelope are known. */
const KNOWN: (keyof (PoFinancingAccess & FinancingDocumentStatus & PoLoanDetail))[] = [
  'allowed',
  'status',
  'status_document_invoice_financing',
  'status_document_po_financing',
  'show_popup_completed',
  'invoice_number',
  'po_financing',
];

/** A refusal comes in an envelope all the same. */
const isEnvelope = (body: unknown): body is ApiResponse<never> =>
  typeof body === 'object' &&
  body !== null &&
  'meta' in body &&
  !KNOWN.some((field) => field in body);

/** Puts a record that comes without an envelope into one. Only the status 200 has it. */
export async function inEnvelope<Body>(answer: BareAnswer<Body>): Answer<Body> {
  const response = await answer;
  const body = bodyOf(response, KNOWN);
  if (isEnvelope(body)) return { ...response, data: body };
  const data =
    response.status === 200
      ? { data: body }
      : { meta: { success: false, message: setErrorMessage(body) } };
  return { ...response, data };
}
