/*
 * Answers a seller's waiting application for a business licence. Both steps go through `answer`,
 * which throws unless the submission is `IN_REVIEW`, so an application is answered once; the
 * status text is stored and also worded into the notice.
 */
import { IN_REVIEW, REFUSED } from '../areas/licence.ts';
import type { Marketplace } from '../marketplace.ts';
import { announce } from '../notify.ts';

/** The seller has a business licence now. */
export function adminGrantsLicence(market: Marketplace, email?: string) {
  answer(market, 'NIB Sudah Disahkan', email);
}

export function adminRefusesLicence(market: Marketplace, email?: string) {
  answer(market, REFUSED, email);
}

function answer(market: Marketplace, status: string, email?: string) {
  const account = market.account(email);
  const { submission } = account.licence;
  if (submission?.status !== IN_REVIEW) throw new Error('No application for a licence waits');
  account.licence.submission = { ...submission, status };
  announce(market, account, `Pendaftaran NIB: ${status}`, 'register-nib-detail');
}
