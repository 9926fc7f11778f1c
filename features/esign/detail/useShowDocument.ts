import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { showSnackbar } from '../../../foundation/notices';
import { wait } from '../../../foundation/wait';
import { getTransactionDetail } from '../../orders/actions';
import { useGetDocumentEsign } from '../requests';

const LEAST_WAIT = 600;

/** "Lihat": the signed copy, or the hand-over report of this order while nothing is signed. */
export function useShowDocument(invoice: string | undefined) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { getDocumentEsignService } = useGetDocumentEsign();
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
    open?.();
  }

  async function findDocument(type: string | undefined) {
    const copy = await getDocumentEsignService(invoice, type).catch(() => undefined);
    // Nobody knows whether there is a signed copy.
    if (!copy) return undefined;
    const { link } = copy;
    if (link) return () => nav.navigate('screen-file-viewer', { params: `https://${link}` });
    // The report shows the order that was loaded last: it has to be this one.
    const [outcome] = await Promise.all([
      dispatch(getTransactionDetail(invoice)),
      wait(LEAST_WAIT),
    ]);
    if (outcome.ok) return () => nav.navigate('bast');
    if (outcome.end === 'outdated') return undefined;
    return () => showSnackbar({ text: outcome.message, duration: 'long', isError: true });
  }

  return { shown, show };
}
