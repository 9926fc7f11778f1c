import { useState } from 'react';
import { useRetryNotice } from '../../components/notices/useRetryNotice';
import type { RouteParams } from '../../core/navigation/params';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { getProfile } from '../../core/session/profile';
import { useAppDispatch } from '../../core/state/appState';
import { DisbursementUseCase, GetIncomeBalanceUseCase } from '../disbursement/actions';
import { useHistory } from './useHistory';
import { useLoaded } from './useLoaded';
import { useWithdrawal } from './useWithdrawal';

/** The income balance: what it is, where it came from, and its way to the bank. */
export function useIncomeBalanceDetail(params: RouteParams['income-balance-detail']) {
  const dispatch = useAppDispatch();
  const [isTooltipOpen, setTooltipOpen] = useState(params?.openTooltip ?? false);
  const [notice, setNotice] = useState({ title: '', description: '' });

  // The codes go to the number and the address that the seller has now.
  useOnArrival(() => void dispatch(getProfile()));
  const { value: income, ...balance } = useLoaded(GetIncomeBalanceUseCase.execute, (loaded) =>
    params?.backHandlerBalance?.(loaded?.balance ?? 0),
  );
  const info = useLoaded(DisbursementUseCase.getSellerIncomeInfo);
  const incomeData = income?.balance ?? GetIncomeBalanceUseCase.latest();

  const withdrawal = useWithdrawal({
    ...balance,
    amount: incomeData ?? 0,
    reload: async () => (await balance.reload())?.balance,
    reloadHistory: () => void history.list.reload(),
  });
  const { flow } = withdrawal;
  const history = useHistory(flow);
  const { data: rows, failure, onRetry } = history.list;
  const loads = [
    { failure: balance.failure, retry: balance.reload },
    { failure: info.failure, retry: info.reload },
  ];
  // In place of its rows the history says so itself, and its button loads the rest again, too.
  const hasNoHistory = !rows && failure !== undefined;
  useRetryNotice(loads, hasNoHistory || flow.sheet !== undefined);
  const retryAll = () => {
    onRetry();
    for (const load of loads) if (load.failure) void load.retry();
  };

  return {
    incomeData,
    info,
    withdrawal,
    history: hasNoHistory ? { ...history, list: { ...history.list, onRetry: retryAll } } : history,
    isTooltipOpen,
    onCloseTooltip: () => setTooltipOpen(false),
    notice,
    onPressWarningInfo(description: string, kind?: 'promo') {
      setNotice({ title: kind === 'promo' ? 'Promo' : 'Info Penting', description });
      flow.show('notice');
    },
  };
}
