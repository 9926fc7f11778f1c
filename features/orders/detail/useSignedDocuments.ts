import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { ESIGN } from '../../../services/esign';
import { documentPage } from '../documents/documentPage';

const KINDS = ['bast', 'invoice', 'purchase_order'] as const;

/** Documents that may have a signed copy. */
export type SignedKind = (typeof KINDS)[number];
/** Their addresses without a scheme. */
type Copies = Partial<Record<SignedKind, string>>;

const NONE: Copies = {};

/** Purchase order, invoice and hand-over report: their signed copies, or the marketplace's pages. */
export function useSignedDocuments(invoice: string | undefined) {
  const nav = useNav();
  const signedCopies = useSignedCopies(invoice);
  return {
    signedCopies,
    /** Opens the signed copy when there is one; with `template` always the marketplace's page. */
    getDocument(kind: SignedKind, template = false) {
      const copy = signedCopies[kind];
      if (copy && !template) {
        return nav.navigate('screen-file-viewer', { params: `https://${copy}` });
      }
      if (kind === 'bast') return nav.navigate('bast');
      const link = documentPage(kind === 'invoice' ? 'invoice' : 'po', invoice);
      nav.navigate('previewDocument', { link, title: 'Document' });
    },
  };
}

/** Each is reported as it is found. */
function useSignedCopies(invoice: string | undefined): Copies {
  const [found, setFound] = useState<{ invoice?: string; copies: Copies }>({ copies: NONE });
  useOnArrival(() => {
    if (!invoice) return undefined;
    let isCurrent = true;
    const find = async (kind: SignedKind) => {
      // Without an answer the document opens unsigned.
      const outcome = await ask(() => ESIGN.getDocumentEsign(invoice, kind), lacksSuccess);
      const link = outcome.ok && outcome.reply.data?.link;
      if (!link || !isCurrent) return;
      setFound((held) => ({
        invoice,
        copies: { ...(held.invoice === invoice && held.copies), [kind]: link },
      }));
    };
    for (const kind of KINDS) void find(kind);
    return () => {
      isCurrent = false;
    };
  }, invoice);
  return found.invoice === invoice ? found.copies : NONE;
}
