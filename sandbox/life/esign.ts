import type { Habit } from './live.ts';

/** The seller is done at the provider, and the provider has looked at the account. */
export const esign: Habit = (market, { user, esign: { account, signings } }) => {
  const { email } = user;
  const steps = {
    pending: () => market.act.signerReceivesAccount(email),
    waiting_verification: () => market.act.signerAcceptsAccount(email),
  };
  const step = steps[account.status as keyof typeof steps];
  const documents = Object.entries(signings).filter(([, { running }]) => running);
  return [
    ...(step ? [{ what: `account ${account.status}`, answer: step }] : []),
    ...documents.map(([what]) => {
      const [invoice = '', type = ''] = what.split('/');
      return { what, answer: () => market.act.signerFinishesDocument(invoice, type, email) };
    }),
  ];
};
