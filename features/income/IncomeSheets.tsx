/*
 * Declares the sheets and dialogs of the income page and ties each to a name in flow.sheet. As
 * that is a single value, opening one hides the others. The history part of the hook feeds the
 * filter and the calendar, the withdrawal part feeds the rest, and Results shows how an attempt
 * has ended.
 */
import { Illustration } from '../../components/base/Illustration';
import { ModalNotification } from '../../components/dialogs/ModalNotification';
import { AuthorisationSheets } from '../../components/payout/AuthorisationSheets';
import { BottomSheetVerification } from '../../components/payout/BottomSheetVerification';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { ImageGeneralSuccess } from '../../foundation/images';
import { contactWhatsapp } from '../../foundation/outsideLinks';
import { UI_WORDING as texts } from '../disbursement/actions';
import { BottomSheetDatePicker } from './filter/BottomSheetDatePicker';
import { BottomSheetFilter } from './filter/BottomSheetFilter';
import { BottomSheetEmptyState } from './sheets/BottomSheetEmptyState';
import { BottomSheetWarning } from './sheets/BottomSheetWarning';
import { CustomDesc } from './sheets/CustomDesc';
import { WithdrawBalance } from './sheets/WithdrawBalance';
import type { useIncomeBalanceDetail } from './useIncomeBalanceDetail';

/**
 * Taken from the hook's return value, so a handler renamed there fails to compile here.
 */
type IncomeProps = ReturnType<typeof useIncomeBalanceDetail>;

/** All that opens over the page, one at a time. */
export function IncomeSheets(props: IncomeProps) {
  const { incomeData, withdrawal, history, notice } = props;
  // Each name compared below must match one that the hook sets; a sheet whose name is never set
  // stays hidden. AuthorisationSheets gets the whole flow, since it decides by itself what to
  // show.
  const { flow } = withdrawal;
  // The calendar closes through the history's own handler, unlike the filter, which uses
  // flow.close directly. The hook thus decides what follows when the calendar goes away.
  return (
    <>
      <BottomSheetFilter
        isVisible={flow.sheet === 'filter'}
        data={history.filterData}
        date={history.finalDate}
        onPressFilter={history.onPressFilter}
        onPressShowCalendar={history.onPressOpenCalendar}
        onPressReset={history.onPressResetFilter}
        onPressDone={history.onPressShowResult}
        onClose={flow.close}
      />
      <BottomSheetDatePicker
        visible={flow.sheet === 'dates'}
        startDate={history.startDate}
        endDate={history.endDate}
        onDateChange={history.onDateFilterChange}
        onSubmitCalendar={history.onPressSubmitCalendar}
        onClose={history.onCloseCalendar}
      />
      <BottomSheetWarning visible={flow.sheet === 'notice'} {...notice} onClose={flow.close} />
      <WithdrawBalance
        isVisible={flow.sheet === 'withdraw'}
        title={texts.withdrawBalance}
        balance={incomeData}
        bankData={withdrawal.bank}
        bankLoading={withdrawal.isLoading}
        failure={withdrawal.failure}
        onRetry={withdrawal.onRetry}
        onPressChangeAccount={withdrawal.onPressChangeAccount}
        onPressPrimary={withdrawal.onPressWithdraw}
        onClose={flow.close}
      />
      <AuthorisationSheets flow={flow} />
      <Results {...withdrawal} />
    </>
  );
}

/** How a withdrawal or a change of the account has ended. */
function Results({ flow, result, contact, ...withdrawal }: IncomeProps['withdrawal']) {
  // Without a result the texts are undefined, which is harmless while these sheets are hidden. A
  // result with isWithdrawal true and an amount of 50000 shows the "WITHDRAW" text with 50000 and
  // a closing button; without the flag, the same sheet describes a changed account and offers to
  // go on with the withdrawal.
  const { isWithdrawal = false, title, message, amount, account } = result ?? {};
  // Two endings are kept apart: "failure" has one button with its own handler, while "refused"
  // also offers customer service. Both show the result's message.
  return (
    <>
      <BottomSheetEmptyState
        visible={flow.sheet === 'success'}
        illustration={ImageGeneralSuccess}
        title={title}
        description={
          <CustomDesc
            type={isWithdrawal ? 'WITHDRAW' : 'UPDATE'}
            balance={amount}
            bank={account?.bank_name}
            accountNumber={account?.account_number}
            owner={account?.account_name}
          />
        }
        button={isWithdrawal ? texts.close : 'Lanjutkan Penarikan'}
        onPress={withdrawal.onPressVerificationSuccess}
      />
      <BottomSheetEmptyState
        visible={flow.sheet === 'failure'}
        title={title}
        description={message}
        button={texts.close}
        onPress={withdrawal.onPressRefundFailed}
      />
      <ModalNotification
        isVisible={flow.sheet === 'refused'}
        headerOff
        illustration={<Illustration source={IMAGE_OSS.TransactionError} height={180} />}
        mainText={texts.withdrawFailed}
        subText={message}
        btnLeftTitle={texts.close}
        onLeftPress={flow.close}
        btnRightTitle={texts.callCs}
        onRightPress={contact.onPressCallCs}
      />
      <BottomSheetVerification
        visible={flow.sheet === 'contact'}
        title="Hubungi CS Melalui"
        removePassword
        onPressWhatsapp={contactWhatsapp}
        onPressEmail={contact.onPressCallEmail}
        emailLabel="Email"
        onClose={flow.close}
      />
    </>
  );
}
