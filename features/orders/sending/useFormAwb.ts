import { useEffect, useRef, useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { isServerSilent } from '../../../foundation/errors';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { wait } from '../../../foundation/wait';
import { putChangeAwb, putSendOrder, reset, resetTrasactionAction } from '../actions';
import { tell } from '../tell';

/** Sends an order with the own courier's waybill number, or with `action` "edit" changes it. */
export function useFormAwb({ detail = {}, action, callback }: RouteParams['formAwb'] = {}) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.transaction.action.isLoading);
  const isChange = action === 'edit';
  const { invoice_number = '', shipment } = detail;
  const { form, bind, validate } = useForm({
    resi: {
      ...initialForm,
      value: (isChange && shipment?.shipping_awb) || '',
      keepsBlanks: true,
    },
  });
  const [isConfirming, setConfirming] = useState(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function send(shipping_awb: string) {
    const body = { shipping_awb, seller_delivery_type: '', transportation_type: '' } as const;
    const outcome = await dispatch(putSendOrder(invoice_number, body, nav.goBack));
    if (outcome.ok) tell(outcome.reply.meta?.message ?? '', 'AWB berhasil ditambahkan.');
    return outcome;
  }

  async function change(shipping_awb: string) {
    analyticsLog('ubah_awb_konfirmasi');
    const outcome = await dispatch(putChangeAwb({ shipping_awb }, invoice_number));
    if (!outcome.ok) return outcome;
    await wait(500);
    const { message = '' } = outcome.reply.meta ?? {};
    if (isOpen.current && message.toLowerCase() === 'success') {
      // The order's screen loads it anew, and mustn't show the old number until then.
      dispatch(reset());
      nav.goBack();
    }
    tell(message, 'AWB telah diubah.');
    return outcome;
  }

  async function submit() {
    if (!validate()) return;
    setConfirming(false);
    const outcome: Outcome = await (isChange ? change : send)(form.resi.value);
    if (outcome.isOutdated) return;
    dispatch(resetTrasactionAction());
    if (!outcome.ok) tell(outcome.message || 'Something went wrong.');
    // Without an answer it may have been done all the same.
    if (outcome.ok || isServerSilent(outcome.cause)) callback?.();
  }

  return {
    detail,
    isChange,
    isLoading,
    resi: form.resi,
    bind,
    isConfirming,
    ask: () => setConfirming(true),
    cancel() {
      setConfirming(false);
      if (isChange) analyticsLog('ubah_awb_batal');
    },
    submit: () => void submit(),
  };
}
