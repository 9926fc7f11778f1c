/*
 * Takes one document to the provider's page for signing or stamping. A link that the document
 * already carries is opened at once; otherwise the request goes out through `change`, with the
 * reloaded order as the place to find a link that no answer brought. The sheet's open state lives
 * here because both a choice and leaving the screen close it.
 */
import { useState } from 'react';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { lookFor } from '../../../core/state/makeSure';
import type { Outcome } from '../../../core/state/outcome';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';
import type { EsignDocument, EsignOrderDetail, SigningKind } from '../../../services/types/esign';
import { openProviderPage } from '../openProviderPage';
import { usePostEsignDoc } from '../requests';

/** Signs or stamps one document, on the provider's page. `reload` loads its order again. */
export function useCardDocument(
  invoice: string | undefined,
  detailEsign: EsignDocument,
  reload: () => Promise<Outcome<EsignOrderDetail>>,
) {
  const [modal, setModal] = useState(false);
  const { postEsignDocSend } = usePostEsignDoc();
  const { isBusy, change } = useChange();
  useOnLeave(() => setModal(false));

  /** The page of a signing that has begun, whose link came in no answer. */
  const findLink = () =>
    lookFor(reload(), (order) => {
      // Documents are matched by `type`. The result has the shape of the reply's data, so
      // `handleEsignDoc` reads `link` the same way from either; undefined means that no link was
      // found.
      const found = order?.files?.find(({ type }) => type === detailEsign.type);
      return found?.link_sign ? { link: found.link_sign } : undefined;
    });

  async function handleEsignDoc(sign_type: SigningKind) {
    setModal(false);
    const { type, type_desc = 'dokumen', link_sign } = detailEsign;
    // A signing that has begun keeps its page: `sign_type` is ignored and no second request is
    // sent.
    if (link_sign) return openProviderPage(link_sign);
    const outcome = await change({
      about: `sign ${invoice} ${type}`,
      name: `Tanda tangan ${type_desc}`,
      done: 'diajukan',
      where: 'Periksa "Detail Dokumen"',
      sendOnce: () => postEsignDocSend(invoice, { sign_type, type_doc: type }),
      isDone: findLink,
    });
    // A seller who has gone elsewhere gets neither the page nor a message from here.
    if (outcome.end === 'outdated' || outcome.isAway) return undefined;
    if (outcome.ok) return openProviderPage(outcome.reply.data?.link);
    return showSnackbar({ text: outcome.message, isError: true });
  }

  return { modal, setModal, isLoading: isBusy, handleEsignDoc };
}
