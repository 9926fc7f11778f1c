/*
 * Serves the orders that a seller can get financed, simulates what lenders would give, and takes
 * applications against purchase orders. Both kinds share openOrders, which registers the same set
 * of routes for each. The lending rules come from lending.ts, and the account carries the state
 * between calls: loans, access, accepted terms and which completion popups were closed. An
 * application made here starts as pending_buyer and then shows up in the order's history.
 */
import { input } from '../input.ts';
import { addLoan, availableOf, figuresOf, financerOf, loansOf, showLoans } from '../lending.ts';
import type { Api } from '../marketplace.ts';
import { contains, ok, page, type Query, refuse } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { FINANCERS, SHARE } from '../seed/loans.ts';
import type { AvailableLoan, LoanSimulation } from '../seed/types.ts';
import { askedOrder, orderOf } from './orders.ts';

const PATHS = { invoice: '/seller/finance', po: '/seller/finance/po-financing' } as const;
const KINDS = ['invoice', 'po'] as const;

const APPLICATIONS = {
  pending_buyer: 'Menunggu Persetujuan Pembeli',
  pending_financier: 'Menunggu Proses Pengajuan',
  approved_buyer: 'Disetujui oleh Pembeli',
  rejected_buyer: 'Ditolak Pembeli',
};

/** Orders that can be financed, and asking for it. Some answers come without the usual envelope. */
export function financing(api: Api) {
  // This has to come before poLoans: po-financing/buyers would otherwise be taken for
  // po-financing/:invoice, with buyers as the invoice number, since the first matching route
  // answers.
  for (const kind of KINDS) openOrders(api, kind);

  api.get('/seller/finance/counter', (c) => {
    // The two names follow the order of KINDS; reordering it would swap the counts.
    const [invoice, po] = KINDS.map((kind) => availableOf(c.var.account, kind).length);
    return ok(c, { count: { invoice, po: { semua: po } } });
  });

  api.get('/global/finance', (c) => ok(c, FINANCERS));

  poLoans(api);

  /** Where the lender's own application page is. */
  api.get('/seller/finance/direct/:invoice', (c) => {
    const order = askedOrder(c);
    const financer = financerOf(c.req.query('bank_name'));
    // When no lender is found the answer is an empty text, not a refusal.
    if (!financer) return ok(c, '');
    const { origin } = new URL(c.req.url);
    return ok(c, `${origin}/web-seller/pengajuan/${financer.slug}/${order.invoice_number}`);
  });

  api.get('/seller/finance/:invoice/simulation-financing', (c) => {
    const order = askedOrder(c);
    const wanted = c.req.queries('financier[]') ?? c.req.queries('financier') ?? [];
    // A missing, zero or non-numeric payment term counts as 30 days.
    const tenor = Number(order.payment_term) || 30;
    const simulations: LoanSimulation[] = wanted.map((slug) => {
      // approved and interest are taken out because the answer nests them with more details, while
      // the remaining figures pass through flat.
      const { approved, interest, ...figures } = figuresOf(order, { tenor, slug });
      return {
        financier: slug,
        estimated_value_approved: { amount: approved, max_percent: SHARE * 100 },
        interest: { amount: interest, notes: financerOf(slug)?.interest },
        ...figures,
      };
    });
    return c.json(simulations);
  });
}

/** Against a purchase order: the access to such loans, their terms, and asking for one. */
function poLoans(api: Api) {
  api.get('/seller/finance/po-financing/is-allowed/:seller', (c) => c.json(c.var.account.poAccess));
  api.post('/seller/finance/po-financing/request-access', (c) => {
    c.var.account.poAccess = { allowed: false, status: { code: 'inprogress' } };
    return ok(c);
  });

  api.get('/seller/approval-po-financing-tnc', (c) =>
    ok(c, { is_approved: c.var.account.poTerms }),
  );
  api.post('/seller/approval-po-financing-tnc', async (c) => {
    const { status } = await input(c, { status: 'boolean' });
    c.var.account.poTerms = status;
    return ok(c);
  });

  api.post('/seller/finance/po-financing/apply-loan', async (c) => {
    const sent = await input(c, { inv_number: 'text', financier_code: 'text', tenor: 'number' });
    const { account } = c.var;
    const order = orderOf(account, sent.inv_number);
    const financer = financerOf(sent.financier_code);
    if (!financer) return refuse(c, 'Pemberi pinjaman tidak dikenal', 422);
    // The tenor must be strictly longer: with a payment term of 30, a tenor of 30 is refused and
    // 31 passes.
    if (sent.tenor <= Number(order.payment_term)) {
      return refuse(c, 'Tenor harus lebih lama dari jangka waktu pembayaran', 422);
    }
    // Compares the order objects themselves, so loansOf and orderOf must hand out the same object
    // for an order, not copies.
    if (loansOf(account, 'po').some((one) => one.order === order)) {
      return refuse(c, 'Pesanan ini sudah diajukan', 422);
    }
    const loan = addLoan(account, {
      invoice_number: order.invoice_number,
      kind: 'po',
      slug: financer.slug,
      tenor: sent.tenor,
      application: 'pending_buyer',
    });
    return ok(c, { status: loan.application }, 'Pengajuan berhasil dikirim');
  });

  api.get('/seller/finance/po-financing/:invoice', (c) => {
    const order = askedOrder(c);
    const loan = loansOf(c.var.account, 'po').find((one) => one.order === order)?.loan;
    return ok(c, {
      vendors: FINANCERS,
      status: loan?.application,
      payment_duration: Number(order.payment_term),
      history: loan
        ? [
            {
              created_at: loan.at,
              status: APPLICATIONS[loan.application ?? 'pending_buyer'],
              notes: loan.rejected_reason,
              financier: financerOf(loan.slug)?.icon,
            },
          ]
        : [],
    });
  });
}

/** Orders that are open for one kind of financing, and whether the seller's documents suffice. */
function openOrders(api: Api, kind: (typeof KINDS)[number]) {
  api.get(PATHS[kind], (c) => {
    const found = filter(availableOf(c.var.account, kind), c.var.account, c.req.query());
    const answer = page(c, 'finances', found);
    // Called on the page's rows after paging, so rows of other pages aren't passed to it.
    showLoans(c.var.account, answer.finances);
    return ok(c, answer);
  });

  api.get(`${PATHS[kind]}/buyers`, (c) => {
    // Keyed by buyer id, so a buyer with several orders appears once, under the group name of the
    // last of them.
    const buyers = new Map(
      availableOf(c.var.account, kind).map(({ invoice_number = '', buyer_group = '' }) => [
        orderOf(c.var.account, invoice_number).users?._id,
        buyer_group,
      ]),
    );
    const finances = [...buyers]
      .map(([buyer_id, buyer_name]) => ({ buyer_id, buyer_name }))
      .filter(({ buyer_name }) => contains(buyer_name, c.req.query('keyword')));
    return ok(c, { finances });
  });

  api.get(`/seller/documents/check-${kind}-financing`, (c) => {
    const { account } = c.var;
    const documents = documentsOf(account);
    // Whoever gives them again is told again.
    if (documents !== 'completed') account.knowsFinancing[kind] = false;
    // Together with close-popup this shows the completion popup until it is closed, and again
    // after a check that found the documents incomplete, expired or in review.
    return c.json({
      [`status_document_${kind}_financing`]: documents,
      show_popup_completed: documents === 'completed' && !account.knowsFinancing[kind],
    });
  });
  api.post(`/seller/documents/close-popup-doc-${kind}-financing`, (c) => {
    c.var.account.knowsFinancing[kind] = true;
    return ok(c);
  });
}

function filter(list: AvailableLoan[], account: Account, query: Query) {
  const { keyword, status, buyer_id, sorttype } = query;
  // An order without a status is matched by the word is_null, and buyer_id may hold several ids
  // with commas between them.
  const found = list.filter(
    (one) =>
      (!status || (one.status ?? 'is_null') === status) &&
      (!buyer_id ||
        buyer_id
          .split(',')
          .includes(orderOf(account, one.invoice_number ?? '').users?._id ?? '')) &&
      contains(`${one.vso} ${one.buyer_name} ${one.buyer_group}`, keyword),
  );
  // Only the exact text DESC turns the order round; another non-empty value sorts ascending, and
  // none keeps the order of the list.
  const longest = sorttype === 'DESC' ? -1 : 1;
  return sorttype
    ? found.toSorted((a, b) => longest * ((a.payment_duration ?? 0) - (b.payment_duration ?? 0)))
    : found;
}

/** Lenders look at these three. */
const NEEDED = ['identity_file', 'npwp_file', 'nib_file'];

function documentsOf({ documents }: Account) {
  // A type without an entry, or one whose data was emptied by a deletion, yields undefined here,
  // which counts as incomplete below.
  const states = NEEDED.map(
    (type) => documents.find((one) => one.type === type)?.data?.approval_status,
  );
  // The order of the checks decides mixed cases: missing or 3 beats 4, and 4 beats 1. States 2, 4
  // and 1 give expired; 2, 2 and 1 give in_review; three times 2 gives completed.
  if (states.some((state) => !state || state === 3)) return 'incomplete';
  if (states.includes(4)) return 'expired';
  return states.includes(1) ? 'in_review' : 'completed';
}
