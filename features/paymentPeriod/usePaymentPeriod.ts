/*
 * Loads the credit terms on arrival and switches them one at a time or side by side. A switch
 * sends the change, tells the result, loads the terms again and only then drops the term from
 * busy. The terms are not edited here: what the screen shows comes from the store, also after a
 * failure.
 */
import { useState } from 'react';
import { showToastAlert } from '../../components/notices/ToastAlert';
import { useStaleNotice } from '../../components/notices/useStaleNotice';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { lookFor } from '../../core/state/makeSure';
import { reasonOr } from '../../core/state/outcome';
import { lacksPlainSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { useChange } from '../../core/state/useChange';
import { SETTINGS } from '../../services/settings';
import type { PaymentDueDate } from '../../services/types/settings';
import { getPaymentDueDate } from './actions';

type Duration = PaymentDueDate['duration'];

/** The credit terms, and which of them are being switched. */
export function usePaymentPeriod() {
  const dispatch = useAppDispatch();
  const terms = useAppSelector(({ paymentDueDate }) => paymentDueDate);
  // Holds a duration twice if its term is pressed twice. Each end takes out one entry, so [90, 90]
  // becomes [90] and the term stays busy until the other call ends too.
  const [busy, setBusy] = useState<readonly Duration[]>([]);
  const { change } = useChange();
  const getData = () => dispatch(getPaymentDueDate());
  useOnArrival(() => void getData());
  // The notice is for a failed load while older terms are still on screen; with an empty list it
  // gets undefined.
  useStaleNotice(terms.isError && terms.data.length > 0 ? terms.message : undefined);

  async function switchTerm(duration: Duration, is_active: boolean) {
    setBusy((others) => [...others, duration]);
    const outcome = await change({
      about: `payment term ${duration}`,
      name: `Masa pembayaran ${setDuration(duration)}`,
      where: 'Periksa halaman "Masa Pembayaran Tempo"',
      send: () => ask(() => SETTINGS.setPaymentDueDate({ duration, is_active }), lacksPlainSuccess),
      isDone: () =>
        lookFor(ask(SETTINGS.getPaymentDueDate, lacksPlainSuccess), (now) => {
          // Finds out from a fresh list whether the change was made. A missing is_active counts as
          // off, and a term that is not in the list gives undefined rather than false.
          const term = now?.payment_due_date?.find((one) => one.duration === duration);
          return term && Boolean(term.is_active) === is_active;
        }),
    });
    // An outdated outcome brings neither a toast nor a reload. With isAway only the toast is left
    // out, and the terms still load.
    if (outcome.end !== 'outdated' && !outcome.isAway) {
      const text = resultText(outcome.ok, is_active);
      showToastAlert({ success: outcome.ok, message: outcome.ok ? text : reasonOr(outcome, text) });
    }
    if (outcome.end !== 'outdated') await getData();
    // A second press has ended at once, while the first still runs.
    setBusy((others) => others.filter((_, at) => at !== others.indexOf(duration)));
  }

  return {
    terms,
    busy,
    getData: () => void getData(),
    onPressSwitch: (duration: Duration, isActive: boolean) => void switchTerm(duration, isActive),
  };
}

function resultText(isDone: boolean, isActive: boolean) {
  const change = isActive ? 'diaktifkan' : 'dinon-aktifkan';
  return isDone ? `Berhasil ${change}.` : `Gagal ${change}, silahkan coba beberapa saat lagi.`;
}

/** "14 Hari", "45 Hari / 1 bulan". */
export function setDuration(duration: Duration): string {
  if (!duration) return '-';
  // The value may be text such as "45", so it is parsed for the comparison and the months, while
  // the text shows it as it came. 45 / 30 is 1.5, which gives 1 month; 30 is not above 30 and gets
  // no months.
  const days = Number.parseInt(String(duration), 10);
  return days > 30 ? `${duration} Hari / ${Math.floor(days / 30)} bulan` : `${duration} Hari`;
}
