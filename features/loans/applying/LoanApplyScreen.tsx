import { Fragment } from 'react';
import { EmptyList } from '../../../components/list/EmptyList';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { BadgeLoan } from '../../../components/loans/BadgeLoan';
import { Page } from '../../../components/page/Page';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { asText } from '../../../foundation/text';
import { InfoApplyLoan } from './InfoApplyLoan';
import { InfoListApplyLoan } from './InfoListApplyLoan';
import { InfoListHistoryLoan } from './InfoListHistoryLoan';
import { WrapperLoanApply } from './WrapperLoanApply';
import { useOrderOfLoan } from './useOrderOfLoan';

/** The lenders that one order may go to. */
export function LoanApply({ route }: ScreenProps<'loanApply'>) {
  const { pageType = 'invoice_financing', detail } = route.params ?? {};
  const { order, state, reload } = useOrderOfLoan(detail);
  return (
    <Page title="Ajukan Pinjaman" white>
      <WrapperLoanApply>
        <WrapperLoadList state={state} onErrorPress={reload}>
          {order.invoice_number ? (
            // What one order's lenders have shown, asked and answered never goes over to the next.
            <Fragment key={order.invoice_number}>
              {Boolean(order.submitted_note) && (
                <BadgeLoan financerName={asText(order.submitted_loan_to).toUpperCase()} />
              )}
              <InfoApplyLoan order={order} pageType={pageType} />
              <InfoListApplyLoan order={order} pageType={pageType} />
              {pageType === 'po_financing' && <InfoListHistoryLoan order={order} />}
            </Fragment>
          ) : (
            <EmptyList
              title="Pesanan tidak ditemukan"
              description="Pilih pesanan yang ingin diajukan di Pinjaman Tersedia."
            />
          )}
        </WrapperLoadList>
      </WrapperLoanApply>
    </Page>
  );
}
