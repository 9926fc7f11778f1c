/*
 * Manages the seller's tax serial numbers and the tax invoices that use them, both held in the one
 * list account.tax.nsfp. A number is added as 'available' and can be deleted in that status alone;
 * once an order uses it, its efaktur part names that order. Cancellation and revision find the
 * record through recordOf and alter it through change. They then update the order too, because it
 * holds a status, a file and a mark of its own.
 */
import { nowText } from '../clock.ts';
import { change, type Nsfp, tellOrder } from '../efaktur.ts';
import { drawn } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { moveTo } from '../orderFlow.ts';
import { notFound, ok, page, type Query, refuse } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import type { TaxInvoiceData } from '../seed/types.ts';
import { askedOrder, orderOf } from './orders.ts';

/**
 * The order here is the order of the counts and groups in the answers. A record with a status
 * outside this list would count under 'all' but appear in no group.
 */
const STATES = ['available', 'created', 'canceled', 'pending_canceled', 'failed'];

export function tax(api: Api, market: Marketplace) {
  serialNumbers(api);
  issuedInvoices(api, market);
}

/** The tax office gives them to the seller: each tax invoice uses one up. */
function serialNumbers(api: Api) {
  const nsfp = '/seller/efaktur/nsfp';

  api.get(`${nsfp}/count`, (c) => {
    const list = c.var.account.tax.nsfp;
    // A status without records is still reported, with a count of 0.
    const counts = STATES.map((status) => ({
      status,
      count: list.filter((record) => record.status === status).length,
    }));
    return ok(c, [{ status: 'all', count: list.length }, ...counts]);
  });

  api.get(nsfp, (c) => {
    const { status = 'all', keyword = '' } = c.req.query();
    // Sorting comes first and filter keeps its order, so groups and pages come out sorted too. The
    // empty default keyword is part of every text and so filters nothing.
    const found = sorted(c.var.account.tax.nsfp, c.req.query()).filter((record) =>
      `${record.serial_number} ${record.efaktur?.invoice_number}`.includes(keyword),
    );
    // 'all' answers with groups by status, without paging and without the empty ones; a single
    // status answers with one page of a flat list.
    if (status === 'all') {
      const groups = STATES.map((_id) => ({ _id, items: found.filter((r) => r.status === _id) }));
      return ok(c, { nsfpList: groups.filter(({ items }) => items.length > 0) });
    }
    const inStatus = found.filter((record) => record.status === status);
    return ok(c, page(c, 'nsfpList', inStatus));
  });

  api.post(nsfp, async (c) => {
    const sent = await input(c, { nsfp: 'list' });
    const { account } = c.var;
    const entries = sent.nsfp as { serial_number?: string; issuance_date?: string }[];
    const numbers = entries.map((one) => one.serial_number);
    // One bad number refuses the whole list, so nothing is added by halves. A missing number is
    // tested as an empty text and fails; twelve or fourteen digits fail as well, because the
    // pattern is anchored at both ends.
    if (!numbers.every((number) => /^\d{13}$/.test(number ?? ''))) {
      return refuse(c, 'NSFP harus terdiri dari 13 digit');
    }
    // One number that is already stored also refuses the whole list.
    if (account.tax.nsfp.some((record) => numbers.includes(record.serial_number))) {
      return refuse(c, 'NSFP sudah terdaftar');
    }
    const added = entries.map(({ serial_number, issuance_date }) => ({
      _id: crypto.randomUUID(),
      serial_number,
      issuance_date,
      status: 'available',
      updated_at: nowText(),
    }));
    // New records go in front, because sorted takes the stored order as newest first and gets the
    // oldest first by merely reversing it.
    account.tax.nsfp = [...added, ...account.tax.nsfp];
    return ok(c, { message: 'NSFP berhasil ditambahkan' });
  });

  /** Here the key names an order; the other methods take a serial number's. */
  api.get(`${nsfp}/:invoice`, (c) => {
    const order = askedOrder(c);
    const { seller } = c.var.account.user;
    const used = c.var.account.tax.nsfp.find(
      ({ efaktur }) => efaktur?.invoice_number === order.invoice_number,
    );
    // Later entries win: a saved revision replaces the defaults above it, such as the names, the
    // signer and the rate of 11. reference comes after it and so stays the order's invoice number.
    return ok(c, {
      npwp_seller_name: seller?.name,
      npwp_seller_address: seller?.address,
      npwp_buyer_name: order.buyer_name,
      npwp_buyer_address: order.users?.buyer?.address,
      signer: c.var.account.tax.sertel.signer,
      transaction_code: '01',
      tarif_ppn: 11,
      ...used?.revision,
      reference: order.invoice_number,
    } satisfies TaxInvoiceData);
  });

  api.post(`${nsfp}/:id`, (c) => {
    const { serial_number } = recordOf(c.var.account, c.req.param('id'));
    return ok(c, { file_tax_invoice: `https://${drawn(`faktur-pajak-${serial_number}.pdf`)}` });
  });

  api.delete(`${nsfp}/:id`, (c) => {
    const record = recordOf(c.var.account, c.req.param('id'));
    // A used number has to stay, since the order's tax invoice data is found through its record.
    if (record.status !== 'available') return refuse(c, 'NSFP sudah digunakan');
    const { tax: own } = c.var.account;
    own.nsfp = own.nsfp.filter((other) => other !== record);
    return ok(c);
  });
}

/** Tax invoices that the marketplace has issued. */
function issuedInvoices(api: Api, market: Marketplace) {
  /** The buyer agrees to a cancellation with a voucher; the second call, without reasons, confirms it. */
  api.put('/seller/efaktur/cancel/:invoice', async (c) => {
    const { reason } = await input(c, { reason: 'list' });
    const { account } = c.var;
    const record = recordOf(account, c.req.param('invoice'));
    // With reasons, and with asksBuyers set, the call stops at 'pending_canceled' and hands out a
    // voucher. A call with an empty list skips this block and goes on to 'canceled'. Without
    // asksBuyers, one call stores the reasons and cancels at once.
    if (reason.length > 0) {
      const cancellation_reason = reason.map(String);
      // The old efaktur is spread into the new one so that its invoice_number stays; recordOf
      // needs it to find this record again on the confirming call.
      change(record, { efaktur: { ...record.efaktur, cancellation_reason } });
      if (account.tax.asksBuyers) {
        change(record, { status: 'pending_canceled' });
        return ok(c, { voucher: voucherOf(record) });
      }
    }
    change(record, { status: 'canceled' });
    // The order has its own file and mark beside the serial number's record, so both sides must
    // change or they would disagree.
    const order = askedOrder(c);
    order.files.ppn = '';
    order.is_tax_invoice_exists = false;
    tellOrder(order, record);
    return ok(c, {}, 'E-faktur dibatalkan');
  });

  api.get('/seller/efaktur/voucher/:id', (c) =>
    ok(c, { voucher: voucherOf(recordOf(c.var.account, c.req.param('id'))) }),
  );

  api.post('/seller/efaktur/revision/:reference', async (c) => {
    const revision = await input(c, {
      npwp_seller_name: 'text',
      npwp_buyer_name: 'text',
      npwp_seller_address: 'text',
      npwp_buyer_address: 'text',
      signer: 'text',
      transaction_code: 'text',
      tarif_ppn: 'number',
    });
    const record = recordOf(c.var.account, c.req.param('reference'));
    // Checked before the change, so a refusal leaves the record without the new revision.
    if (!c.var.account.tax.sertel.is_active) return refuse(c, 'E-faktur belum diaktifkan');
    // What is stored here is what the tax invoice data of the order shows from now on in place of
    // its defaults.
    change(record, { revision });
    // An order in status 35 moves on to 21 when it is prepaid and to 18 otherwise; in another
    // status it stays where it is.
    const order = orderOf(c.var.account, record.efaktur?.invoice_number ?? '');
    // The buyer who has asked for it again has it now.
    if (order.status_id === 35) moveTo(market, order, order.payment_type === 'prepaid' ? 21 : 18);
    return ok(c);
  });
}

/** A serial number by its own key or by the order that it is used for. */
const recordOf = ({ tax: own }: Account, key: string) =>
  own.nsfp.find(({ _id, efaktur }) => [_id, efaktur?.invoice_number].includes(key)) ??
  notFound('NSFP');

/**
 * The code is derived and not stored, so cancelling and the voucher route give the same one. The
 * number 0012345678901 gives VCR678901.
 */
const voucherOf = ({ serial_number = '' }: Nsfp) => `VCR${serial_number.slice(-6)}`;

/** Newer records come first; the query names at most one order. */
function sorted(list: Nsfp[], query: Query) {
  // toSorted returns a copy, so the stored order survives. A missing value sorts as an empty text:
  // first when ascending, last with 'desc'. A direction other than 'desc' sorts ascending.
  const by = (value: (record: Nsfp) => string | undefined, direction: string) =>
    list.toSorted(
      (a, b) => (direction === 'desc' ? -1 : 1) * (value(a) ?? '').localeCompare(value(b) ?? ''),
    );
  // When the query names several orders, the first one tested here wins.
  if (query.sort_serial_number) return by((r) => r.serial_number, query.sort_serial_number);
  if (query.sort_invoice_date) return by((r) => r.efaktur?.invoice_date, query.sort_invoice_date);
  if (query.nsfp_updated_at) return by((r) => r.updated_at, query.nsfp_updated_at);
  return query.nsfp_created_at === 'asc' ? list.toReversed() : list;
}
