/*
 * Hands out the two legal texts and records agreement to them as two flags, tnc and privacy, in
 * account.terms. A signed-in account sets one flag per call; a fresh registration sets both
 * together.
 */
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';
import { PRIVACY, TERMS } from '../seed/terms.ts';

export function terms(api: Api, market: Marketplace) {
  api.get('/user/tnc/full-content', (c) => ok(c, { tnc: TERMS, privacy_policy: PRIVACY }));

  api.get('/user/tnc/status-user-tnc', (c) => {
    const { tnc, privacy } = c.var.account.terms;
    return ok(c, {
      is_tnc_agree: tnc,
      is_privacy_policy_agree: privacy,
      tnc_content: TERMS,
      privacy_policy_content: PRIVACY,
    });
  });

  const agreement = {
    is_agree: 'boolean',
    type: 'text?',
    tnc_version: 'text?',
    privacy_policy_version: 'text?',
  } as const;

  api.post('/user/tnc/agree', async (c) => {
    const { is_agree, type } = await input(c, agreement);
    // Only the privacy text's own type selects the privacy flag; a missing or different type sets
    // tnc. A false is_agree is stored too and so takes an agreement back.
    c.var.account.terms[type === PRIVACY.type ? 'privacy' : 'tnc'] = is_agree;
    return ok(c);
  });

  /** Right after a registration, before any sign-in: one tick covers both texts. */
  api.post('/user/tnc/register', async (c) => {
    const { is_agree, email } = await input(c, { ...agreement, email: 'text' });
    // There is no session yet, so the account is found by the e-mail in the body.
    const account = market.state.accounts.find(({ user }) => user.email === email);
    if (!account) return refuse(c, 'Email tidak terdaftar');
    account.terms = { tnc: is_agree, privacy: is_agree };
    return ok(c);
  });
}
