/*
 * Drives the steps from a lender's card to a sent application. `start` opens the terms or, if they
 * are already agreed to, the tenor; `register` leads from the first to the second, and `apply` on
 * to success or to a refusal kept in state. These three share one lock and one busy flag. Closing
 * clears only the step, so the tenor and the ticks remain until `startOver` resets them or
 * `leaveTerms` drops the agreement's tick.
 */
import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import { oneAtATime } from '../../../core/state/oneAtATime';
import type { Failure } from '../../../core/state/outcome';
import { ask } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';
import { config } from '../../../platform/app/config';
import { FINANCES } from '../../../services/finances';
import type { AvailableLoan, Financer } from '../../../services/types/loan';
import { noteApplication } from '../applications';
import { poFinanceApplyLoanReset } from '../store/loanApply/actions';
import { AGREEMENT, applicationOf } from './poChanges';

type Step = 'terms' | 'tenor' | 'success';

function tell({ end, isAway, message }: Failure) {
  if (end !== 'outdated' && !isAway) showSnackbar({ text: message, isError: true });
}

/** The way through the sheets of one lender's card. What was entered outlives a closed sheet. */
export function usePoApplication(order: AvailableLoan, lender: Financer) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isSuccessApply = useAppSelector((state) => state.loanApply.isSuccessApply);
  const { change } = useChange();
  const [step, setStep] = useState<Step>();
  const [isActive, setActive] = useState(false);
  const [tenor, setTenor] = useState<number | string>(0);
  const [isConfirmTenor, setConfirmTenor] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const [isBusy, setBusy] = useState(false);
  const close = () => setStep(undefined);

  /** One thing at a time for an order, however fast one presses and whichever lender's card it is. */
  const run = (act: () => Promise<void>) => async () => {
    // The key is the invoice number without the lender, so the cards of one order hold each other
    // back, while `isBusy` belongs to the card that was pressed.
    const held = await oneAtATime('poApplication', order.invoice_number ?? true, async () => {
      setBusy(true);
      await act();
      setBusy(false);
    });
    if (held) tellFailure(held);
  };

  return {
    step,
    isActive,
    setActive,
    tenor,
    setTenor,
    isConfirmTenor,
    setConfirmTenor,
    refusal,
    isBusy,
    close,

    start: run(async () => {
      const outcome = await ask(() => FINANCES.getStatusRegister());
      // A reply without data counts as not agreed, which leads to the terms and not past them.
      if (outcome.ok) setStep(outcome.reply.data?.is_approved ? 'tenor' : 'terms');
      else tell(outcome);
    }),

    register: run(async () => {
      const outcome = await change(AGREEMENT);
      if (outcome.ok) setStep('tenor');
      else tell(outcome);
    }),
    // Leaving takes back `isActive`, while `openTerms` closes the sheet but keeps it for when the
    // seller comes back from reading.
    leaveTerms() {
      setActive(false);
      close();
    },
    openTerms() {
      close();
      nav.navigate('loan-webview', {
        uri: `${config('BASE_URL_BUYER')}/syarat-ketentuan-po-financing`,
        headerTitle: 'Syarat dan Ketentuan PO Financing',
      });
    },

    apply: run(async () => {
      const { invoice_number: inv_number = '' } = order;
      // The state may hold the tenor as a number or a text, but it is sent as text: 30 becomes
      // '30'.
      const body = { inv_number, financier_code: lender.slug, tenor: String(tenor) };
      const outcome = await change(applicationOf(body));
      // Also without an answer: the list knows by then.
      if (outcome.end !== 'refused') noteApplication();
      // A 422 stays in `refusal` and leaves the step as it is; other failures go to `tell`. A 422
      // with `isAway` set ends up there too, and `tell` then shows nothing.
      if (outcome.ok) setStep('success');
      else if (outcome.code === 422 && !outcome.isAway) setRefusal(outcome.message);
      else tell(outcome);
    }),
    startOver() {
      setTenor(0);
      setConfirmTenor(false);
      setRefusal(undefined);
      close();
    },
    // Hands over the opposite of the present flag because `useOrderOfLoan` reacts to a change of
    // it: a value that stayed the same after a second application would load nothing.
    finish() {
      // The screen loads the order again, with its application.
      dispatch(poFinanceApplyLoanReset(!isSuccessApply));
      close();
    },
  };
}
