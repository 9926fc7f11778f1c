/*
 * Drives the authorisation of a new account or a withdrawal without drawing a component: the tests
 * call the handlers that the sheets would call, then compare the state, the reports to the host
 * and the requests that reached a simulated marketplace. `openRun` sets up a fresh run, and its
 * helpers build on one another: `enter`, `reachPassword` and `reachCode` each go a step further.
 * The clock is faked, so timers fire only while `wait` runs it, and a route has to be set before
 * the request that it should answer.
 */
import { NO_PAYOUT_BANKS } from '../../core/state/payoutBanks';
import { AUTHORISATION_REQUESTS, UI_WORDING } from '../../features/disbursement/actions';
import { noop } from '../../foundation/values';
import { storage } from '../../platform/storage/storage';
import { openStore } from '../../testing/openStore';
import { createAuthorisation } from './authorisation';
import { RULES } from './rules';
import type { AuthorisationHost, AuthorisationSheet } from './types';

const BANK = { channel_name: 'Bank Nusantara', channel_code: 'ID_NUSANTARA' };
const OTHER = { channel_name: 'Bank Amanah Syariah', channel_code: 'ID_AMANAH' };
/**
 * The routes serve two purposes: steering an answer through `market.control.route`, and finding
 * the requests made, through `sent`.
 */
const CHECK = { method: 'POST', path: '/payout/validator-bank' };
const PASSWORD = { method: 'POST', path: '/check-password' };
const CODE = { method: 'POST', path: '/disbursement/otp/request' };
const VERIFY = { method: 'POST', path: '/disbursement/otp/verify' };
const SAVE = { method: 'PUT', path: '/disbursement/bank-account' };

beforeEach(() => {
  // `setImmediate` has to stay real: `wait` awaits it between two steps of the clock, and a faked
  // one would fire only with the next step, which would never come.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

/** Lets the clock run, and the marketplace answer as it goes. */
async function wait(ms: number) {
  // Small steps instead of one leap, so that a timer started by an answer can still run out in the
  // steps after it. The time is rounded up to tens: `wait(25)` makes three steps, 30 ms.
  for (let passed = 0; passed < ms; passed += 10) {
    await jest.advanceTimersByTimeAsync(10);
    await new Promise(setImmediate);
  }
}

/** A run of one screen, on a marketplace of its own. */
async function openRun(kind: keyof typeof RULES = 'bank', more: Partial<AuthorisationHost> = {}) {
  const { market } = await openStore({ signedIn: true });
  // Collects the reports to the outside in their order. Tests compare the whole list, so a report
  // too many fails as well, 'profile' included.
  const calls: unknown[] = [];
  const core = createAuthorisation(() => calls.push('profile'));
  // The steps read rules, wording and requests from the host, so it is set before a sheet opens.
  // `more` is spread last and can replace any part, as the withdrawal test does with `withdraw`.
  core.steps.setHost({
    rules: RULES[kind],
    wording: UI_WORDING,
    requests: AUTHORISATION_REQUESTS,
    banks: { ...NO_PAYOUT_BANKS, xenditBankList: [BANK, OTHER] },
    loadBanks: noop,
    lacksPassword: false,
    contact: { phone_number: '081234567890', email: 'budi@majujaya.example' },
    onSaved: ({ account_name, account_number }) => calls.push([account_name, account_number]),
    onSaveFailed: ({ message }) => calls.push(message),
    ...more,
  });
  const { sheets } = core;
  // The getter itself, so each `state()` reads the values of that moment.
  const state = core.steps.state.get;

  async function reach(sheet: AuthorisationSheet | undefined) {
    // Gives the sheet up to 300 × 10 ms, 3 seconds, to appear; the expectation after the loop
    // turns a timeout into a failure. If the sheet is already there, no time passes.
    for (let tries = 0; state().sheet !== sheet && tries < 300; tries += 1) await wait(10);
    expect(state().sheet).toBe(sheet);
  }
  // The 50 ms are enough for an answer without delay. With a longer `delayMs` this returns while
  // the check still runs, which some tests want.
  async function enter(number = '1234567890') {
    core.openAccount();
    sheets.onPressListBank(BANK);
    sheets.onSearchAccountNumber(number);
    sheets.onPressCheckButton();
    await wait(50);
  }
  // Stops with the password typed but not sent, so a test can still route the answer to it.
  async function reachPassword() {
    await enter();
    sheets.onPressSaveAccount();
    await reach('password');
    sheets.onChangePassword('Rahasia123');
  }
  // Goes by WhatsApp, so tests built on it look at `codes.WA`.
  async function reachCode() {
    await reachPassword();
    sheets.onPressConfirmAndRefund();
    await reach('method');
    sheets.onPressWhatsappVerification();
    await reach('code');
  }
  const sent = ({ path, method }: typeof CHECK) =>
    market.control.requests(path).filter((request) => request.method === method);
  // Reads the newest token when called, and gives '' as long as no code was sent.
  const code = () => market.control.outbox().at(-1)?.token ?? '';
  return { market, core, sheets, state, calls, sent, code, reach, enter, reachPassword, reachCode };
}

test('an account is saved after check, password and code, each press doubled', async () => {
  const { sheets, calls, sent, code, reach, reachPassword } = await openRun();
  await reachPassword();
  sheets.onPressConfirmAndRefund();
  sheets.onPressConfirmAndRefund();
  await reach('method');
  // Two channels are chosen in a row, and the first wins: a single request for a code is expected
  // below, with `send_via` 'WA'.
  sheets.onPressWhatsappVerification();
  sheets.onPressEmailVerification();
  await reach('code');
  sheets.onChangeInputOTPText(code());
  sheets.onChangeInputOTPText(code());
  // Saving shows the 'busy' sheet and then none, so the two are awaited in this order.
  await reach('busy');
  await reach(undefined);
  expect(calls).toEqual([['BUDI SANTOSO', '1234567890']]);
  const process_type = 'UPDATE_BANK_ACCOUNT';
  // Grouped by route, not by time: this proves what was sent and how often, not the sequence.
  // Password, code and token appear as '***', so their presence is compared and not their value.
  expect([PASSWORD, CODE, VERIFY, SAVE].flatMap(sent).map(({ body }) => body)).toEqual([
    { password: '***', process_type },
    { send_via: 'WA', process_type },
    { otp: '***', process_type, access_token: '***' },
    {
      bank_name: 'Bank Nusantara',
      branch_name: '-',
      account_name: 'BUDI SANTOSO',
      account_number: '1234567890',
      bank: 'Bank Nusantara',
      bank_code: 'ID_NUSANTARA',
      access_token: '***',
    },
  ]);
});

test.each([
  ['closed', 'onCloseBottomSheet', undefined],
  ['left by "Kembali"', 'onPressBackButton', 'account'],
] as const)('a password sheet that is %s during the check stays so', async (_, leave, sheet) => {
  const { market, sheets, reach, reachPassword, state } = await openRun();
  // The answer takes 600 ms and the test waits 1500, so a late answer that still opened a sheet
  // would be noticed.
  market.control.route({ ...PASSWORD, delayMs: 600 });
  await reachPassword();
  sheets.onPressConfirmAndRefund();
  sheets[leave]();
  await wait(1500);
  await reach(sheet);
  expect(state().checkPasswordLoading).toBe(false);
});

test('a code whose check is left behind saves nothing', async () => {
  const { market, sheets, sent, code, reach, reachCode } = await openRun();
  await reachCode();
  market.control.route({ ...VERIFY, delayMs: 300 });
  sheets.onChangeInputOTPText(code());
  sheets.onPressBackVerification();
  await wait(700);
  await reach('password');
  // One request to verify shows that the check had really begun, so the missing save is due to
  // leaving the sheet.
  expect(sent(VERIFY)).toHaveLength(1);
  expect(sent(SAVE)).toHaveLength(0);
});

test('a code corrected while the wrong one is being checked has its turn', async () => {
  const { market, sheets, calls, sent, code, reach, reachCode } = await openRun();
  await reachCode();
  market.control.route({ ...VERIFY, delayMs: 100 });
  sheets.onChangeInputOTPText('000000');
  // Typed while the answer to '000000' is still 100 ms away. Five digits send nothing, so the two
  // requests expected below are for '000000' and for the right code.
  sheets.onChangeInputOTPText('00000');
  sheets.onChangeInputOTPText(code());
  await reach('busy');
  await reach(undefined);
  expect(calls).toHaveLength(1);
  expect(sent(VERIFY)).toHaveLength(2);
});

test('a check counts for the bank and number that it was asked for', async () => {
  const { market, sheets, state, enter } = await openRun();
  // Only the first check is slow: `enter` returns after 50 of its 150 ms, and the number changes
  // while it runs.
  market.control.route({ ...CHECK, delayMs: 150, times: 1 });
  await enter('1111111111');
  sheets.onSearchAccountNumber('2222222222');
  expect(state().checkAccountNumberLoading).toBe(false);
  // With the 50 ms before, this goes past the 150, so the answer for '1111111111' has come and
  // been dropped.
  await wait(200);
  expect(state().checked).toBeUndefined();
  sheets.onPressSaveAccount();
  expect(state().sheet).toBe('account');
  sheets.onPressCheckButton();
  await wait(50);
  expect(state().checked).toMatchObject({ bank_account_number: '2222222222' });
});

test.each(['bank', 'orders', 'income'] as const)(
  'on the %s screen another bank keeps the typed number and has to be checked',
  async (kind) => {
    const { sheets, state, enter, reach } = await openRun(kind);
    await enter();
    sheets.onPressListBank(OTHER);
    expect(state()).toMatchObject({ checkAccountNumber: '1234567890', checked: undefined });
    sheets.onPressSaveAccount();
    // Longer than the 500 that the save passes to `steps.show`, so a change to the password sheet
    // would have shown by now.
    await wait(600);
    expect(state().sheet).toBe('account');
    sheets.onPressCheckButton();
    await wait(50);
    sheets.onPressSaveAccount();
    await reach('password');
  },
);

test.each([
  ['a fault of the server', { status: 500 }, /kesalahan pada server/, /sistem sedang/],
  ['a lost answer', { drop: true }, /^Yah.. Koneksi/, ''],
  ['a refusal', { refuse: 'Bank sedang tutup' }, 'Bank sedang tutup', ''],
  ['a refusal by status', { refuse: 'Bank tutup', status: 400 }, 'Bank tutup', ''],
  ['a check that still runs', { data: { status: 'PENDING' } }, '', ''],
])('after %s the same number is checked again at once', async (_, rule, message, banner) => {
  const { market, sheets, state, enter } = await openRun();
  // The rule holds for one request, so the second press of "Cek" gets the ordinary answer.
  market.control.route({ ...CHECK, ...rule, times: 1 });
  await enter();
  const told = state();
  expect(told.checkAccountNumberMessage).toEqual(expect.stringMatching(message));
  // An empty pattern would match any text, so an empty `banner` becomes /^$/, which matches only
  // the empty one.
  expect(told.snackbarMessage).toEqual(expect.stringMatching(banner || /^$/));
  expect([told.showClearIcon, told.checked]).toEqual([false, undefined]);
  // The pending row is the only one with an empty message, so '' identifies it here.
  expect(told.isStatusPending).toBe(message === '');
  sheets.onPressCheckButton();
  await wait(50);
  expect(state()).toMatchObject({ checked: {}, snackbarMessage: '', isStatusPending: false });
});

test('without a bank or a number nothing is asked, and what lacks is marked', async () => {
  const { core, sheets, state, sent } = await openRun();
  core.openAccount();
  sheets.onPressCheckButton();
  // One press marks the bank and the number together, not one after the other.
  expect(state()).toMatchObject({
    isBankEmpty: true,
    checkAccountNumberMessage: 'Nomor Rekening Wajib Diisi',
    snackbarMessage: '',
  });
  expect(sent(CHECK)).toEqual([]);
});

// A found account with status FAILED is wrong for 'bank' but accepted for 'orders', whose rules
// take any status. PENDING is looked at first, so it doesn't count even there.
test.each([
  ['COMPLETED', true, 'bank', true],
  ['COMPLETED', false, 'bank', false],
  ['FAILED', true, 'bank', false],
  ['FAILED', true, 'orders', true],
  ['PENDING', true, 'orders', false],
] as const)(
  'a check "%s", found %p, counts in "%s": %p',
  async (status, is_found, kind, counts) => {
    const { market, state, enter } = await openRun(kind);
    market.control.route({ ...CHECK, data: { status, result: { is_found } } });
    await enter();
    expect(Boolean(state().checked)).toBe(counts);
    const isWrong = !counts && status !== 'PENDING';
    expect(state().checkAccountNumberMessage).toBe(isWrong ? 'Nomor Rekening Salah' : '');
  },
);

test('a busy gateway lets the seller type the holder, never for an account without number', async () => {
  const { market, sheets, state, calls, code, reach, enter } = await openRun();
  market.control.route({ ...CHECK, refuse: 'Terlalu sering', status: 429 });
  await enter();
  expect(state().showAccountHolder).toBe(true);
  sheets.onChangeTextAccountHolderName('Budi');
  // A typed name replaces the check but not the number: with `showAccountHolder` set, the save
  // looks for bank and number instead of `checked`, and marks what is missing.
  sheets.onSearchAccountNumber('');
  sheets.onPressSaveAccount();
  expect(state().checkAccountNumberMessage).toBe('Nomor Rekening Wajib Diisi');
  // Another number resets the check but keeps `showAccountHolder` and the typed name, so 'Budi' is
  // what gets saved in the end.
  sheets.onSearchAccountNumber('1234567890');
  sheets.onPressSaveAccount();
  await reach('password');
  sheets.onChangePassword('Rahasia123');
  sheets.onPressConfirmAndRefund();
  await reach('method');
  sheets.onPressEmailVerification();
  await reach('code');
  sheets.onChangeInputOTPText(code());
  await reach('busy');
  await reach(undefined);
  expect(calls).toEqual([['Budi', '1234567890']]);
});

// `tries` is the number of save requests: the plain refusal is final after one, while the status
// 500 leads to a second.
test.each([
  [{ refuse: 'Rekening ditolak' }, 'Rekening ditolak', 1],
  [{ refuse: 'Bank sedang tutup', status: 500 }, 'Bank sedang tutup', 2],
] as const)('a save that ends with %j is told as a failure', async (rule, text, tries) => {
  const { market, sheets, state, calls, sent, code, reachCode } = await openRun();
  await reachCode();
  market.control.route({ ...SAVE, ...rule });
  sheets.onChangeInputOTPText(code());
  await wait(100);
  // The failure is reported once, however many requests were made.
  expect(calls).toEqual([text]);
  expect(state().sheet).toBeUndefined();
  expect(sent(SAVE)).toHaveLength(tries);
});

// For 'x' the rule dictates the answer, so the password itself doesn't matter; '' and 'salah' run
// without such a rule.
test.each([
  ['bank', '', {}, 'Password Tidak Boleh Kosong', ''],
  ['bank', 'salah', {}, 'Password tidak cocok', ''],
  ['bank', 'x', { refuse: 'Gangguan', code: 500 }, 'Gangguan', /sedang mengalami gangguan/],
  ['bank', 'x', { refuse: '' }, 'Something went wrong', ''],
  ['bank', 'x', { drop: true }, /Koneksi Anda terputus/, ''],
  ['income', 'x', { status: 504 }, 'Terjadi Kesalahan, silahkan dicoba kembali', ''],
] as const)('on the %s screen the password %j, answered with %j', async (...row) => {
  const [kind, password, rule, message, banner] = row;
  const { market, sheets, state, reachPassword } = await openRun(kind);
  await reachPassword();
  market.control.route({ ...PASSWORD, ...rule });
  sheets.onChangePassword(password);
  sheets.onPressConfirmAndRefund();
  await wait(50);
  expect(state().checkPasswordMessage).toMatch(message);
  expect(state().snackbarMessage).toMatch(banner);
  expect(state().sheet).toBe('password');
});

test('codes are counted for each channel, also when the answer comes late', async () => {
  const { market, sheets, state, reach, reachCode } = await openRun();
  await reachCode();
  expect(state().codes.WA).toMatchObject({ count: 1, timer: 60, isCounting: true });
  // No component is mounted, so the test itself reports the end of the countdown, as `CodeSheet`
  // would.
  sheets.onCountdownEnd();
  expect(state().codes.WA.isCounting).toBe(false);
  market.control.route({ ...CODE, delayMs: 300, times: 1 });
  sheets.onReRequestOTP();
  await wait(100);
  expect(state().isSending).toBe(true);
  sheets.onPressBackVerification();
  await reach('password');
  // The second WhatsApp code raises the wait from 60 to 180, while the count and the wait for
  // e-mail stay as they were.
  expect(state().codes.WA).toMatchObject({ count: 2, timer: 180 });
  expect(state().codes.EMAIL).toMatchObject({ count: 1, timer: 60 });
  expect(state().password).toBe('');
  // Storage keeps the counters flat, `waCount` for `codes.WA.count`. The '{}' makes a missing
  // entry fail in the comparison below, not while parsing.
  const kept = JSON.parse((await storage.get('WHATSAPP_OTP_COUNTER')) ?? '{}');
  expect(kept).toMatchObject({ waCount: 2, isWaCounting: true, emailCount: 1, emailTimer: 60 });
});

test.each([
  ['refused', { refuse: 'Nomor tidak terdaftar' }],
  ['lost', { drop: true }],
] as const)('a code that was %s doesn’t count: the next one may be asked for', async (_, rule) => {
  const { market, sheets, state, reachCode } = await openRun();
  // The three failures go to the request made by `reachCode` and the first two repeats in the
  // loop; the third repeat succeeds, as the lines after the loop expect.
  market.control.route({ ...CODE, ...rule, times: 3 });
  await reachCode();
  for (let tries = 1; tries <= 3; tries += 1) {
    // The contact 081234567890 is shown masked: +62 takes the place of the leading 0, and the
    // digits 2345 are hidden.
    expect(state()).toMatchObject({ isUnsent: true, transformValue: '+6281****67890' });
    expect(state().verificationError).not.toBe('');
    expect(state().codes.WA).toMatchObject({ count: 1, isCounting: false });
    sheets.onReRequestOTP();
    await wait(100);
  }
  expect(state()).toMatchObject({ verificationError: '', isUnsent: false });
  expect(state().codes.WA).toMatchObject({ count: 1, timer: 60, isCounting: true });
});

test('who comes back while a code is on its way waits for that one', async () => {
  const { market, sheets, state, reach, reachCode } = await openRun();
  // Must last longer than the way back to the code sheet, so that the second choice of WhatsApp
  // meets the first request still running.
  market.control.route({ ...CODE, delayMs: 3000 });
  await reachCode();
  sheets.onPressBackVerification();
  await reach('password');
  sheets.onChangePassword('Rahasia123');
  sheets.onPressConfirmAndRefund();
  await reach('method');
  sheets.onPressWhatsappVerification();
  await reach('code');
  expect(state()).toMatchObject({ verificationError: '', isUnsent: false });
  await wait(3000);
  expect(state()).toMatchObject({ verificationError: '', isUnsent: false });
  // Two choices of WhatsApp count as one code.
  expect(state().codes.WA).toMatchObject({ count: 1, isCounting: true });
});

test('the limit of codes holds for 15 minutes', async () => {
  const { market, sheets, state, reachCode } = await openRun();
  market.control.route({ ...CODE, refuse: 'Batas tercapai', code: 429 });
  await reachCode();
  // The 429 moves the counters to the end at once. BottomSheetOTP tells the limit by this
  // combination: count 3, timer 0 and still counting.
  expect(state().codes.WA).toMatchObject({ count: 3, timer: 0, isCounting: true });
  expect(state().isUnsent).toBe(true);
  // At the limit the end of a countdown changes nothing; otherwise the button for another code
  // would return.
  sheets.onCountdownEnd();
  expect(state().codes.WA.isCounting).toBe(true);

  market.control.clearRoutes();
  // Moves the stored time back by 900,000 ms instead of waiting. An age of 15 minutes is enough
  // for the count to start at 1 again.
  await storage.set('DATE_TIME', String(Date.now() - 15 * 60 * 1000));
  sheets.onReRequestOTP();
  await wait(100);
  expect(state().codes.WA).toMatchObject({ count: 1, timer: 60 });
});

test('a withdrawal takes the password or a code, and is sent once', async () => {
  const sentWith: string[] = [];
  // Takes 50 ms and returns a function; its 'told' behind the token shows that it is called after
  // the withdrawal.
  const withdraw = async (token: string) => {
    sentWith.push(token);
    await wait(50);
    return () => void sentWith.push('told');
  };
  const { core, sheets, sent, reach } = await openRun('income', { withdraw });
  // Starts at the choice of method, whereas an account comes there only after its check and
  // password.
  core.openWithdrawal();
  await reach('method');
  sheets.onPressPassword();
  await reach('password');
  sheets.onChangePassword('Rahasia123');
  sheets.onPressConfirmAndRefund();
  sheets.onPressConfirmAndRefund();
  await reach('busy');
  await reach(undefined);
  // Exactly two entries, so the doubled press didn't withdraw twice. The pattern asks for a token
  // of at least eight characters.
  expect(sentWith).toEqual([expect.stringMatching(/.{8}/), 'told']);
  expect(sent(PASSWORD)[0]?.body.process_type).toBe('WITHDRAW_SELLER_INCOME_BALANCE');
});
