import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';

export function session(api: Api, market: Marketplace) {
  api.post('/login', async (c) => {
    const { email, password } = await input(c, { email: 'text', password: 'text' });
    const account = market.state.accounts.find(({ user }) => user.email === email.toLowerCase());
    if (!account?.password || account.password !== password) {
      return refuse(c, 'Email atau kata sandi salah', 202);
    }
    return ok(c, { token: market.signIn(account.user.email) });
  });

  api.post('/auth/logout', (c) => {
    delete market.state.sessions[c.req.header('authorization')?.replace(/^Bearer /, '') ?? ''];
    return ok(c);
  });

  api.get('/seller/profile', (c) => ok(c, c.var.account.user));
}
