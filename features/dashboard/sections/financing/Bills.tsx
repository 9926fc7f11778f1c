/*
 * Shows three cards of financing amounts from the summary in the store: all submitted
 * transactions, purchase order bills and invoice bills. One record feeds them all, so they load
 * and fail together. What a failure looks like depends on whether amounts are already held: with
 * them the cards stay and a notice carries the message, without them a failure block with a retry
 * appears above the cards.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardDashboardFinancing } from '../../../../components/dashboard/CardDashboardFinancing';
import { SectionLoads } from '../../../../components/guard/SectionGuard';
import { LoadFailure } from '../../../../components/list/LoadFailure';
import { useStaleNotice } from '../../../../components/notices/useStaleNotice';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { hasMembers } from '../../../../foundation/values';
import { selectPoAccess } from '../../../loans/selectors';
import { getSummaryFinancing } from '../../actions';
import { selectSummaryFinancing } from '../../selectors';
import { Heading } from './Heading';

export function Bills() {
  const dispatch = useAppDispatch();
  // Comes from the context around the page and may be missing; the retry then falls back to
  // requesting just this summary.
  const page = use(SectionLoads);
  const { isLoading, isError, message, data } = useAppSelector(selectSummaryFinancing);
  // Tells a first load from a reload, and steers the loading state, the notice and the failure
  // block below.
  const isKnown = hasMembers(data);
  // A reload over known amounts isn't passed on as loading, so they aren't replaced while it runs.
  // A failure is passed on in either case.
  const shared = { isLoading: isLoading && !isKnown, hasFailed: isError };
  // Undefined means there is nothing to tell: either the request didn't fail, or no amounts are
  // held and the failure block already shows the message.
  useStaleNotice(isKnown && isError ? message : undefined);
  // Until it is known whether the seller may finance purchase orders, the amounts show.
  const isAllowedPo = useAppSelector((state) => selectPoAccess(state).data?.allowed);
  return (
    <View style={styles.bills}>
      <Heading
        title="Informasi Tagihan"
        description="Berikut informasi meliputi tagihan dari pinjaman Anda yang harus dilunasi"
      />
      {isError && !isKnown && (
        <LoadFailure
          isSmall
          message={message}
          // What one request lacks the others of the page lack, too.
          onRetry={page?.reload ?? (() => void dispatch(getSummaryFinancing()))}
        />
      )}
      <CardDashboardFinancing
        isBlue
        {...shared}
        title="Total Transaksi Yang Telah Diajukan"
        subTitle="Dana Sedang Diproses"
        unpaid={data.total_finance}
        unpaidInDue={data.total_finance_in_progress}
        totalLoan="Total Dana Transaksi Anda yang sedang Diproses"
      />
      <CardDashboardFinancing
        {...shared}
        isAllowedPo={isAllowedPo}
        title="Tagihan PO Financing"
        subTitle="Tagihan Lewat Jatuh Tempo"
        unpaid={data.po_financing?.unpaid}
        unpaidInDue={data.po_financing?.unpaid_in_due}
        information="Tagihan PO Financing Anda yang harus segera dilunasi"
      />
      <CardDashboardFinancing
        {...shared}
        title="Tagihan Invoice Financing"
        subTitle="Tagihan Lewat Jatuh Tempo"
        unpaid={data.invoice_financing?.unpaid}
        unpaidInDue={data.invoice_financing?.unpaid_in_due}
        information="Tagihan Invoice Financing Anda yang harus segera dilunasi"
      />
    </View>
  );
}

const styles = StyleSheet.create({ bills: { gap: 12, paddingHorizontal: 16 } });
