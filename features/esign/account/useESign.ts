import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useOnFocus, useOnLeave } from '../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../core/reporting/analytics';
import { usePutProfileFlagging, useUserFlagging } from '../../../core/session/profile';
import { loadGuard } from '../../../core/state/loadGuard';
import type { Outcome } from '../../../core/state/outcome';
import { useLatest } from '../../../core/state/useLatest';
import { storeData, VAR_STORAGE } from '../../../foundation/deviceStorage';
import { showSnackbar } from '../../../foundation/notices';
import { noop } from '../../../foundation/values';
import { appState } from '../../../platform/app/appState';
import type { PrivyAccount } from '../../../services/types/esign';
import { useGetStatusPrivy, useGetUserPrivy } from '../requests';
import { presentationOf, type Presentation } from './content';

const REGISTERED = 'privy_registered';

const tell = (text: string) => showSnackbar({ text, duration: 'long', isError: true });

/** The seller's account at the signing provider, and the way on to the documents. */
export function useESign() {
  const nav = useNav();
  // The profile may come after the screen: a push message can open it first.
  const flags = useLatest(useUserFlagging());
  const { putProfileFlaggingService } = usePutProfileFlagging();
  const { getUserPrivyLoad } = useGetUserPrivy();
  const { getStatusPrivyLoad } = useGetStatusPrivy();
  const [isLoading, setLoading] = useState(false);
  const [presentation, setPresentation] = useState<Presentation>('unregister');
  const [account, setAccount] = useState<PrivyAccount>();
  const [hasFailed, setFailed] = useState(false);
  const [visible, setVisible] = useState(false);
  const [guard] = useState(loadGuard);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** One step follows the other: there is never more than one to wait for. */
  const later = (ms: number, run: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, ms);
  };

  function moveToListDocPrivy(dataPrivyId: PrivyAccount) {
    setLoading(true);
    putProfileFlaggingService({ flagging: REGISTERED }).catch(noop);
    later(2000, () => nav.replace('esign-list', { dataPrivyId }));
  }

  function checkStatusPrivy(found: PrivyAccount) {
    const next = presentationOf(found.status);
    setAccount(found);
    if (!next) tell('Internal server error');
    if (next !== 'registered') return setPresentation(next ?? 'unregister');
    void storeData(VAR_STORAGE.ESIGN, JSON.stringify({ status: true, data: found }));
    if (flags().checkFlag(REGISTERED)) {
      setPresentation('unregister');
      return moveToListDocPrivy(found);
    }
    setPresentation('registered');
    later(1000, () => setVisible(true));
  }

  async function load(ask: () => Promise<Outcome<PrivyAccount>>) {
    const isCurrent = guard.begin();
    setLoading(true);
    const outcome = await ask();
    if (!isCurrent()) return;
    setLoading(false);
    setFailed(!outcome.ok);
    if (outcome.ok) checkStatusPrivy(outcome.reply.data ?? {});
    else if (outcome.end !== 'outdated') tell(outcome.message);
  }

  /** The seller may come back more than once before he is done there. */
  const isAtProvider = useRef(false);
  const onReturn = useEffectEvent(() => {
    // Only asked for does the marketplace learn what the provider knows by now.
    if (isAtProvider.current) void load(getStatusPrivyLoad);
  });
  useEffect(() => appState.onChange((activity) => activity === 'active' && onReturn()), []);

  // Also after a push message has covered the screen: leaving has stopped what was to come.
  useOnFocus(() => void load(getUserPrivyLoad));
  useOnLeave(() => {
    guard.end();
    clearTimeout(timer.current);
    isAtProvider.current = false;
    setLoading(false);
    setVisible(false);
  });

  const isUnknown = hasFailed && !account;
  function onPress() {
    if (isUnknown) return void load(getUserPrivyLoad);
    if (presentation === 'waiting_verification') return void load(getStatusPrivyLoad);
    if (presentation === 'rejected') analyticsLog('m_click_btn_ajukan_ulang_p');
    if (presentation === 'unregister') analyticsLog('m_click_btn_aktifkan_sekarang_p');
    setVisible(true);
  }

  return {
    isLoading,
    presentation,
    isUnknown,
    /** For the seller's return from the provider's page. */
    waitForReturn() {
      isAtProvider.current = true;
      setVisible(false);
    },
    /** Why the provider has rejected the account. */
    reason: account?.message,
    visible,
    setVisible,
    onPress,
    start() {
      setVisible(false);
      setLoading(true);
      later(500, () => moveToListDocPrivy(account ?? {}));
    },
  };
}
