/*
 * Guards sensitive steps with short-lived proof. A password or a one-time code is exchanged for a
 * random token, which `giveAccess` stores on the account under the process it was asked for. The
 * protected handler then passes that token to `useAccess`, which throws unless it fits and uses it
 * up. Codes are kept per process in `account.codes`, so asking for one process doesn't disturb
 * another's code or count.
 */
import { propose } from '../approval.ts';
import { lengthOf, now } from '../clock.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, Refusal, refuse } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { checkAccount, CHANNELS } from '../seed/banks.ts';
import type { ProtectedProcess } from '../seed/types.ts';

/**
 * The count may reach 3; the fourth request within the window gets a 429.
 */
const MOST_CODES = 3;
const LIMIT_LASTS = lengthOf({ minutes: 15 });

/** The password or one-time code before money moves, and the bank account that it protects. */
export function authorisation(api: Api, market: Marketplace) {
  api.post('/check-password', async (c) => {
    const sent = await input(c, { password: 'text', process_type: 'text?' });
    if (sent.password !== c.var.account.password) return refuse(c, 'Password tidak cocok');
    const accessToken = giveAccess(c.var.account, sent.process_type as ProtectedProcess);
    return ok(c, { accessToken });
  });

  api.post('/disbursement/otp/request', async (c) => {
    const { send_via, process_type } = await input(c, { send_via: 'text', process_type: 'text' });
    const { user, codes } = c.var.account;
    const process = process_type as ProtectedProcess;
    const last = codes[process];
    // The window runs from its first request and doesn't slide, because `since` is carried over.
    // Requests at minutes 0, 5 and 10 reach count 3, one at minute 14 is refused, and one at
    // minute 15 starts again at 1.
    const isRecent = last && now() - last.since < LIMIT_LASTS;
    const { count, since } = isRecent
      ? { ...last, count: last.count + 1 }
      : { count: 1, since: now() };
    // Refusing before anything is stored leaves the last code valid and the count at 3.
    if (count > MOST_CODES) return refuse(c, 'Batas permintaan kode tercapai', 429);
    // Keeps the last six digits of a random 32-bit number, with zeros in front of a short one: 42
    // becomes 000042, 4294967295 becomes 967295.
    const code = String(crypto.getRandomValues(new Uint32Array(1))[0])
      .padStart(6, '0')
      .slice(-6);
    codes[process] = { code, count, since };
    // Any value other than 'WA' means e-mail.
    const to = send_via === 'WA' ? (user.profile.phone_number ?? '') : user.email;
    market.send({ to, subject: 'Kode verifikasi', link: '', token: code });
    return ok(c, { count });
  });

  api.post('/disbursement/otp/verify', async (c) => {
    const { otp, process_type } = await input(c, { otp: 'text', process_type: 'text' });
    const { codes } = c.var.account;
    const process = process_type as ProtectedProcess;
    if (codes[process]?.code !== otp) return refuse(c, 'Kode verifikasi salah');
    // A code works once. Its count goes with it, so the next request starts at 1.
    delete codes[process];
    return ok(c, { access_token: giveAccess(c.var.account, process) });
  });

  api.get('/payout/channel', (c) => ok(c, CHANNELS));

  api.post('/payout/validator-bank', async (c) => {
    const sent = await input(c, { account_number: 'text?', channel_code: 'text?' });
    const { account_number, channel_code } = sent;
    if (!account_number || !channel_code) {
      return refuse(c, 'Data rekening tidak lengkap', 400, { status: 400 });
    }
    return ok(c, checkAccount(account_number, c.var.account.user.profile.name));
  });

  api.get('/disbursement/bank-account', (c) => {
    const { bank } = c.var.account;
    return bank ? ok(c, bank) : refuse(c, 'Rekening bank belum ada');
  });

  api.put('/disbursement/bank-account', async (c) => {
    const sent = await input(c, {
      bank_name: 'text',
      account_name: 'text',
      account_number: 'text',
      bank_code: 'text',
      access_token: 'text',
    });
    const { account } = c.var;
    // The token is split off so that it isn't stored or proposed as one of the bank account's
    // values.
    const { access_token, ...values } = sent;
    // Must come before the change: it throws on a wrong token, and the old bank account stays.
    useAccess(account, access_token, 'UPDATE_BANK_ACCOUNT');
    // A first account counts at once; one that was wrong stays so until the admins have seen the change.
    account.bank = { is_valid: true, ...propose(account.bank, values) };
    return ok(c, null, 'Rekening berhasil disimpan');
  });
}

function giveAccess(account: Account, process: ProtectedProcess) {
  const token = crypto.randomUUID();
  account.access[token] = process;
  return token;
}

/** Each token serves one process once. */
export function useAccess(account: Account, token: string, process: ProtectedProcess) {
  // An unknown or used token finds undefined here and fails like one that was given for another
  // process.
  if (account.access[token] !== process) throw new Refusal('Sesi verifikasi tidak berlaku');
  delete account.access[token];
}
