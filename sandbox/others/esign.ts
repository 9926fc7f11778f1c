import { signingOf, WORK } from '../areas/esign.ts';
import type { Marketplace } from '../marketplace.ts';

// What happens at the signing provider.

/** The seller has filled in the registration page. */
export function signerReceivesAccount(market: Marketplace, email?: string) {
  changeAccount(market, 'pending', { status: 'waiting_verification' }, email);
}

export function signerAcceptsAccount(market: Marketplace, email?: string) {
  const more = { status: 'registered', privy_id: 'vrn4821' };
  changeAccount(market, 'waiting_verification', more, email);
}

export function signerRejectsAccount(market: Marketplace, message?: string, email?: string) {
  changeAccount(market, 'waiting_verification', { status: 'rejected', message }, email);
}

/** The seller has signed, stamped, or both, on the page that the marketplace gave. */
export function signerFinishesDocument(
  market: Marketplace,
  invoice: string,
  type: string,
  email?: string,
) {
  const signing = signingOf(market.account(email), invoice, type);
  if (!signing.running) throw new Error(`Nobody is signing ${type} of ${invoice}`);
  Object.assign(signing, WORK[signing.running.sign_type], { running: undefined });
}

type Change = { status: string; message?: string; privy_id?: string };

function changeAccount(market: Marketplace, from: string, change: Change, email?: string) {
  const { esign } = market.account(email);
  if (esign.account.status !== from) throw new Error(`No account is ${from}`);
  esign.account = { ...esign.account, ...change };
}
