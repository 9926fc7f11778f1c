/*
 * Signs accounts in, by password or by the e-mail in a Google token, and ends sessions by removing
 * their key from the shared state. Both sign-ins look the account up through find and hand out
 * what market.signIn returns.
 */
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';

export function session(api: Api, market: Marketplace) {
  // The typed address alone is lowercased, so a stored e-mail matches when it is in lower case
  // itself.
  const find = (email: string) =>
    market.state.accounts.find(({ user }) => user.email === email.toLowerCase());

  api.post('/login', async (c) => {
    const { email, password } = await input(c, { email: 'text', password: 'text' });
    const account = find(email);
    if (account && !account.active) {
      return refuse(c, 'Akun Anda belum aktif, silakan cek email untuk aktivasi', 202);
    }
    // An unknown e-mail and an account without a password get the same answer as a wrong password.
    if (!account?.password || account.password !== password) {
      return refuse(c, 'Email atau kata sandi salah', 202);
    }
    return ok(c, { token: market.signIn(account.user.email) });
  });

  api.post('/login-google', async (c) => {
    const { id_token } = await input(c, { id_token: 'text' });
    const account = find(emailOf(id_token));
    if (!account?.active) return refuse(c, 'Akun Anda belum terdaftar', 202);
    return ok(c, { token: market.signIn(account.user.email) });
  });

  api.post('/auth/logout', (c) => {
    // Deleting an absent key changes nothing, so a repeated logout is answered with ok too.
    delete market.state.sessions[c.req.header('authorization')?.replace(/^Bearer /, '') ?? ''];
    return ok(c);
  });
}

/** A Google token is a JWT that carries the e-mail; here a plain e-mail will do as well. */
function emailOf(token: string): string {
  // A JWT's payload is base64url, which atob can't read until the two characters are swapped back.
  // A plain e-mail yields no JSON there, so the parse throws and the text itself is returned.
  const [, payload] = token.split('.');
  try {
    return JSON.parse(atob((payload ?? '').replaceAll('-', '+').replaceAll('_', '/'))).email ?? '';
  } catch {
    return token;
  }
}
