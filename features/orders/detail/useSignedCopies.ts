import { useEffect, useState } from 'react';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { ESIGN } from '../../../services/esign';
import type { SignedKind } from '../flows.types';

type Copies = Partial<Record<SignedKind, string>>;

const KINDS: SignedKind[] = ['bast', 'invoice', 'purchase_order'];
const NONE: Copies = {};

/**
 * Where the signed copies of an order's documents are, without a scheme; each is reported as it is
 * found.
 */
export function useSignedCopies(invoice: string | undefined): Copies {
  const [found, setFound] = useState<{ invoice?: string; copies: Copies }>({ copies: NONE });
  useEffect(() => {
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
  }, [invoice]);
  return found.invoice === invoice ? found.copies : NONE;
}
