/*
 * Takes a seller from registration to an active account, and through a forgotten password. `send`
 * issues a token inside a mailed link, and `mailOf` later finds the mail in the outbox by that
 * link. The mail's recipient then leads to the account, so a token has no record of its own. The
 * accounts and the outbox in `market.state` are what the requests share.
 */
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';
import { newAccount } from '../seed/accounts.ts';

const REFERRAL_CODES = ['TEMANUMKM'];

export function registration(api: Api, market: Marketplace) {
  const { state } = market;
  // The accounts are read through `state` on each call, because registering replaces the array.
  const find = (email: string) => state.accounts.find(({ user }) => user.email === email);

  const send = (to: string, subject: string, page: string) => {
    const token = crypto.randomUUID();
    market.send({ to, subject, link: `/${page}/${token}`, token });
    return token;
  };
  // The page is part of the link, so a token for activation finds nothing when it is used for a
  // reset.
  const mailOf = (page: string, token: string) =>
    state.outbox.find(({ link }) => link === `/${page}/${token}`);

  api.post('/register', async (c) => {
    const sent = await input(c, {
      email: 'text',
      name: 'text',
      phone_number: 'text',
      referal: 'text?',
      auth_provider: 'text?',
    });
    const email = sent.email.toLowerCase();
    const known = find(email);
    // Only an active account blocks the address; an inactive one is replaced further down.
    if (known?.active) return refuse(c, 'Email anda sudah terdaftar.');
    if (sent.referal && !REFERRAL_CODES.includes(sent.referal)) {
      return refuse(c, 'Kode referal tidak ditemukan');
    }
    const account = newAccount({ name: sent.name, email, phone: sent.phone_number });
    // Google has checked the address already.
    account.active = sent.auth_provider === 'google';
    // Who never got the first e-mail registers again, and gets another.
    state.accounts = [...state.accounts.filter((other) => other !== known), account];
    // An account that is active from the start gets no mail, and its token is empty.
    const activation_token = account.active
      ? ''
      : send(email, 'Aktivasi akun penjual', 'activate-account');
    const message = 'Pendaftaran berhasil, silakan cek email Anda';
    return ok(c, { email, activation_token, message }, message);
  });

  api.post('/check-activation', async (c) => {
    const { token } = await input(c, { token: 'text' });
    // The way goes from token to mail to address to account. It also works after activation, and
    // then `activated` is true.
    const account = find(mailOf('activate-account', token)?.to ?? '');
    if (!account) return refuse(c, 'Link aktivasi tidak berlaku');
    return ok(c, { email: account.user.email, activated: account.active });
  });

  api.post('/activate-account', async (c) => {
    const { email, password } = await input(c, { email: 'text', password: 'text' });
    const mail = mailOf('activate-account', c.req.header('token') ?? '');
    // The address sent must equal the mail's recipient exactly, so a token works for no other
    // account.
    const account = mail?.to === email ? find(email) : undefined;
    if (!account) return refuse(c, 'Link aktivasi tidak berlaku');
    if (account.active) return refuse(c, 'Akun Anda sudah aktif');
    // The password is judged before anything is written, so after a refusal the same link can be
    // tried again.
    if (isWeak(password)) return refuse(c, WEAK);
    account.password = password;
    account.active = true;
    return ok(c, null, 'Akun berhasil diaktifkan');
  });

  api.post('/forgot-password', async (c) => {
    const { email } = await input(c, { email: 'text' });
    // Registration stores addresses in lower case, so the one typed here is lowered before the
    // search.
    const account = find(email.toLowerCase());
    if (!account?.active) return refuse(c, 'Email tidak terdaftar');
    send(account.user.email, 'Atur ulang kata sandi', 'reset-password');
    return ok(c, null, 'Link reset kata sandi telah dikirim');
  });

  api.post('/reset-password', async (c) => {
    const { password } = await input(c, { password: 'text' });
    const mail = mailOf('reset-password', c.req.header('token') ?? '');
    const account = find(mail?.to ?? '');
    // A reset link works once. Activation needs no such mark, since an active account is refused
    // there.
    if (!mail || !account || mail.used) return refuse(c, 'Link reset kata sandi tidak berlaku');
    if (isWeak(password)) return refuse(c, WEAK);
    account.password = password;
    // Set only after the password has passed, so a weak one doesn't use up the link.
    mail.used = true;
    return ok(c, null, 'Kata sandi berhasil direset', 201);
  });
}

export const WEAK =
  'Password harus memiliki minimal 8 karakter dengan menggunakan huruf besar, huruf kecil, dan angka.';

/**
 * Length and all three kinds of character are needed: "Abcdefg1" passes, "abcdefg1" lacks a
 * capital. Only the letters A to Z count as letters.
 */
export const isWeak = (password: string) =>
  password.length < 8 || ![/[A-Z]/, /[a-z]/, /\d/].every((needed) => needed.test(password));
