/*
 * Drives a one-field form that sends an order under a waybill number or, when the route's `action`
 * is "edit", replaces the number it has. Both ways meet in `submit`: it validates, makes one
 * `change` call, clears the request state, tells the caller, and then leaves the form and shows a
 * message. The steps after the call depend on that order, because an outdated outcome stops all of
 * them and a seller who has gone elsewhere stops just the last ones.
 */
import { useState } from 'react';
import type { DoneCheck } from '../../../components/orders/changeOrder';
import { useOrderChange } from '../../../components/orders/useOrderChange';
import { useEntries } from '../../../core/navigation/entries';
import { screenCheck, useNav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppDispatch } from '../../../core/state/appState';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { wait } from '../../../foundation/wait';
import { putChangeAwb, putSendOrder, reset, resetTrasactionAction } from '../actions';
import { showMessage } from '../showMessage';
import { SENDING } from './sendOrder';

/** A number copied from a paper has blanks, which couriers don't know; words keep theirs. */
const waybillOf = (text: string) => (/\d/.test(text) ? text.replaceAll(/\s/g, '') : text);

/** Sends an order with the own courier's waybill number, or with `action` "edit" changes it. */
export function useFormAwb({ detail = {}, action, callback }: RouteParams['formAwb'] = {}) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { state, change } = useOrderChange();
  const isChange = action === 'edit';
  const { invoice_number = '', shipment } = detail;
  const { form, bind, validate, isChanged } = useForm({
    resi: {
      ...initialForm,
      value: (isChange && shipment?.shipping_awb) || '',
    },
  });
  useEntries(isChanged);
  const [isConfirming, setConfirming] = useState(false);

  async function submit() {
    if (!validate()) return;
    setConfirming(false);
    const shipping_awb = waybillOf(form.resi.value);
    if (isChange) analyticsLog('ubah_awb_konfirmasi');
    const body = { shipping_awb, seller_delivery_type: '', transportation_type: '' } as const;
    // Compares with the number as sent, blanks removed: "JP 12 34" goes out as "JP1234" and must
    // come back as that. An order without a shipment counts as not done.
    const hasNumber: DoneCheck = ({ shipment: now }) => now?.shipping_awb === shipping_awb;
    const changeNumber = () => dispatch(putChangeAwb({ shipping_awb }, invoice_number));
    const outcome = await change(
      isChange
        ? {
            order: detail,
            about: 'waybill',
            part: 'AWB',
            done: 'diubah',
            send: changeNumber,
            isDone: hasNumber,
          }
        : {
            ...SENDING,
            order: detail,
            entered: shipping_awb,
            sendOnce: () => dispatch(putSendOrder(invoice_number, body)),
            // With another number another phone has sent it.
            isDone: hasNumber,
            correct: changeNumber,
          },
    );
    if (outcome.end === 'outdated') return;
    dispatch(resetTrasactionAction());
    // Comes before the `isAway` check, so the caller hears of a success even when the seller has
    // left the form.
    if (outcome.ok) callback?.();
    if (outcome.isAway) return;
    if (!outcome.ok) return showMessage(outcome.message);
    // A reply without a message is read as "Success", which `showMessage` swaps for the words
    // given below and which lets an edit close the form.
    const { message = 'Success' } = outcome.reply.meta ?? {};
    await leave(message);
    showMessage(message, isChange ? 'AWB telah diubah.' : 'AWB berhasil ditambahkan.');
  }

  /** A change that comes with a message of its own leaves the form open. */
  async function leave(message: string) {
    if (!isChange) return nav.goBack();
    // Taken before the wait and asked after it: the seller may go back by himself in that half
    // second, and a second `goBack` would then close another screen.
    const isShown = screenCheck();
    await wait(500);
    if (message.toLowerCase() !== 'success' || !isShown()) return;
    // The order's screen loads it again, and mustn't show the old number until then.
    dispatch(reset());
    nav.goBack();
  }

  return {
    detail,
    isChange,
    isLoading: state.isLoading,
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
