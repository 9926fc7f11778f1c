/*
 * Binds the e-sign service calls to named requests, loads and changes alike, so that screens share
 * one name per call.
 */
import { useNamedChange, useNamedLoad } from '../../core/state/namedRequests';
import { ESIGN } from '../../services/esign';

export const useGetUserPrivy = () => useNamedLoad('getUserPrivy', ESIGN.getUserPrivy);
export const useGetStatusPrivy = () => useNamedLoad('getStatusPrivy', ESIGN.getStatusPrivy);
export const useGetEsignOrderDetail = () =>
  useNamedLoad('getEsignOrderDetail', ESIGN.getEsignOrderDetail);
export const useGetWhitelistEsign = () =>
  useNamedLoad('getWhitelistEsign', ESIGN.getWhitelistEsign);
export const useGetDocumentEsign = () => useNamedLoad('getDocumentEsign', ESIGN.getDocumentEsign);
export const usePostRegisterEsign = () =>
  useNamedChange('postRegisterEsign', ESIGN.postRegisterEsign, () => 'account');
/**
 * The key is built from the call's own arguments: 'INV-1' with type_doc 'a' gives 'INV-1/a', so
 * two documents of one invoice differ.
 */
export const usePostEsignDoc = () =>
  useNamedChange(
    'postEsignDoc',
    ESIGN.postEsignDoc,
    (invoice, { type_doc }) => `${invoice}/${type_doc}`,
  );
