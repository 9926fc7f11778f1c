import { useState } from 'react';
import type { Entry } from '../../components/register/register.types';
import { useOnArrival, useOnReturn } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { hasMembers } from '../../foundation/values';
import type { LegalityDocument } from '../../services/types/document';
import type { Sertel } from '../../services/types/tax';
import { getSertel } from '../tax/actions';
import { selectMayUseEfaktur } from '../tax/selectors';

/** A legality document, or the tax certificate, whose state comes from the tax service. */
export type ListedDocument = LegalityDocument & { state?: Entry };

const CERTIFICATE = 'sertel';
export const isCertificate = ({ type }: LegalityDocument) => type === CERTIFICATE;

function stateOf({ is_active, expired }: Sertel): Entry {
  if (!is_active) return { approval_status: 4, status_desc: 'Deactivated' };
  if (expired === 0) return { approval_status: 4, status_desc: 'Expired' };
  return { approval_status: 2, status_desc: 'Diunggah', isStatusPlain: true };
}

/** The certificate as one of the documents; without data while the seller has none. */
function asDocument(certificate: Sertel): ListedDocument {
  const entry = { type: CERTIFICATE, name: 'Sertifikat Elektronik Pajak' };
  if (!hasMembers(certificate)) return { ...entry, data: {} };
  const { subject_company_name, upload_at, valid_to } = certificate;
  const data = {
    doc_number: subject_company_name?.split('-')[0]?.trim(),
    createdAt: upload_at ?? new Date().toISOString(),
    valid_until: valid_to,
    ...certificate,
  };
  return { ...entry, data, state: stateOf(certificate) };
}

/** The certificate that signs tax invoices, for those who may use it, once the documents are there. */
export function useCertificate(hasDocuments: boolean): ListedDocument | undefined {
  const dispatch = useAppDispatch();
  const mayUse = useAppSelector(selectMayUseEfaktur);
  const [certificate, setCertificate] = useState<ListedDocument>();
  const isWanted = hasDocuments && mayUse;
  const load = () => {
    if (isWanted) void dispatch(getSertel((received) => setCertificate(asDocument(received))));
  };
  useOnArrival(load, isWanted);
  // It may have been activated.
  useOnReturn(load);
  return mayUse ? certificate : undefined;
}
