/*
 * Gives the admins' answer to what a seller has sent in for review, in a register or as capital.
 * The two register functions differ by one flag and share a helper, which picks the waiting
 * entries, settles or removes them and then notifies the seller. Capital goes straight to settling
 * and announces nothing here.
 */
import { settle } from '../approval.ts';
import { entriesOf } from '../areas/registers.ts';
import type { Marketplace } from '../marketplace.ts';
import { announce } from '../notify.ts';
import type { Registers } from '../seed/registers.ts';

/** What the admins look at, and the screen that their answer leads to. */
const REVIEWED = {
  shareholders: ['Pemegang Saham', 'companyShareHolder'],
  human_resources: ['SDM', 'companySdm'],
  balance_sheets: ['Neraca', 'neraca'],
  annual_taxes: ['SPT Pajak Tahunan', 'spt'],
} as const satisfies { [name in keyof Registers]?: [string, string] };

type ReviewedRegister = keyof typeof REVIEWED;
export const REVIEWED_REGISTERS = Object.keys(REVIEWED) as ReviewedRegister[];

/** Answers all that waits in a register. */
export function adminApprovesRegister(
  market: Marketplace,
  register: ReviewedRegister,
  email?: string,
) {
  answer(market, register, true, email);
}

export function adminRejectsRegister(
  market: Marketplace,
  register: ReviewedRegister,
  email?: string,
) {
  answer(market, register, false, email);
}

export function adminApprovesCapital(market: Marketplace, email?: string) {
  settle(market.account(email).capital, true);
}

export function adminRejectsCapital(market: Marketplace, email?: string) {
  settle(market.account(email).capital, false);
}

function answer(
  market: Marketplace,
  register: ReviewedRegister,
  isApproved: boolean,
  email?: string,
) {
  const account = market.account(email);
  const entries = entriesOf(account, register);
  // State 1 marks an entry that waits. The filter builds a separate array, so cutting entries out
  // of the register below can't make the loop skip one.
  const waiting = entries.filter(({ approval_status }) => approval_status === 1);
  if (waiting.length === 0) throw new Error(`Nothing waits in ${register}`);
  for (const entry of waiting) {
    // An approved deletion takes the entry out of the register; a refused one is settled like
    // other answers and keeps its place.
    const isDeletion = entry.changes?.action === 'delete';
    if (isDeletion && isApproved) entries.splice(entries.indexOf(entry), 1);
    else settle(entry, isApproved);
  }
  // One notice per call, however many entries were answered: two approved balance sheets give a
  // single "Neraca Disetujui".
  const [title, route_mobile] = REVIEWED[register];
  announce(market, account, `${title} ${isApproved ? 'Disetujui' : 'Ditolak'}`, route_mobile);
}
