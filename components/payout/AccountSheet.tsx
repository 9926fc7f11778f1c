import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useViewStore } from '../../core/state/viewStore';
import { animateSpring } from '../../foundation/countdowns';
import { IconWarning, IconWifiOff } from '../../foundation/icons';
import type { PayoutChannel } from '../../services/types/bank';
import { TopSnackbar } from '../notices/TopSnackbar';
import { ModalAddBankAccount } from './ModalAddBankAccount';
import type { SheetState } from './sheetSteps';
import type { SheetsProps } from './types';

/** The shortest number that "Cek" takes. */
const SHORTEST = 5;

function banksFor(
  { searchBankChannel, searchedText }: SheetState,
  banks: readonly PayoutChannel[],
) {
  if (!searchBankChannel) return banks;
  const text = searchedText.toLowerCase();
  return banks.filter(({ channel_name = '' }) => channel_name.toLowerCase().includes(text));
}

/** The bank sheet with what the seller has entered. */
export function AccountSheet({ flow: { sheet, core, host } }: SheetsProps) {
  const { sheets, steps } = core;
  const state = useViewStore(steps.state);
  const { checked, checkAccountNumber, snackbarMessage } = state;
  const isPhaseTwo = sheet === 'password';
  const isTooShort =
    checkAccountNumber.length < SHORTEST &&
    (Boolean(checkAccountNumber) || !host.rules.checksEmptyNumber);
  return (
    <ModalAddBankAccount
      {...state}
      {...sheets}
      isVisible={sheet === 'account' || isPhaseTwo}
      isPhaseTwo={isPhaseTwo}
      onPressClose={sheets.onCloseBottomSheet}
      uiWording={state}
      showSnackbar={Boolean(snackbarMessage)}
      customBackdrop={<Banner {...state} />}
      data={banksFor(state, host.banks)}
      selectedValue={state.bank.channel_name}
      isDropdownVisible={state.dropdownVisible}
      bankChannelText={state.searchBankChannel}
      onChangeTextBankChannel={sheets.onSearchBankChannel}
      onPressSelectItem={sheets.onPressListBank}
      checkAccountNumberValue={checkAccountNumber}
      checkButtonDisabled={Boolean(snackbarMessage) || isTooShort}
      showClearIcon={state.showClearIcon && !state.isStatusPending}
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

const IN_SIGHT = -50;
const OUT_OF_SIGHT = -1000;

function Banner({ snackbarMessage, isBannerShown, errorCode }: SheetState) {
  const [translation] = useState(() => new Animated.Value(IN_SIGHT));
  useEffect(() => {
    animateSpring(translation, isBannerShown ? IN_SIGHT : OUT_OF_SIGHT, 0);
  }, [translation, isBannerShown]);
  return (
    <TopSnackbar
      translation={translation}
      icon={errorCode === 502 ? <IconWifiOff /> : <IconWarning />}
      message={snackbarMessage}
    />
  );
}
