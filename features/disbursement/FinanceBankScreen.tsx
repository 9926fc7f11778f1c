/*
 * Shows the seller's payout account, or an offer to add one, and hosts the sheets that authorise a
 * change. `useFinanceBank` owns the state and the handlers; the components here pick what to show
 * from it. The account body and the sheets are siblings, so the page stays mounted beneath while
 * `flow` moves from sheet to sheet up to 'success'.
 */
import { Illustration } from '../../components/base/Illustration';
import { Spinner } from '../../components/base/Spinner';
import { EmptyList } from '../../components/list/EmptyList';
import { LoadFailure } from '../../components/list/LoadFailure';
import { useStaleNotice } from '../../components/notices/useStaleNotice';
import { Page } from '../../components/page/Page';
import { AuthorisationSheets } from '../../components/payout/AuthorisationSheets';
import { BottomSheetAddBankAccount } from '../../components/payout/BottomSheetAddBankAccount';
import { CardBankAccount } from '../../components/payout/CardBankAccount';
import { warningOf } from '../../components/payout/destination';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { centred } from '../../foundation/theme';
import { UI_WORDING as texts } from './actions';
import { useFinanceBank } from './useFinanceBank';

/** The account that income is paid to. */
export function FinanceBank() {
  const bank = useFinanceBank();
  const { flow, isChange, account } = bank;
  // Judged by the number and not by the record, since a loaded record can lack one and then counts
  // as no account.
  const hasAccount = Boolean(account?.account_number);
  // Hands the failure over only when there is an account to keep showing. Without one, `NoAccount`
  // puts the failure in the page itself, and a notice would say it twice.
  useStaleNotice(account && bank.failure);
  return (
    <Page title="Bank" white={!hasAccount}>
      {hasAccount ? <Account {...bank} /> : <NoAccount {...bank} />}
      <AuthorisationSheets flow={flow} />
      <BottomSheetAddBankAccount
        visible={flow.sheet === 'success'}
        illustration={<Illustration source={IMAGE_OSS.TransactionSuccess} height={180} />}
        title={isChange ? texts.changeAccountSuccessfully : texts.addedAccountSuccessfully}
        description={
          isChange ? texts.changeAccountSuccessfullyDesc : texts.addedAccountSuccessfullyDesc
        }
        button="Mengerti"
        onPress={bank.onCloseBottomsheetSuccess}
        onCancel={bank.onCloseBottomsheetSuccess}
      />
    </Page>
  );
}

type BankProps = ReturnType<typeof useFinanceBank>;

/**
 * `FinanceBank` mounts this only when there is an account number, so the `{}` default merely lets
 * the fields be read without a check.
 */
function Account({ account = {}, onOpenChangeBottomsheet }: BankProps) {
  return (
    <CardBankAccount
      firstLabel="Bank"
      firstValue={account.bank_name}
      secondLabel="Nomor Rekening"
      secondValue={account.account_number}
      thirdLabel="Nama Pemilik Nomor Rekening"
      thirdValue={account.account_name}
      warning={warningOf(account)}
      button="Ubah Nomor Rekening"
      onPress={onOpenChangeBottomsheet}
    />
  );
}

/** There is none, or nobody knows yet. */
function NoAccount({ account, isLoading, failure, reload, ...bank }: BankProps) {
  // No record means that the answer isn't known, so the page must not claim that there is no
  // account: it shows the load running, or its failure with a retry.
  if (!account) {
    return isLoading ? (
      <Spinner size={40} style={MIDDLE} />
    ) : (
      <LoadFailure message={failure} onRetry={() => void reload()} style={MIDDLE} />
    );
  }
  // Reached only with a record that has no number, so here it is right to offer adding one.
  return (
    <EmptyList
      picture={{ uri: IMAGE_OSS.GeneralError }}
      title="Belum Ada Nomor Rekening"
      description="Tambahkan nomor rekening sekarang juga agar Anda dapat melakukan penarikan dana pendapatan."
      withAction
      titleButtonSubmit="Tambahkan Nomor Rekening"
      onPressButton={bank.onOpenBottomsheet}
      styleContainer={MIDDLE}
    />
  );
}

/**
 * Shared by the spinner, the failure and the empty state, so that each fills the page and sits at
 * the same place.
 */
const MIDDLE = { flexGrow: 1, ...centred } as const;
