/*
 * Collects what one seller has handed in for approval and pairs each item with the admin's call
 * that settles it. The list goes back to the loop in live.ts, which makes the call once an entry's
 * text has stood unchanged long enough. Texts that carry the submitted changes or the upload time
 * therefore start a fresh wait when the seller submits something else.
 */
import { IN_REVIEW } from '../areas/licence.ts';
import { REVIEWED_REGISTERS } from '../others/registers.ts';
import type { Habit, Waiting } from './live.ts';

/** The admins approve whatever a seller hands in. */
export const admins: Habit = (
  { act },
  { user, documents, bank, tax, poAccess, registers, capital, licence },
) => {
  const { email, seller } = user;
  const list: Waiting[] = documents
    .filter(({ data }) => data?.approval_status === 1)
    .map(({ type = '', data }) => ({
      what: `${type} ${JSON.stringify(data?.changes)}`,
      answer: () => act.adminApprovesDocument(type, email),
    }));
  const add = (isWaiting: boolean, what: string, answer: () => void) => {
    if (isWaiting) list.push({ what, answer });
  };
  const company = `company ${JSON.stringify(seller?.changes)}`;
  // Status 1 is enough by itself, without any changes. A company in another status waits only
  // while it has changes to approve.
  const isNew = seller?.status === 1;
  add(isNew || Boolean(seller?.changes), company, () => act.adminApprovesCompany(email));
  const account = `bank ${JSON.stringify(bank?.changes)}`;
  add(bank?.approval_status === 1, account, () => act.adminApprovesBankAccount(email));
  const certificate = `certificate ${tax.sertel.upload_at}`;
  const isUnseen = tax.sertel.status_efaktur === 'WAITING';
  add(isUnseen, certificate, () => act.adminApprovesCertificate(email));
  const asks = poAccess.status?.code === 'inprogress';
  add(asks, 'loans against purchase orders', () => act.adminGrantsPoAccess(email));
  const { status, createdAt } = licence.submission ?? {};
  add(status === IN_REVIEW, `licence ${createdAt}`, () => act.adminGrantsLicence(email));
  for (const register of REVIEWED_REGISTERS) {
    // A register is approved as a whole, so its waiting rows share one entry. One more row changes
    // the text, and the wait begins again for all of them.
    const waiting = registers[register].filter(({ approval_status }) => approval_status === 1);
    const what = `${register} ${JSON.stringify(waiting)}`;
    add(waiting.length > 0, what, () => act.adminApprovesRegister(register, email));
  }
  const isNewCapital = capital.approval_status === 1;
  add(isNewCapital, `capital ${JSON.stringify(capital.changes)}`, () =>
    act.adminApprovesCapital(email),
  );
  return list;
};
