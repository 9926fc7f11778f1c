import { useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { useOnLeave } from '../../core/navigation/useOnFocus';
import { useAppDispatch, type Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { hasFailed, type Outcome } from '../../core/state/outcome';
import { readable } from '../../foundation/errors';
import { isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import type { Id } from '../../services/types/shared';
import type { TaxInvoiceData } from '../../services/types/tax';
import { showToastAlert } from '../notices/ToastAlert';
import { isSwitchedOff } from './answers';
import { correctionsOf, revisionOf, taxInvoiceForm } from './revisedFields';

export type RevisionProps = {
  /** Of the order. */
  invoiceNumber: Id;
  /** As the marketplace has it. */
  taxInvoiceData: TaxInvoiceData;
  onRequestClose: () => void;
  /** It is revised: the order may have gone on. */
  onRefresh: () => void;
  /** From the actions of the tax invoices. */
  revise: (revision: TaxInvoiceData, invoice: Id) => Thunk<Promise<Outcome>>;
};

const REVISED = 'E-faktur behasil direvisi.';

/** The form, its summary, and then either the end or the reason why it wasn't taken. */
export function useTaxRevision(props: RevisionProps) {
  const { taxInvoiceData, onRequestClose } = props;
  const dispatch = useAppDispatch();
  const nav = useNav();
  const { form, bind } = useForm(taxInvoiceForm(taxInvoiceData));
  const [isSummary, setSummary] = useState(false);
  const [isSending, setSending] = useState(false);
  const [error, setError] = useState('');
  const [answers] = useState(loadGuard);
  const corrections = correctionsOf(form, taxInvoiceData);

  const close = () => {
    answers.end();
    onRequestClose();
  };
  useOnLeave(close);

  async function send() {
    const isAwaited = answers.beginMore();
    if (!isAwaited) return;
    setError('');
    setSending(true);
    const outcome = await dispatch(props.revise(revisionOf(form), props.invoiceNumber));
    const isHere = isAwaited();
    if (outcome.end === 'outdated') return setSending(false);
    if (outcome.ok) props.onRefresh();
    const message = outcome.ok ? REVISED : readable(outcome.message);
    // Who has closed the form meanwhile may be busy with another order: a toast is enough.
    const isError = !outcome.ok && hasFailed(outcome);
    const isToast = !(isHere && isError) && !outcome.isAway;
    if (isToast) showToastAlert({ success: outcome.ok, message });
    if (!isHere) return undefined;
    if (outcome.ok) return onRequestClose();
    setSending(false);
    return setError(isError ? message : '');
  }

  const isInactive = isSwitchedOff(error);
  const activate = () => {
    close();
    nav.navigate('tax-invoice');
  };
  const canSave = corrections.length > 0 && !isSubmitDisabled(form);

  return {
    bind,
    corrections,
    isSummary,
    isSending,
    error,
    close,
    /** To the form, where what was refused can be corrected. */
    back() {
      if (!isSummary) return close();
      setError('');
      setSummary(false);
    },
    canSave,
    save() {
      if (isInactive) activate();
      else if (isSummary) void send();
      else setSummary(true);
    },
    isInactive,
  };
}
