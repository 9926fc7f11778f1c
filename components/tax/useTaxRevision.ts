import { useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { useOnLeave } from '../../core/navigation/useOnFocus';
import { answerTo } from '../../core/state/answerTo';
import { loadGuard } from '../../core/state/loadGuard';
import { getErrorMessage, readable } from '../../foundation/errors';
import { isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import type { Id } from '../../services/types/shared';
import type { TaxInvoiceData } from '../../services/types/tax';
import { showToastAlert } from '../notices/ToastAlert';
import { isSwitchedOff } from './answers';
import { correctionsOf, revisionOf, taxInvoiceForm } from './revisedFields';

export type RevisionProps = {
  /** As the marketplace has it. */
  taxInvoiceData: TaxInvoiceData;
  onRequestClose: () => void;
  /** The request, from the actions of the tax invoices. */
  EFakturRevision: {
    execute: (asked: {
      /** The `reference` of the tax invoice. */
      invoice_number: Id;
      params: TaxInvoiceData;
      onSuccess: (message: string) => void;
      onError: (message: string) => void;
    }) => Promise<unknown>;
  };
};

const STILL_RUNNING = 'Revisi sebelumnya masih diproses.';

/** The form, its summary, and then either the end or the reason why it wasn't taken. */
export function useTaxRevision(props: RevisionProps) {
  const { taxInvoiceData, onRequestClose, EFakturRevision } = props;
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
    const answer = await answerTo<TaxInvoiceData, [string]>(
      (asked) => EFakturRevision.execute({ ...asked, invoice_number: form.reference.value }),
      revisionOf(form),
    );
    const isHere = isAwaited();
    const message = answer?.ok ? answer.values[0] : readable(getErrorMessage(answer?.cause));
    // Who has closed the form meanwhile may be busy with another order: a toast tells enough.
    if (answer && (answer.ok || !isHere)) showToastAlert({ success: answer.ok, message });
    if (!isHere) return;
    if (answer?.ok) return onRequestClose();
    setSending(false);
    setError(answer ? message : STILL_RUNNING);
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
    back: isSummary && !error ? () => setSummary(false) : close,
    canSave,
    save() {
      if (isInactive) activate();
      else if (isSummary) void send();
      else setSummary(true);
    },
    isInactive,
  };
}
