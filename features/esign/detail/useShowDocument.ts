import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { tellFailure } from '../../../core/state/makeSure';
import { wait } from '../../../foundation/wait';
import { documentPage, getTransactionDetail } from '../../orders/actions';
import { useGetDocumentEsign } from '../requests';

const LEAST_WAIT = 600;

/** "Lihat": the signed copy, or the document itself while nothing is signed. */
export function useShowDocument(invoice: string | undefined) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { getDocumentEsignLoad } = useGetDocumentEsign();
  const [guard] = useState(loadGuard);
  const [shown, setShown] = useState<string>();
  // Nothing opens over the screen that the seller has gone to.
  useOnLeave(() => {
    guard.end();
    setShown(undefined);
  });

  async function show(type: string | undefined) {
    const isCurrent = guard.begin();
    setShown(type);
    const open = await findDocument(type);
    if (!isCurrent()) return;
    setShown(undefined);
    open();
  }

  async function findDocument(type: string | undefined): Promise<() => void> {
    const copy = await getDocumentEsignLoad(invoice, type);
    if (!copy.ok) return () => tellFailure(copy);
    const link = copy.reply.data?.link;
    if (link) return () => nav.navigate('screen-file-viewer', { params: `https://${link}` });
    if (type !== 'bast') {
      const page = documentPage(type === 'invoice' ? 'invoice' : 'po', invoice);
      return () => nav.navigate('previewDocument', { link: page, title: 'Document' });
    }
    // The report shows the order that was loaded last: it has to be this one.
    const [outcome] = await Promise.all([
      dispatch(getTransactionDetail(invoice)),
      wait(LEAST_WAIT),
    ]);
    return () => (outcome.ok ? nav.navigate('bast') : tellFailure(outcome));
  }

  return { shown, show };
}
