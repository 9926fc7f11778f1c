/*
 * Answers, as the marketplace's admins, what a seller has handed in: papers, company data, bank
 * account, certificate and access to loans. Each step finds the account, writes the outcome into
 * it and announces it last, so the notice tells of a state that already holds. Papers and bank
 * data go through `settle`, with true for an approval and false for a refusal; the rest is written
 * field by field. Where there is no paper, company or bank account to answer, the step throws
 * before it changes anything.
 */
import { settle } from '../approval.ts';
import type { Marketplace } from '../marketplace.ts';
import { announce } from '../notify.ts';
import type { LegalityDocumentType } from '../seed/types.ts';

// Each step is for the first seller, unless it is given another one's e-mail.

export function adminApprovesDocument(
  market: Marketplace,
  type: LegalityDocumentType,
  email?: string,
) {
  const { account, entry, data } = documentIn(market, type, email);
  const { seller } = account.user;
  // An approved deletion puts a new, empty object in place, while `data` still points to the old
  // one. The lines below therefore read `entry.data`: after a deletion the tax number becomes ''
  // and `pkp_status` false.
  if (data.changes?.action === 'delete') entry.data = {};
  else settle(data, true);
  // The company's tax data are those of its papers.
  if (seller && type === 'npwp_file') seller.npwp = entry.data?.doc_number ?? '';
  if (seller && type === 'sppkp_file') seller.pkp_status = Boolean(entry.data?._id);
  announce(market, account, `${entry.name} Disetujui`, 'document');
}

export function adminRejectsDocument(
  market: Marketplace,
  type: LegalityDocumentType,
  email?: string,
) {
  // The company's `npwp` and `pkp_status` are left alone here, so they keep the values of the
  // paper approved before.
  const { account, entry, data } = documentIn(market, type, email);
  settle(data, false);
  announce(market, account, `${entry.name} Ditolak`, 'document');
}

/** Takes a new company in with the papers that it handed in, or a known one's changed profile. */
export function adminApprovesCompany(market: Marketplace, email?: string) {
  const { account, seller } = companyIn(market, email);
  // Only a new company's waiting papers are settled along with it. Those of a known company each
  // need their own answer through `adminApprovesDocument`.
  if (seller.status === 1) {
    const given = account.documents.filter(({ data }) => data?.approval_status === 1);
    for (const { data = {} } of given) settle(data, true);
  }
  // The area is split off because it belongs to the account's profile; what remains goes to the
  // seller. Without changes both parts are empty, and profile and company data stay as they are.
  const { province, city, district, ...changed } = seller.changes?.new_data ?? {};
  // The company's area is that of its account.
  if (district) Object.assign(account.user.profile, { province, city, district });
  // The fixed values come last, so they win over a field of the same name in the changes.
  Object.assign(seller, changed, { status: 3, changes: null, reject_reason: '' });
  announce(market, account, 'Data Perusahaan Disetujui', 'companyProfile');
}

export function adminRejectsCompany(
  market: Marketplace,
  reason = 'Foto KTP tidak terbaca',
  email?: string,
) {
  const { account, seller } = companyIn(market, email);
  // Must be read before the status is overwritten, because the form is chosen by it further down.
  // A new company goes from 1 to 4 and is led to `complete`; one in status 3 stays there and is
  // led to `companyProfile`.
  const isNew = seller.status === 1;
  if (isNew) Object.assign(seller, { status: 4, reject_reason: reason });
  seller.changes = null;
  // What a new company handed in is corrected in the form that it came by.
  const form = isNew ? 'complete' : 'companyProfile';
  announce(market, account, 'Data Perusahaan Ditolak', form, reason);
}

export function adminApprovesBankAccount(market: Marketplace, email?: string) {
  const account = market.account(email);
  const bank = account.bank ?? missing('bank account');
  settle(bank, true);
  bank.is_valid = true;
  account.user.seller_bank_verified = true;
  announce(market, account, 'Rekening Bank Disetujui', 'bank');
}

export function adminRejectsBankAccount(market: Marketplace, email?: string) {
  const account = market.account(email);
  settle(account.bank ?? missing('bank account'), false);
  announce(market, account, 'Rekening Bank Ditolak', 'bank');
}

/** The certificate that signs tax invoices. */
export function adminApprovesCertificate(market: Marketplace, email?: string) {
  const account = market.account(email);
  Object.assign(account.tax.sertel, { status_efaktur: 'APPROVED', is_active: true });
  announce(market, account, 'Sertifikat Elektronik Disetujui', 'tax-invoice');
}

export function adminRejectsCertificate(
  market: Marketplace,
  status_efaktur_message = 'Passphrase tidak sesuai',
  email?: string,
) {
  const account = market.account(email);
  const outcome = { status_efaktur: 'REJECTED', status_efaktur_message, is_active: false };
  Object.assign(account.tax.sertel, outcome);
  announce(market, account, 'Sertifikat Elektronik Ditolak', 'tax-invoice', status_efaktur_message);
}

/** To loans against purchase orders. */
export function adminGrantsPoAccess(market: Marketplace, email?: string) {
  const account = market.account(email);
  account.poAccess = { allowed: true, status: { code: 'approved' } };
  announce(market, account, 'Akses PO Financing Disetujui', 'loan-available');
}

export function adminRefusesPoAccess(market: Marketplace, email?: string) {
  const account = market.account(email);
  account.poAccess = { allowed: false, status: { code: 'reject' } };
  announce(market, account, 'Akses PO Financing Ditolak', 'loan-available');
}

function documentIn(market: Marketplace, type: LegalityDocumentType, email?: string) {
  const account = market.account(email);
  const entry = account.documents.find((document) => document.type === type);
  // An entry can exist without a paper, for example after an approved deletion has left `{}`.
  // Answering it again then throws.
  if (!entry?.data?._id) return missing(`document ${type}`);
  return { account, entry, data: entry.data };
}

function companyIn(market: Marketplace, email?: string) {
  const account = market.account(email);
  return { account, seller: account.user.seller ?? missing('company') };
}

/**
 * The return type `never` lets `value ?? missing('…')` count as present for the type checker.
 */
function missing(what: string): never {
  throw new Error(`The seller has no ${what}`);
}
