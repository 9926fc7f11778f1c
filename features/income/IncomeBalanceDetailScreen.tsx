/*
 * Joins the parts of the income page around one hook: the history list fills the page, the balance
 * and promotions ride along as its header, and the sheets lie over it. Presses in any of them go
 * back to the hook's handlers or on to another screen.
 */
import { Header } from '../../components/headers/Header';
import { Page } from '../../components/page/Page';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { IconWalletTime } from '../../foundation/icons';
import { IncomeHeader } from './IncomeHeader';
import { IncomeSheets } from './IncomeSheets';
import { BalanceHistory } from './history/BalanceHistory';
import { useIncomeBalanceDetail } from './useIncomeBalanceDetail';

/** The money that orders have brought, and its withdrawal. */
export function IncomeBalanceDetail({ route }: ScreenProps<'income-balance-detail'>) {
  const nav = useNav();
  // The header and the sheets both receive this same result, so a sheet opened from the header is
  // the one IncomeSheets shows. Page doesn't scroll because the list does so itself.
  const income = useIncomeBalanceDetail(route.params);
  const { history, withdrawal } = income;
  return (
    <Page
      scrolls={false}
      header={
        <Header
          title="Detail Saldo Pendapatan"
          buttonIcon={<IconWalletTime />}
          iconLabel="Pencairan Dana"
          onPressIcon={() => nav.navigate('fund-disbursement')}
        />
      }
    >
      <BalanceHistory
        {...history.list}
        header={<IncomeHeader {...income} />}
        isFiltered={history.isFiltered}
        activeIndex={history.indexDetail}
        onPressWithdraw={history.onPressShowDetail}
        onPressCallCs={withdrawal.contact.onPressCallCsRefund}
        onPressNavigateDetail={(invoice) =>
          nav.navigate('detailTransaction', { transaction_id: invoice })
        }
      />
      <IncomeSheets {...income} />
    </Page>
  );
}
