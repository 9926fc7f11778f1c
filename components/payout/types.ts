import type { Failure, Outcome } from '../../core/state/outcome';
import type { PayoutBanks } from '../../core/state/payoutBanks';
import type {
  BankAccountCheck,
  ProtectedProcess,
  SellerBankAccount,
  SellerBankAccountBody,
} from '../../services/types/bank';
import type { createAuthorisation } from './authorisation';

type AuthorisationCore = ReturnType<typeof createAuthorisation>;

/** How a one-time code travels. */
export type CodeChannel = 'WA' | 'EMAIL';

type Ask<Params, Data = unknown> = (input: { params: Params }) => Promise<Outcome<Data>>;

export type AuthorisationRequests = {
  checkAccount: Ask<{ account_number: string; channel_code: string }, BankAccountCheck>;
  /** The token counts for a withdrawal; an account change takes the one of its code. */
  checkPassword: Ask<
    { password: string; process_type: ProtectedProcess },
    { accessToken?: string }
  >;
  requestCode: Ask<{ send_via: CodeChannel; process_type: ProtectedProcess }, { count?: number }>;
  verifyCode: Ask<
    { otp: string; process_type: ProtectedProcess; access_token: true },
    { access_token?: string }
  >;
  saveAccount: Ask<SellerBankAccountBody>;
};

export type PayoutAccount = Pick<
  SellerBankAccount,
  'account_name' | 'account_number' | 'bank_name' | 'bank_code' | 'is_valid'
> & {
  /** The marketplace says that there is none; never set by a lost connection. */
  not_have?: boolean;
  /** The admins haven't looked at it yet. */
  isWaiting?: boolean;
};

/** In what the screens with these sheets differ; `RULES` holds one record for each of them. */
export type AuthorisationRules = {
  /** In the result card. */
  holderLabel: string;
  /** Whether a check counts whose status is neither "COMPLETED" nor "PENDING". */
  takesAnyStatus: boolean;
  checksEmptyNumber: boolean;
  emailLabel: string;
  /** Said when the password check took too long, in place of the failure's own text and banner. */
  passwordTimeout?: string;
  /** "Kirim Ulang" checks the password first. */
  resendChecksPassword: boolean;
  /** Where "Kembali" leads from the code. */
  backFromCode: 'password' | 'method';
  /** Between the saved account and `onSaved`. */
  savedPause: number;
};

/** `UI_WORDING` of `features/disbursement/actions`, or a copy with other texts. */
type AuthorisationWording = Readonly<
  Record<
    | 'bottomSheetTitle'
    | 'PENDING'
    | 'wrongAccountNumber'
    | 'emptyAccountNumber'
    | 'passwordDoNotMatch'
    | 'exitConfirmation'
    | 'exitConfirmationDesc'
    | 'imSure'
    | 'back',
    string
  > & { inputCode: number }
>;

/** What a screen hands in. Its latest functions are called, however long ago a request began. */
export type AuthorisationHost = {
  rules: AuthorisationRules;
  wording: AuthorisationWording;
  requests: AuthorisationRequests;
  /** The banks to choose from, and what loads them again. */
  banks: PayoutBanks;
  loadBanks: () => void;
  /** Where the codes go. */
  contact: { phone_number?: string | null; email?: string };
  /** He can't be asked for his password, and is led to where he sets one. */
  lacksPassword: boolean;
  /** Called when all sheets are gone. */
  onSaved: (account: SavedAccount) => void;
  /** Called at once, with the text for the user. It may be unsure whether it has failed. */
  onSaveFailed: (failure: Failure) => void;
  /**
   * Sends the money, once for each checked password or code, while a loader covers the screen.
   * What it gives back shows the result; it isn't called any more when the seller has left, which
   * `isAwaited` says.
   */
  withdraw?: (accessToken: string, isAwaited: () => boolean) => Promise<() => void>;
  /** The seller has closed the bank sheet, or in a withdrawal gone back from the password. */
  onLeaveAccount?: () => void;
};

export type SavedAccount = Record<
  'bank_name' | 'bank_code' | 'account_number' | 'account_name',
  string
>;

/** "busy" is the loader between a checked password or code and the result. */
export type AuthorisationSheet =
  | 'account'
  | 'password'
  | 'noPassword'
  | 'method'
  | 'code'
  | 'leave'
  | 'busy';

/**
 * What a screen gets from `useAuthorisation`; it renders `<AuthorisationSheets flow={flow} />`.
 * `Own` are the names of sheets of its own, which then never show together with these.
 */
export type Authorisation<Own extends string = never> = {
  /** The one that shows now. */
  sheet: AuthorisationSheet | Own | undefined;
  /**
   * Hides the sheet that shows and, after a pause in ms, shows this one. Whatever the former began
   * (requests, pauses) no longer counts.
   */
  show: (sheet: Own, pause?: number) => void;
  /** Whether it is this one that shows, or will after a pause: for late answers. */
  isGoingTo: (sheet: Own) => boolean;
  /** Hides the sheet, forgets what was entered, and ends whatever is under way. */
  close: () => void;
  /** Opens the bank sheet in its first phase: empty, or with the account to change. */
  openAccount: (options?: { title?: string; account?: PayoutAccount; pause?: number }) => void;
  /** Opens the choice between password and code for a withdrawal. */
  openWithdrawal: (pause?: number) => void;
  /** For `AuthorisationSheets`. */
  core: AuthorisationCore;
  host: AuthorisationHost;
};

export type SheetsProps = { flow: Pick<Authorisation<string>, 'sheet' | 'core' | 'host'> };
