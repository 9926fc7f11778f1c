/*
 * Tests the use cases and the bank slice without a screen, on a real store and a simulated
 * marketplace. The use cases report through callbacks, which `listen` records in one list, so the
 * tests can check order and count as well as values. A finished request adds two entries, its
 * outcome and then 'complete', which is why the outcome is read with `at(-2)` or at the even
 * indexes 0, 2 and 4.
 */
import { openStore } from '../../testing/openStore';
import { GET_BANK_LIST, PUT_BANK_ACCOUNT } from './actionTypes';
import {
  CheckPasswordUseCase,
  DisbursementUseCase,
  GetIncomeBalanceUseCase,
  getXenditBankList,
  resetBank,
  resetState,
  ValidateBankAccountUseCase,
} from './actions';

const BANK = { method: 'GET', path: '/disbursement/bank-account' };
const BALANCE = { method: 'GET', path: '/disbursement/seller/seller-income/balance' };
const CHANNELS = { method: 'GET', path: '/payout/channel' };
/**
 * Together with status 400 this text ends the session; the table of bank account refusals shows
 * that neither does so alone.
 */
const UNKNOWN = 'Ref_id not valid.';
const WITHDRAW = 'WITHDRAW_SELLER_INCOME_BALANCE';

const open = () => openStore({ signedIn: true });

/** Callbacks that write down what they are given. */
function listen() {
  // One list for all the callbacks, so that their order relative to each other is kept.
  const calls: unknown[][] = [];
  const as =
    (name: string) =>
    (...values: unknown[]) =>
      void calls.push([name, ...values]);
  return {
    calls,
    callbacks: { onSuccess: as('success'), onError: as('error'), onComplete: as('complete') },
  };
}

// Each step feeds the next: the code from the outbox yields the access token, and the token allows
// the withdrawal.
test('a withdrawal goes from the code to the token to the money', async () => {
  const { market } = await open();
  const { calls, callbacks } = listen();
  await GetIncomeBalanceUseCase.execute(callbacks);
  // The balance's callbacks get a second value, true on success and false on an error.
  expect(calls).toEqual([['success', { balance: expect.any(Number) }, true], ['complete']]);

  const request = { send_via: 'EMAIL', process_type: WITHDRAW } as const;
  await DisbursementUseCase.postRequestOtp({ ...callbacks, params: request });
  expect(calls.at(-2)).toEqual(['success', { count: 1 }]);

  const otp = market.control.outbox()[0]?.token ?? '';
  const check = { process_type: WITHDRAW, access_token: true } as const;
  await DisbursementUseCase.postVerifyOtp({ ...callbacks, params: { ...check, otp: '0' } });
  // The text of a wrong code is left open; it only has to hold something readable.
  expect(calls.at(-2)).toEqual(['error', expect.stringMatching(/\w/)]);
  await DisbursementUseCase.postVerifyOtp({ ...callbacks, params: { ...check, otp } });
  // The entry is `['success', token]`, so index 1 is the token.
  const access_token = String(calls.at(-2)?.[1]);
  await DisbursementUseCase.postWithdrawBalance({ ...callbacks, params: { access_token } });
  expect(calls.at(-2)?.[0]).toBe('success');
});

test('two quick presses withdraw once, and are told of it once', async () => {
  const { market } = await open();
  const { calls, callbacks } = listen();
  const withdraw = { ...callbacks, params: { access_token: 'x' } };
  const press = () => DisbursementUseCase.postWithdrawBalance(withdraw);
  // Both calls start before either is answered. The second is dropped altogether: it sends nothing
  // and calls no callback, so one 'error' and one 'complete' remain.
  await Promise.all([press(), press()]);
  expect(market.control.requests()).toHaveLength(1);
  expect(calls.map(([name]) => name)).toEqual(['error', 'complete']);
});

// The last row is a reply that counts as a success but has nothing to hand over; it must end in
// `onError`, not in `onSuccess` with an undefined balance.
test.each([
  ['a refusal', { refuse: 'Sedang dihitung' }, 'Sedang dihitung'],
  ['a failed request', { refuse: 'Gangguan', status: 500 }, 'Gangguan'],
  ['a success that lacks the balance', { withoutData: true }, 'Something went wrong'],
])('%s reaches the caller as an error', async (_name, rule, text) => {
  const { market } = await open();
  market.control.route({ ...BALANCE, ...rule });
  const { calls, callbacks } = listen();
  await GetIncomeBalanceUseCase.execute(callbacks);
  expect(calls).toEqual([['error', text, false], ['complete']]);
});

// An error thrown by `onSuccess` goes to whoever awaits the use case. `onError` isn't called, as
// the request itself went well, yet `onComplete` still runs, so a screen can end its loading
// state.
test('a callback that throws is no failed request', async () => {
  await open();
  const { calls, callbacks } = listen();
  const onSuccess = jest.fn().mockImplementation(() => {
    throw new Error('A fault of the screen');
  });
  const asked = GetIncomeBalanceUseCase.execute({ ...callbacks, onSuccess });
  await expect(asked).rejects.toThrow('A fault of the screen');
  expect(calls).toEqual([['complete']]);
});

// The shapes differ and callers depend on them: a refusal passes the reply's meta with its `code`,
// a failed request passes the caught error with `response.status`, and the code request passes the
// text with the status as a second value.
test('a screen learns which code a refused password or a busy gateway has', async () => {
  const { market } = await open();
  const { calls, callbacks } = listen();
  const params = { password: 'salah', process_type: WITHDRAW } as const;
  await CheckPasswordUseCase.execute({ ...callbacks, params });
  expect(calls[0]).toEqual(['error', expect.objectContaining({ code: 400 })]);

  const busy = { refuse: 'Terlalu sering', status: 429 };
  market.control.route({ method: 'POST', path: '/payout/validator-bank', ...busy });
  const account = { account_number: '123', channel_code: 'BCA' };
  await ValidateBankAccountUseCase.execute({ ...callbacks, params: account });
  expect(calls[2]).toMatchObject(['error', { response: { status: 429 } }]);

  market.control.route({ method: 'POST', path: '/disbursement/otp/request', ...busy });
  const request = { send_via: 'WA', process_type: WITHDRAW } as const;
  await DisbursementUseCase.postRequestOtp({ ...callbacks, params: request });
  expect(calls[4]).toEqual(['error', 'Terlalu sering', 429]);
});

// Only the first row, status 400 with the unknown reference, signs the seller out, and then
// `onError` stays silent. Changing either the status or the text makes it an ordinary error that
// keeps the token.
test.each([
  [400, UNKNOWN, false],
  [500, UNKNOWN, true],
  [400, 'Rekening bank belum ada', true],
])('the bank account refused with %d "%s" is told: %p', async (status, refuse, isTold) => {
  // Timers are faked so that delayed work can be run at once below. The three that are left real
  // let promises and replies go on while the test awaits them.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const { market, dispatch, state } = await open();
  market.control.route({ ...BANK, status, refuse });
  const { calls, callbacks } = listen();
  await DisbursementUseCase.getBankAccount(dispatch, callbacks);
  jest.runAllTimers();
  jest.useRealTimers();
  expect(calls.map(([name]) => name)).toEqual(isTold ? ['error', 'complete'] : ['complete']);
  expect(Boolean(state().login.authToken)).toBe(isTold);
});

test('the payout banks reach all slices that keep them, and stay after a failure', async () => {
  const { market, dispatch, state } = await open();
  // Reads the list from each slice by name, because one action has to fill all three.
  const lists = () => {
    const { financeBankReducer, transaction, bankAccountReducer } = state();
    return [financeBankReducer, transaction, bankAccountReducer].map((s) => s.xenditBankList);
  };
  await dispatch(getXenditBankList());
  const [channels] = lists();
  expect(channels?.length).toBeGreaterThan(1);
  expect(lists()).toEqual([channels, channels, channels]);
  dispatch(resetState());
  // `toBe` asks for the very same array, so the reset must leave the list alone and not rebuild
  // it.
  expect(lists()[0]).toBe(channels);

  market.control.route({ ...CHANNELS, refuse: 'Tutup' });
  await dispatch(getXenditBankList());
  // A refused reload reports its message but keeps the banks loaded before, so choosing one stays
  // possible.
  expect(lists()).toEqual([channels, channels, channels]);
  expect(state().financeBankReducer).toMatchObject({
    xenditBankListLoading: false,
    xenditBankListStatus: false,
    xenditBankListMessage: 'Tutup',
  });
});

test('the account and the bank names', async () => {
  const { dispatch, state } = await open();
  const bank = { bank_name: 'Bank Satu' };
  dispatch(PUT_BANK_ACCOUNT.success(bank));
  dispatch(GET_BANK_LIST.success({ bank: [{ name: 'A' }], paginator: { page: 1 } }));
  // Brings the same name again on purpose: "loadmore" appends without removing duplicates, hence
  // `[a, a]` below.
  dispatch(GET_BANK_LIST.success({ bank: [{ name: 'A' }], paginator: { page: 2 } }, 'loadmore'));
  // Has no `bank`, so the names stay at two while the paginator moves to page 3.
  dispatch(GET_BANK_LIST.success({ paginator: { page: 3 } }, 'loadmore'));
  const a = { value: 'A', label: 'A' };
  // Clears the request flags only; the account and the names outlive it, until `resetBank` empties
  // both.
  dispatch(resetState());
  expect(state().financeBankReducer).toMatchObject({
    bank,
    isSuccess: false,
    trigger: null,
    listBank: [a, a],
    paginatorListBank: { page: 3 },
  });
  // A success without a page has to be accepted as well, as the argument is optional.
  dispatch(GET_BANK_LIST.success());
  dispatch(resetBank());
  expect(state().financeBankReducer).toMatchObject({ bank: null, listBank: [] });
});
