import { useState } from 'react';
import { shownScreen, useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { ask } from '../../../core/state/send';
import { lacksSuccess } from '../../../core/state/verdict';
import { showSnackbar } from '../../../foundation/notices';
import { config } from '../../../platform/config';
import { FINANCES } from '../../../services/finances';
import type { AvailableLoan, Financer } from '../../../services/types/loan';
import { poFinanceApplyLoan, poFinanceApplyLoanReset } from '../store/loanApply/actions';

type Step = 'terms' | 'tenor' | 'success';

const tell = (text: string) => showSnackbar({ text, isError: true });

/** The way through the sheets of one lender's card. What was entered outlives a closed sheet. */
export function usePoApplication(order: AvailableLoan, lender: Financer) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isSuccessApply = useAppSelector((state) => state.loanApply.isSuccessApply);
  const [step, setStep] = useState<Step>();
  const [isActive, setActive] = useState(false);
  const [tenor, setTenor] = useState<number | string>(0);
  const [isConfirmTenor, setConfirmTenor] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const [isBusy, setBusy] = useState(false);
  const close = () => setStep(undefined);

  /** One thing at a time for an order, however fast one presses and whichever lender's card it is. */
  const run = (act: () => Promise<void>) => () =>
    void oneAtATime('poApplication', order.invoice_number ?? true, async () => {
      setBusy(true);
      await act();
      setBusy(false);
    });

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
      if (outcome.ok) setStep(outcome.reply.data?.is_approved ? 'tenor' : 'terms');
      else if (!outcome.isOutdated) tell(outcome.message);
    }),

    register: run(async () => {
      const outcome = await ask(() => FINANCES.setStatusRegister({ status: true }), lacksSuccess);
      if (outcome.ok) setStep('tenor');
      else if (!outcome.isOutdated) tell(outcome.message);
    }),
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
      const screen = shownScreen()?.key;
      const body = { inv_number, financier_code: lender.slug, tenor: String(tenor) };
      await dispatch(
        poFinanceApplyLoan(body, ({ status, code, message }) => {
          if (status) setStep('success');
          // A seller who has left the screen meanwhile would not see the alert.
          else if (code === 422 && shownScreen()?.key === screen) setRefusal(message);
          else tell(message);
        }),
      );
    }),
    startOver() {
      setTenor(0);
      setConfirmTenor(false);
      setRefusal(undefined);
      close();
    },
    finish() {
      // The screen loads the order anew, with its application.
      dispatch(poFinanceApplyLoanReset(!isSuccessApply));
      close();
    },
  };
}
