import { lookFor, makeSure } from '../../core/state/makeSure';
import { rupiah } from '../../foundation/money';
import { DisbursementUseCase, GetIncomeBalanceUseCase } from '../disbursement/actions';

/** Sends the whole balance to the bank. After a lost answer a smaller one shows that it has gone. */
export const withdrawBalance = (amount: number, access_token: string, isAwaited: () => boolean) =>
  makeSure({
    // Another amount is another withdrawal: the request itself goes out once at a time.
    about: `withdraw ${amount}`,
    name: `Penarikan ${rupiah(amount)}`,
    done: 'diproses',
    where: 'Periksa riwayat saldo pendapatan',
    isAwaited,
    send: () => DisbursementUseCase.postWithdrawBalance({ params: { access_token } }),
    lookUp: () =>
      lookFor(GetIncomeBalanceUseCase.execute({}), (left) => Number(left?.balance) < amount),
  });
