/*
 * Draws the bank account sheet from the flow's stored state and hands the seller's actions to the
 * `sheets` handlers. The search text narrows the host's banks, and the checked account fills the
 * summary card. One sheet serves two phases, first the account and then the password, so the
 * flow's `sheet` decides both whether it shows and what its confirm button does.
 */
import { useViewStore } from '../../core/state/viewStore';
import { NETWORK_ERROR } from '../../foundation/errors';
import { IconWarning, IconWifiOff } from '../../foundation/icons';
import type { PayoutChannel } from '../../services/types/bank';
import { Spinner } from '../base/Spinner';
import { LoadFailure } from '../list/LoadFailure';
import { TopSnackbar } from '../notices/TopSnackbar';
import { ModalAddBankAccount } from './ModalAddBankAccount';
import type { SheetState } from './sheetSteps';
import type { AuthorisationHost, SheetsProps } from './types';

/** The shortest number that "Cek" takes. */
const SHORTEST = 5;

/**
 * Matches anywhere in the name, whatever the case: "ank" finds "BANK". An empty search keeps all
 * banks; one without a name counts as '' and drops out once anything is typed.
 */
function banksFor({ searchBankChannel }: SheetState, banks: readonly PayoutChannel[]) {
  const text = searchBankChannel.toLowerCase();
  return banks.filter(({ channel_name = '' }) => channel_name.toLowerCase().includes(text));
}

/** In place of the banks that aren't there yet; nothing when none is called as the seller types. */
function withoutBanks({ banks, loadBanks }: AuthorisationHost) {
  // Comes before the loading check, so banks that are already there stay during another load.
  if (banks.xenditBankList.length > 0) return undefined;
  if (banks.xenditBankListLoading) return <Spinner style={{ padding: 16 }} />;
  const { xenditBankListMessage: message } = banks;
  // `false` without a message, so the retry is offered only after a failure that has one.
  return Boolean(message) && <LoadFailure isSmall message={message} onRetry={loadBanks} />;
}

/** The bank sheet with what the seller has entered. */
export function AccountSheet({ flow: { sheet, core, host } }: SheetsProps) {
  const { sheets, steps } = core;
  const state = useViewStore(steps.state);
  const { checked, checkAccountNumber, snackbarMessage } = state;
  const isPhaseTwo = sheet === 'password';
  // One to four characters are too few. An empty number is too short as well, unless the host's
  // `checksEmptyNumber` is on: then the button works at length 0, is off from 1 to 4, and works
  // again from 5.
  const isTooShort =
    checkAccountNumber.length < SHORTEST &&
    (Boolean(checkAccountNumber) || !host.rules.checksEmptyNumber);
  // Props written after the two spreads win over entries of the same name in the state or the
  // handlers, so keep the spreads first.
  return (
    <ModalAddBankAccount
      {...state}
      {...sheets}
      isVisible={sheet === 'account' || isPhaseTwo}
      isPhaseTwo={isPhaseTwo}
      onPressClose={sheets.onCloseBottomSheet}
      uiWording={state}
      showSnackbar={Boolean(snackbarMessage)}
      customBackdrop={
        <TopSnackbar
          translation={-50}
          icon={
            state.errorCode === NETWORK_ERROR.NO_CONNECTION.code ? <IconWifiOff /> : <IconWarning />
          }
          message={snackbarMessage}
        />
      }
      data={banksFor(state, host.banks.xenditBankList)}
      noData={withoutBanks(host)}
      selectedValue={state.bank.channel_name}
      isDropdownVisible={state.dropdownVisible}
      bankChannelText={state.searchBankChannel}
      onChangeTextBankChannel={sheets.onSearchBankChannel}
      onPressSelectItem={sheets.onPressListBank}
      checkAccountNumberValue={checkAccountNumber}
      checkButtonDisabled={isTooShort}
      onPressClear={sheets.onPressClearIcon}
      checkAccountNumberStatus={Boolean(checked)}
      cardData={[
        { label: 'Bank', value: state.bank.channel_name },
        { label: 'Nomor Rekening', value: checked?.bank_account_number },
        { label: host.rules.holderLabel, value: checked?.account_holder_name },
      ]}
      passwordValue={state.password}
      onPressConfirm={isPhaseTwo ? sheets.onPressConfirmAndRefund : sheets.onPressSaveAccount}
      onPressBack={sheets.onPressBackButton}
    />
  );
}
