/*
 * Lists a `CardLoanApply` for each lender that takes the order. For an invoice the lenders come
 * from the general list, loaded on arrival and matched with the order's vendors; for PO financing
 * they come from the order's own terms. When there are none, `WithoutLenders` takes over.
 */
import { Text } from 'react-native';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useAppSelector } from '../../../core/state/appState';
import { useOwnLoad, type OwnLoad } from '../../../core/state/useOwnLoad';
import { setFinancersData } from '../../../foundation/financers';
import { makeStyles } from '../../../foundation/theme';
import type { AvailableLoan, FinancingKind } from '../../../services/types/loan';
import { WithoutLenders } from '../parts/WithoutLenders';
import { selectLenders, selectPoDetail } from '../selectors';
import { getListFinanceLoanApply } from '../store/loanApply/actions';
import { CardLoanApply } from './CardLoanApply';

type InfoListApplyLoanProps = {
  order: AvailableLoan;
  pageType: FinancingKind;
  /** Of the order's PO financing, which names its own lenders. */
  terms: OwnLoad;
};

/** The lenders that take the order. */
export function InfoListApplyLoan({ order, pageType, terms }: InfoListApplyLoanProps) {
  const styles = useStyles();
  const all = useAppSelector(selectLenders);
  // Selected by order, so that terms loaded for another order aren't shown here.
  const { status, vendors } = useAppSelector((state) => selectPoDetail(state, order));
  const list = useOwnLoad(getListFinanceLoanApply);
  useOnArrival(list.load);

  const isPo = pageType === 'po_financing';
  // What showed before stays when a load fails.
  const lenders = isPo ? vendors : setFinancersData(all, order.vendors);
  // A missing list and an empty one both lead to `WithoutLenders`. It gets the load that the
  // lenders come from, `terms` or `list`, so that its waiting, error and retry concern the right
  // request. The index serves as key only for a lender without a slug.
  return (
    <>
      <Text style={styles.title}>Daftar Penyedia Pinjaman</Text>
      {!lenders?.length && <WithoutLenders {...(isPo ? terms : list)} />}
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

const useStyles = makeStyles((_, text) => ({ title: text.bold16 }));
