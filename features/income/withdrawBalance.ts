import { nanoid } from '@reduxjs/toolkit';
import { dataOf, lookFor, makeSure } from '../../core/state/makeSure';
import { oneAtATime } from '../../core/state/oneAtATime';
import { ask } from '../../core/state/send';
import { rupiah } from '../../foundation/money';
import { DISBURSEMENT } from '../../services/disbursement';
import { DisbursementUseCase } from '../disbursement/actions';

const loadWithdrawals = () =>
  lookFor(
    ask(() => DISBURSEMENT.getIncomeBalanceHistory('?type=Withdraw')),
    (page) => page?.sellerIncome ?? [],
  );

/**
 * Sends the whole balance to the bank, and gives the withdrawal. After a lost answer the history shows
 * whether it has gone. `amount` is the balance as it was loaded last.
 */
export const withdrawBalance = (amount: number, access_token: string, isAwaited: () => boolean) =>
  oneAtATime('withdraw', true, () =>
    makeSure({
      // Never taken for an earlier one, whose money the bank may have sent back: what has gone since is
      // missing in the balance.
      about: `withdraw ${nanoid()}`,
      name: `Penarikan ${rupiah(amount)}`,
      done: 'diproses',
      where: 'Periksa riwayat saldo pendapatan',
      isAwaited,
      before: async () => {
        const before = await dataOf(loadWithdrawals());
        return before?.map(({ disbursement_id }) => disbursement_id);
      },
      sendOnce: () => DisbursementUseCase.postWithdrawBalance({ params: { access_token } }),
      find: (before) =>
        lookFor(loadWithdrawals(), (now) =>
          now?.find(({ disbursement_id }) => !before.includes(disbursement_id)),
        ),
    }),
  );
