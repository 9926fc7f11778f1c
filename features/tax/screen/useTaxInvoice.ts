import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useNav } from '../../../core/navigation/navigation';
import { useOnLeave, useOnNews } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, type AppState } from '../../../core/state/appState';
import { createTaxScreen } from './taxScreen';

/**
 * What the e-Faktur screen, each of its lists and the search do. Each has one of its own, loads the
 * certificate when it opens and ends the sorting when it closes. Who shows a part of the state reads
 * that part alone:
 *
 *     const { action, view } = useTaxInvoice();
 *     const isOpen = useViewStore(view, ({ modalAdd }) => modalAdd);
 */
export function useTaxInvoice() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<AppState>();
  const nav = useNav();
  const [screen] = useState(() => createTaxScreen({ dispatch, getState, nav }));
  useEffect(() => {
    screen.start();
    return screen.end;
  }, [screen]);
  useOnNews(() => void screen.action.getData());
  useOnLeave(screen.leave);
  return screen;
}

/** What the screen hands to its parts. */
export type TaxInvoice = Pick<ReturnType<typeof useTaxInvoice>, 'action' | 'view'>;
