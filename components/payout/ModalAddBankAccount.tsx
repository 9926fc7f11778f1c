/*
 * Draws the bank sheet in one of two phases, chosen by `isPhaseTwo`: bank, number and holder
 * first, the password second. Nothing is stored here; values come in as props and taps go out
 * through handlers, so the parent decides when the phase changes. The props are spread whole into
 * the smaller components, which pick what they need. The outcome of the account check, passed in
 * by the parent, decides which fields appear and when the main button of the first phase can be
 * pressed.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { IconCloseX } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import type { PayoutChannel } from '../../services/types/bank';
import { Press } from '../base/Press';
import { Spinner } from '../base/Spinner';
import { ButtonHorizontal } from '../buttons/ButtonHorizontal';
import { Sheet } from '../sheets/Sheet';
import { TextFieldDropdown } from './TextFieldDropdown';
import { TextFieldSearch } from './TextFieldSearch';

type BankProps = {
  /** The banks offered. */
  data?: readonly PayoutChannel[];
  /** In place of banks that couldn't be loaded. */
  noData?: ReactNode;
  selectedValue?: string;
  isDropdownVisible?: boolean;
  onOpenDropdown?: () => void;
  onCloseDropdown?: () => void;
  bankChannelText?: string;
  onChangeTextBankChannel?: (text: string) => void;
  onPressSelectItem?: (channel: PayoutChannel) => void;
  /**
   * Marks the bank field as wrong; no text goes with it.
   */
  isBankEmpty?: boolean;
};

type NumberProps = {
  checkAccountNumberValue?: string;
  onSearchAccountNumber?: (text: string) => void;
  checkAccountNumberMessage?: string;
  checkAccountNumberLoading?: boolean;
  checkButtonDisabled?: boolean;
  /** The gateway still checks the account: the seller may ask again. */
  isStatusPending?: boolean;
  /** The clear cross takes the place of "Cek". */
  showClearIcon?: boolean;
  onPressCheckButton?: () => void;
  onPressClear?: () => void;
};

type HolderProps = {
  /** The account was found: `cardData` shows it. */
  checkAccountNumberStatus?: boolean;
  /**
   * `label` is the React key of its row, so two entries mustn't share one.
   */
  cardData?: readonly { label: string; value?: string }[];
  /** The holder's name is typed by hand. */
  showAccountHolder?: boolean;
  accountNameHolderInput?: string;
  onChangeTextAccountHolderName?: (text: string) => void;
};

/**
 * Read in the second phase only.
 */
type PasswordProps = {
  passwordValue?: string;
  onChangePassword?: (text: string) => void;
  checkPasswordMessage?: string;
  checkPasswordLoading?: boolean;
  /** The label of the main button beside the password. */
  buttonPrimary?: string;
};

/** Written by callers; they change nothing. */
type Unused = {
  bankNameError?: unknown;
  checkPasswordStatus?: unknown;
  showBottomButton?: unknown;
  onFocusedInput?: unknown;
  onSubmitBankChannel?: unknown;
};

type ModalAddBankAccountProps = BankProps &
  NumberProps &
  HolderProps &
  PasswordProps &
  Unused & {
    isVisible?: boolean;
    /**
     * Called by the back key in both phases, by "Tutup" in the first and by the header in the
     * second.
     */
    onPressClose?: () => void;
    /** The password in place of bank and number. */
    isPhaseTwo?: boolean;
    uiWording?: { bottomSheetTitle?: string };
    /** At the top of the screen, above the sheet. */
    showSnackbar?: boolean;
    customBackdrop?: ReactNode;
    /**
     * The main button of both phases calls this one handler, so the parent has to know from the
     * phase whether the account or the password is confirmed.
     */
    onPressConfirm?: () => void;
    /** From the password. */
    onPressBack?: () => void;
  };

/** The bank sheet: first the account, then the password. Only its buttons and the back key close it. */
export function ModalAddBankAccount(props: ModalAddBankAccountProps) {
  const { isPhaseTwo = false, uiWording, showSnackbar = false, customBackdrop } = props;
  const styles = useStyles();
  // Gives the sheet a function even when `onPressClose` is missing; closing then does nothing. The
  // header gets it in the second phase only, where the left button goes back instead of closing.
  const close = () => props.onPressClose?.();
  return (
    <Sheet
      visible={props.isVisible}
      title={isPhaseTwo ? 'Verifikasi Kata Sandi' : uiWording?.bottomSheetTitle}
      onClose={isPhaseTwo ? close : undefined}
      onBackdrop={null}
      onSwipe={null}
      onBack={close}
      banner={showSnackbar && customBackdrop}
      footer={<Buttons {...props} />}
    >
      <View style={styles.fields}>
        {isPhaseTwo ? (
          <TextFieldSearch
            label="Kata Sandi"
            placeholder="Masukkan Kata Sandi Anda"
            secure
            value={props.passwordValue}
            onChangeText={props.onChangePassword}
            message={props.checkPasswordMessage}
          />
        ) : (
          <Account {...props} />
        )}
      </View>
    </Sheet>
  );
}

/**
 * With `showAccountHolder` the number field loses its "Cek" or cross and a name field follows, so
 * the account can then be completed without a check.
 */
function Account(props: BankProps & NumberProps & HolderProps) {
  const { showAccountHolder = false, checkAccountNumberStatus = false, cardData = [] } = props;
  const styles = useStyles();
  return (
    <>
      <TextFieldDropdown
        label="Bank"
        value={props.selectedValue}
        placeholder="Pilih Bank Tujuan"
        showDropdown={props.isDropdownVisible}
        onPress={props.onOpenDropdown}
        onPressCloseDropdown={props.onCloseDropdown}
        inputValue={props.bankChannelText}
        onChangeText={props.onChangeTextBankChannel}
        dropdownData={props.data}
        noData={props.noData}
        onPressSelectItem={props.onPressSelectItem}
        hasError={props.isBankEmpty}
      />
      <TextFieldSearch
        label="Nomor Rekening"
        placeholder="Masukkan Nomor Rekening Tujuan"
        keyboardType="number-pad"
        value={props.checkAccountNumberValue}
        onChangeText={props.onSearchAccountNumber}
        message={props.checkAccountNumberMessage}
        description={props.isStatusPending ? STILL_CHECKED : undefined}
        icon={!showAccountHolder && <NumberEnd {...props} />}
      />
      {showAccountHolder && (
        <TextFieldSearch
          label="Nama Pemilik Nomor Rekening"
          placeholder="Masukkan Nama Pemilik Nomor Rekening"
          value={props.accountNameHolderInput}
          onChangeText={props.onChangeTextAccountHolderName}
        />
      )}
      {checkAccountNumberStatus && (
        <View style={styles.card}>
          {cardData.map(({ label, value }) => (
            <View key={label}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value} numberOfLines={1}>
                {value}
              </Text>
            </View>
          ))}
        </View>
      )}
    </>
  );
}

/**
 * Declared below its use, which works because Account reads it only when rendering, after the
 * module has been evaluated.
 */
const STILL_CHECKED = 'Rekening masih diperiksa bank. Silakan tekan "Cek" lagi sesaat lagi.';

/** "Cek", or the cross that empties the field. */
function NumberEnd(props: NumberProps) {
  const { checkButtonDisabled = false, showClearIcon = false } = props;
  const styles = useStyles();
  // Comes before the choice of a button: the spinner replaces both, so no second check can be
  // started from here while one runs.
  if (props.checkAccountNumberLoading) return <Spinner />;
  // Shared by both buttons, so `checkButtonDisabled` blocks the cross as well as "Cek".
  const press = { disabled: checkButtonDisabled, isSmall: true };
  return showClearIcon ? (
    <Press {...press} onPress={props.onPressClear} aria-label="Kosongkan nomor rekening">
      <IconCloseX width={20} height={20} />
    </Press>
  ) : (
    <Press {...press} onPress={props.onPressCheckButton} aria-label="Cek">
      <Text style={[styles.check, press.disabled && styles.checkOff]}>Cek</Text>
    </Press>
  );
}

/**
 * The phases differ in more than labels: the first disables the main button until the account is
 * complete, the second passes `loading` and doesn't hold back an empty password.
 */
function Buttons(props: ModalAddBankAccountProps) {
  const { isPhaseTwo = false, showAccountHolder = false, onPressConfirm } = props;
  const styles = useStyles();
  // A name typed by hand replaces the result of the check instead of adding to it: '  ' trims to
  // '' and leaves the button disabled, 'Budi' enables it even though `checkAccountNumberStatus` is
  // false.
  const isComplete = showAccountHolder
    ? Boolean(props.accountNameHolderInput?.trim())
    : Boolean(props.checkAccountNumberStatus);
  // The label of the password button falls back with `||`, so an empty `buttonPrimary` gets the
  // built-in text too.
  return isPhaseTwo ? (
    <ButtonHorizontal
      mainContainer={styles.buttons}
      secondaryTitle="Kembali"
      onPressSecondary={props.onPressBack}
      primaryTitle={props.buttonPrimary || 'Konfirmasi dan Simpan'}
      onPressPrimary={onPressConfirm}
      loading={props.checkPasswordLoading}
    />
  ) : (
    <ButtonHorizontal
      mainContainer={styles.buttons}
      secondaryTitle="Tutup"
      onPressSecondary={props.onPressClose}
      primaryTitle={showAccountHolder ? 'Simpan Perubahan' : 'Simpan'}
      onPressPrimary={onPressConfirm}
      disabled={!isComplete}
    />
  );
}

/**
 * `checkOff` follows `check` in the style array, so its regular font and inactive colour win while
 * "Cek" is disabled.
 */
const useStyles = makeStyles((c, text) => ({
  fields: { gap: 16 },
  card: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: c.containerMilky },
  label: { ...text.regular12, color: c.textInactive },
  value: text.bold14,
  check: { ...text.bold14, color: c.secondary },
  checkOff: { ...text.regular14, color: c.textInactive },
  buttons: { flex: 1 },
}));
