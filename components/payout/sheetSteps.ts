import { loadGuard } from '../../core/state/loadGuard';
import { viewStore } from '../../core/state/viewStore';
import type { PayoutChannel, ProtectedProcess } from '../../services/types/bank';
import { FIRST_CODES } from './codeCounters';
import type { AuthorisationHost, AuthorisationSheet, CodeChannel } from './types';

/** What the gateway knows of the account that is entered. */
type CheckedAccount = { bank_account_number?: string; account_holder_name?: string };

/** What the seller enters, and what is said about it. */
const NOTHING_ENTERED = {
  bottomSheetTitle: '',
  bank: {} as PayoutChannel,
  dropdownVisible: false,
  searchBankChannel: '',
  isBankEmpty: false,
  checkAccountNumber: '',
  checkAccountNumberLoading: false,
  checkAccountNumberMessage: '',
  /** The gateway still looks: "Cek" asks it again. */
  isStatusPending: false,
  showClearIcon: false,
  checked: undefined as CheckedAccount | undefined,
  /** The gateway had no time for the check: the seller types the holder's name. */
  showAccountHolder: false,
  accountNameHolderInput: '',
  password: '',
  checkPasswordLoading: false,
  checkPasswordMessage: '',
  /** The banner above the bank sheet. */
  snackbarMessage: '',
  errorCode: 0 as number | string,
  otpInput: '',
  /** The last code that was asked for isn't on its way. */
  isUnsent: false,
  verificationError: '',
  isVerifying: false,
  /** A code is being asked for. */
  isSending: false,
};

const INITIAL = {
  ...NOTHING_ENTERED,
  sheet: undefined as AuthorisationSheet | (string & {}) | undefined,
  process: 'UPDATE_BANK_ACCOUNT' as ProtectedProcess,
  verificationType: 'EMAIL' as CodeChannel,
  /** The masked phone number or e-mail address. */
  transformValue: '',
  codes: FIRST_CODES,
  /** When the countdown of the chosen channel ends. */
  countsUntil: 0,
};

export type SheetState = typeof INITIAL;

export const isWithdrawal = ({ process }: SheetState) =>
  process === 'WITHDRAW_SELLER_INCOME_BALANCE';

/**
 * The order of the sheets. Each step ends the one before: what that one has asked for or planned
 * no longer counts.
 */
export function createSheetSteps() {
  const state = viewStore<SheetState>(INITIAL);
  const guard = loadGuard();
  let isCurrent = guard.begin();
  let next: SheetState['sheet'];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let host: AuthorisationHost | undefined;

  /** Runs after the pause, unless the seller has gone on or left by then. */
  function later(pause: number, run: () => void) {
    clearTimeout(timer);
    timer = setTimeout(run, pause);
  }

  const isAt = (sheet: SheetState['sheet']) => state.get().sheet === sheet;

  function show(wanted: SheetState['sheet'], pause = 0) {
    // An account takes the password, too: he learns it before he has entered one.
    const needsPassword = wanted === 'account' || wanted === 'password';
    const sheet = needsPassword && host?.lacksPassword ? 'noPassword' : wanted;
    isCurrent = guard.begin();
    next = sheet;
    clearTimeout(timer);
    const shown = state.get().sheet;
    state.set({
      // The loader stays until the result is there: no button works between them.
      sheet: pause === 0 ? sheet : shown === 'busy' ? 'busy' : undefined,
      checkAccountNumberLoading: false,
      checkPasswordLoading: false,
      isVerifying: false,
      isSending: false,
    });
    if (pause > 0) later(pause, () => state.set({ sheet }));
  }

  return {
    state,
    show,
    later,
    /** Begins with a request and says, once its answer is there, whether its step still runs. */
    stepCheck: () => isCurrent,
    isAt,
    /** A second quick press on a sheet that is already leaving does nothing. */
    from: (sheet: AuthorisationSheet, act: () => unknown) => () => {
      if (isAt(sheet)) void act();
    },
    isGoingTo: (sheet: SheetState['sheet']) => next === sheet,
    reset: (change: Partial<SheetState> = {}) => state.set({ ...NOTHING_ENTERED, ...change }),
    setHost(latest: AuthorisationHost) {
      host = latest;
    },
    host(): AuthorisationHost {
      if (!host) throw new Error('The screen hands in its requests when it renders');
      return host;
    },
  };
}

export type SheetSteps = ReturnType<typeof createSheetSteps>;
