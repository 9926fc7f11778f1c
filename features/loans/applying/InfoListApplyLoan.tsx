import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { setFinancersData } from '../../../foundation/financers';
import { makeStyles } from '../../../foundation/theme';
import type { AvailableLoan, Financer, FinancingKind } from '../../../services/types/loan';
import { WithoutLenders } from '../parts/WithoutLenders';
import { selectLenders, selectPoDetail } from '../selectors';
import { getListFinanceLoanApply, getPoFinanceDetail } from '../store/loanApply/actions';
import { CardLoanApply } from './CardLoanApply';

type InfoListApplyLoanProps = { order: AvailableLoan; pageType: FinancingKind };

/** The requests behind the list end shortly one after the other. */
const SETTLED_MS = 500;

/** The lenders that take the order. */
export function InfoListApplyLoan({ order, pageType }: InfoListApplyLoanProps) {
  const styles = useStyles();
  const { lenders, load } = useOffers(order, pageType);
  const { status } = useAppSelector((state) => selectPoDetail(state, order));
  return (
    <>
      <Text style={styles.title}>Daftar Penyedia Pinjaman</Text>
      {!lenders?.length && <WithoutLenders isSettling={!lenders} onRetry={load} />}
      {lenders?.map((lender, index) => (
        <CardLoanApply
          key={lender.slug ?? index}
          data={{ ...lender, order }}
          status={status}
          pageType={pageType}
        />
      ))}
    </>
  );
}

/** What showed before stays when a load fails. */
function useOffers(order: AvailableLoan, pageType: FinancingKind) {
  const dispatch = useAppDispatch();
  const [lenders, setLenders] = useState<readonly Financer[]>();
  const isLoaded = useAppSelector(({ loanApply }) => loanApply.isSuccess);
  const all = useAppSelector(selectLenders);
  const { vendors } = useAppSelector((state) => selectPoDetail(state, order));

  const load = () => {
    void dispatch(getListFinanceLoanApply());
    if (pageType === 'po_financing' && order.invoice_number) {
      void dispatch(getPoFinanceDetail(order.invoice_number));
    }
  };
  useOnArrival(() => void dispatch(getListFinanceLoanApply()));
  useEffect(() => {
    if (!isLoaded) return;
    const offers = pageType === 'po_financing' ? vendors : setFinancersData(all, order.vendors);
    // Never cancelled: each change counts by itself, whatever comes after it.
    setTimeout(() => setLenders(offers ?? []), SETTLED_MS);
  }, [isLoaded, all, vendors, order, pageType]);
  return { lenders, load };
}

const useStyles = makeStyles((_, text) => ({ title: text.bold16 }));
