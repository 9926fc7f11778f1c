import { useRef, useState } from 'react';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { setErrorMessage } from '../../../foundation/errors';
import { showSnackbar } from '../../../foundation/notices';
import type { EsignDocument, SigningKind } from '../../../services/types/esign';
import { openProviderPage } from '../openProviderPage';
import { usePostEsignDoc } from '../requests';

/** Signs or stamps one document, on the provider's page. */
export function useCardDocument(invoice: string | undefined, detailEsign: EsignDocument) {
  const [modal, setModal] = useState(false);
  const { postEsignDoc, postEsignDocService } = usePostEsignDoc();
  const hasLeft = useRef(false);
  useOnLeave(() => {
    hasLeft.current = true;
    setModal(false);
  });

  async function handleEsignDoc(sign_type: SigningKind) {
    setModal(false);
    const { type, link_sign } = detailEsign;
    if (link_sign) return openProviderPage(link_sign);
    hasLeft.current = false;
    try {
      const { data } = await postEsignDocService(invoice, { sign_type, type_doc: type });
      if (!hasLeft.current) await openProviderPage(data?.link);
    } catch (failure) {
      showSnackbar({ text: setErrorMessage(failure), isError: true });
    }
  }

  return { modal, setModal, isLoading: postEsignDoc.isLoading, handleEsignDoc };
}
