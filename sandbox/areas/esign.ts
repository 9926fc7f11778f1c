/*
 * Runs electronic signing for a seller's orders: registering with the provider, listing the orders
 * that take part, starting a signing and fetching the result. The state lives in account.esign,
 * where signings are keyed by invoice and document type. A start stores a running entry, which
 * documentOf shows as in process; once nothing runs, the signed and stamped flags decide the
 * status. Starting needs an account whose status is registered, and the registration route here
 * takes it no further than pending.
 */
import { drawn } from '../files.ts';
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { contains, ok, page, Refusal } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { BUYERS } from '../seed/buyers.ts';
import type { Signing } from '../seed/esign.ts';
import type { Order } from '../seed/order.types.ts';
import type { EsignDocument, SigningKind } from '../seed/types.ts';
import { askedOrder } from './orders.ts';

const DOCUMENTS = {
  invoice: 'Invoice',
  purchase_order: 'Purchase Order (PO)',
  bast: 'Berita Acara Serah Terima (BAST)',
};

/** What each kind of signing leaves done. */
export const WORK: Record<SigningKind, Signing> = {
  sign: { signed: true },
  stamp: { stamped: true },
  sign_stamp: { signed: true, stamped: true },
};

/**
 * The limit itself is included: with a fitting buyer and status, an order of exactly 5,000,000
 * takes part and one of 4,999,999 doesn't.
 */
const LEAST = 5_000_000;
/** New, unpaid and cancelled orders. */
const CLOSED = [3, 8, 9, 10, 23, 34];
const PAGE = 5;

/** Only orders of state-owned buyers take part, from a certain sum on. */
const takesPart = ({ users, price_total_buyer, status_id }: Order) =>
  users?.buyer?.type === 'bumn' && price_total_buyer >= LEAST && !CLOSED.includes(status_id);

/**
 * Reading creates the entry too, and what comes back is the stored object itself, so a change to
 * it, such as setting running, lasts in the account.
 */
export const signingOf = ({ esign }: Account, invoice: string, type: string): Signing =>
  (esign.signings[`${invoice}/${type}`] ??= {});

/** The provider's account and its pages: `market.act.signer...()` does what happens there. */
export function esign(api: Api) {
  const base = '/seller/fulfillment/esign';

  api.get(`${base}/get-user-privy`, (c) => ok(c, c.var.account.esign.account));
  api.get(`${base}/check-status-privy`, (c) => ok(c, c.var.account.esign.account));

  api.post(`${base}/register-user-privy`, async (c) => {
    await input(c, { email: 'text', phone_number: 'text' });
    const { esign, user } = c.var.account;
    // A pending account may register again, which replaces the earlier one; the two statuses here
    // block that.
    if (['waiting_verification', 'registered'].includes(esign.account.status ?? '')) {
      throw new Refusal('Akun sudah terdaftar');
    }
    esign.account = { status: 'pending', nama: user.profile.name };
    return ok(c, new URL('/outside/privy/registration', c.req.url).href);
  });

  api.get(`${base}/get-whitelist-esign`, (c) => {
    const buyers = Object.values(BUYERS).filter(({ buyer }) => buyer.type === 'bumn');
    return ok(
      c,
      buyers.map(({ buyer }) => ({ bumn_desc: buyer.name })),
    );
  });

  api.get(`${base}/orders`, (c) => {
    const found = c.var.account.orders.filter(
      (order) => takesPart(order) && contains(order.invoice_number, c.req.query('keyword')),
    );
    return ok(c, page(c, 'orders', found.map(nameOf), PAGE));
  });

  api.get(`${base}/orders/:invoice`, (c) => {
    const { account } = c.var;
    const order = askedOrder(c);
    const files = Object.keys(DOCUMENTS).map((type) => documentOf(account, order, type));
    return ok(c, { ...nameOf(order), files });
  });

  api.post(`${base}/orders/:invoice/doc-signing`, async (c) => {
    const { sign_type, type_doc } = await input(c, { sign_type: 'text', type_doc: 'text' });
    const { account } = c.var;
    if (account.esign.account.status !== 'registered') throw new Refusal('Akun belum terdaftar');
    const order = askedOrder(c);
    // documentOf refuses an unknown type before an entry is made for it, and gives process while a
    // signing runs, which isOpenTo turns down. So a second signing can't replace the running one.
    const { status } = documentOf(account, order, type_doc);
    if (!isOpenTo(sign_type, status)) throw new Refusal('Dokumen tidak dapat ditandatangani');
    const link = new URL('/outside/privy/signing', c.req.url).href;
    signingOf(account, order.invoice_number, type_doc).running = { sign_type, link };
    return ok(c, { link });
  });

  api.get('/fulfillment/orders/:invoice/get-document', (c) => {
    const { account } = c.var;
    const { invoice_number } = askedOrder(c);
    const type = c.req.query('type') ?? '';
    const { signed, stamped } = signingOf(account, invoice_number, type);
    return ok(c, signed || stamped ? { link: drawn(`${type}-${invoice_number}.pdf`) } : {});
  });
}

const nameOf = ({ invoice_number, buyer_name }: Order) => ({ invoice_number, buyer_name });

function documentOf(account: Account, order: Order, type: string): EsignDocument {
  const type_desc = DOCUMENTS[type as keyof typeof DOCUMENTS];
  if (!type_desc) throw new Refusal('Jenis dokumen tidak dikenal');
  const { running, ...done } = signingOf(account, order.invoice_number, type);
  // The bast waits for receivedAt: until then its status is waiting_received, which is open to no
  // kind of signing.
  const status = type === 'bast' && !order.receivedAt ? 'waiting_received' : statusOf(done);
  if (!running) return { type, type_desc, status, link_sign: '' };
  return {
    type,
    type_desc,
    status: 'process',
    sign_type: running.sign_type,
    link_sign: running.link,
  };
}

function statusOf({ signed, stamped }: Signing) {
  if (signed && stamped) return 'completed';
  if (signed) return 'signed';
  return stamped ? 'stamped' : 'not_signed';
}

/**
 * Decides which step may follow. not_signed accepts the kinds in WORK; signed accepts stamp, and
 * stamped accepts sign, so sign_stamp is refused once half the work is done. completed, process
 * and waiting_received accept nothing.
 */
function isOpenTo(kind: string, status: string | undefined): kind is SigningKind {
  if (status === 'not_signed') return kind in WORK;
  return (status === 'signed' && kind === 'stamp') || (status === 'stamped' && kind === 'sign');
}
