import { useEffect, useState } from 'react';
import { showToastAlert } from '../../components/notices/ToastAlert';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { oneAtATime } from '../../core/state/oneAtATime';
import { ask } from '../../core/state/send';
import { lacksPlainSuccess } from '../../core/state/verdict';
import { SETTINGS } from '../../services/settings';
import type { PaymentDueDate } from '../../services/types/settings';
import { getPaymentDueDate } from './actions';

type Duration = PaymentDueDate['duration'];

/** The credit terms, and which of them are being switched. */
export function usePaymentPeriod() {
  const dispatch = useAppDispatch();
  const terms = useAppSelector(({ paymentDueDate }) => paymentDueDate);
  const [busy, setBusy] = useState<readonly Duration[]>([]);
  const getData = () => dispatch(getPaymentDueDate());
  useEffect(() => void dispatch(getPaymentDueDate()), [dispatch]);

  async function change(duration: Duration, is_active: boolean) {
    setBusy((others) => [...others, duration]);
    const { ok, isOutdated } = await ask(
      () => SETTINGS.setPaymentDueDate({ duration, is_active }),
      lacksPlainSuccess,
    );
    if (!isOutdated) showToastAlert({ success: ok, message: resultText(ok, is_active) });
    // Also after a failure: a lost answer leaves open what became of it.
    await getData();
    setBusy((others) => others.filter((other) => other !== duration));
  }

  return {
    terms,
    busy,
    getData: () => void getData(),
    onPressSwitch: (duration: Duration, isActive: boolean) =>
      void oneAtATime('setPaymentDueDate', duration, () => change(duration, isActive)),
  };
}

function resultText(isDone: boolean, isActive: boolean) {
  const change = isActive ? 'diaktifkan' : 'dinon-aktifkan';
  return isDone ? `Berhasil ${change}.` : `Gagal ${change}, silahkan coba beberapa saat lagi.`;
}

/** "14 Hari", "45 Hari / 1 bulan". */
export function setDuration(duration: Duration): string {
  if (!duration) return '-';
  const days = Number.parseInt(String(duration), 10);
  return days > 30 ? `${duration} Hari / ${Math.floor(days / 30)} bulan` : `${duration} Hari`;
}
