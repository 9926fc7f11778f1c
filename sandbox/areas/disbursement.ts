/*
 * Shows the income from orders and pays it out to the seller's bank. An order's fund state decides
 * where its money stands: 61 and 64 make up the balance, and a withdrawal moves those orders to 62
 * and links them to the payout. The balance and the history are derived from orders and
 * withdrawals on request, so no separate sum has to be kept in step. The remaining routes list,
 * count and show orders by fund state.
 */
import { isWithin } from '../clock.ts';
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { moveFund } from '../orderFlow.ts';
import { contains, ok, page, Refusal, refuse } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { INCOME_INFO } from '../seed/banks.ts';
import type { Order } from '../seed/order.types.ts';
import { type Fund, FUNDS } from '../seed/statuses.ts';
import type { FundDisbursementOrder, SellerIncome } from '../seed/types.ts';
import { incomeOf, withdrawal } from '../seed/withdrawals.ts';
import { useAccess } from './authorisation.ts';
import { askedOrder } from './orders.ts';

/** In the balance: what has come in, and what a failed payout gave back. */
const inBalance = ({ orders }: Account) => orders.filter(({ fund }) => fund === 61 || fund === 64);

/** The income of finished orders, and its way to the seller's bank. */
export function disbursement(api: Api) {
  const income = '/disbursement/seller/seller-income';

  api.get(`${income}/balance`, (c) => ok(c, { balance: incomeOf(inBalance(c.var.account)) }));
  api.get(`${income}/info`, (c) => ok(c, INCOME_INFO));

  api.get(`${income}/history`, (c) => {
    const { type, status, start_date, end_date } = c.req.query();
    // A filter that wasn't sent lets entries pass. An entry without a time is compared as empty
    // text.
    const found = historyOf(c.var.account).filter(
      (entry) =>
        same(type, entry.type) &&
        same(status, entry.status) &&
        isWithin(entry.updatedAt ?? '', start_date, end_date),
    );
    return ok(c, page(c, 'sellerIncome', found));
  });

  api.post(`${income}/withdraw`, async (c) => {
    const { access_token } = await input(c, { access_token: 'text' });
    const { account } = c.var;
    const { bank } = account;
    if (!bank) return refuse(c, 'Rekening bank belum ada');
    // The same list gives the amount and is moved below, so the payout covers exactly the orders
    // that leave the balance.
    const orders = inBalance(account);
    if (orders.length === 0) return refuse(c, 'Saldo Pendapatan kosong');
    // The access token is checked after the bank and the balance, and before the first change to
    // the account.
    useAccess(account, access_token, 'WITHDRAW_SELLER_INCOME_BALANCE');
    // A changed account is paid already while the admins look at the change.
    const payout = withdrawal(incomeOf(orders), { ...bank, ...bank.changes?.new_data });
    account.withdrawals = [payout, ...account.withdrawals];
    // The payout's id on the order tells which withdrawal took it. In state 62 the order no longer
    // counts in the balance, so a second withdrawal can't include it again.
    for (const order of orders) {
      order.payout_id = payout.disbursement_id;
      moveFund(order, 62, 'PROCESSED');
    }
    return ok(c, payout, 'Penarikan saldo berhasil diajukan');
  });

  api.get('/seller/disbursement/orders', (c) => {
    const { order_status, keyword } = c.req.query();
    // Orders without a fund state are left out. Despite its name, order_status is compared with
    // the fund state, as text because it comes from the query.
    const found = c.var.account.orders.filter(
      (order) =>
        order.fund &&
        (!order_status || String(order.fund) === order_status) &&
        contains(
          `${order.buyer_name} ${order.sales_order_number} ${order.products[0]?.name}`,
          keyword,
        ),
    );
    return ok(c, page(c, 'funds_disbursement_order_list', found.map(fundRow)));
  });

  api.get('/seller/disbursement/orders/summary', (c) => {
    // The list starts from the known states, so a state without orders is still shown, with count
    // 0. Object keys are text and are turned back into numbers for the comparison.
    const summary = Object.entries(FUNDS).map(([id, name]) => ({
      status: { id: Number(id), name },
      count: c.var.account.orders.filter(({ fund }) => fund === Number(id)).length,
    }));
    return ok(c, { summary });
  });

  api.get('/seller/disbursement/orders/:invoice', (c) => {
    const order = askedOrder(c);
    // An order can exist without a fund state, and then there is nothing to show for it.
    if (!order.fund) throw new Refusal('Pendapatan pesanan ini belum dicairkan');
    const { invoice_number } = order;
    return ok(c, { purchase_order: { invoice_number, order_shipment_status: fundOf(order.fund) } });
  });
}

/**
 * Case is ignored, so "success" finds "Success"; a missing value matches just an empty wish.
 */
const same = (wanted: string | undefined, value = '') =>
  !wanted || wanted.toLowerCase() === value.toLowerCase();

const fundOf = (fund: Fund) => ({ id: fund, name: FUNDS[fund] });

function fundRow(order: Order): FundDisbursementOrder {
  // The field order_shipment_status carries the fund state, and stays undefined for an order
  // without one.
  return {
    invoice_number: order.invoice_number,
    order_shipment_status: order.fund && fundOf(order.fund),
    name: order.users?.profile?.name,
    sales_order_number_vso: order.sales_order_number,
    payment_type: order.payment_type,
    payment_term: order.payment_term,
    product_type: order.product_type,
    buyer_name: order.buyer_name,
    order_details: order.products,
  };
}

/** What came into the balance and what left it, newest first. */
function historyOf({ orders, withdrawals }: Account): SellerIncome[] {
  // Orders that were paid out still count as income, because the payout has an entry of its own.
  // Income of 100 that was withdrawn thus shows twice: as income and as withdrawal.
  const incomes = orders
    .filter(({ fund }) => fund && fund !== 63)
    .map((order) => ({
      type: 'Income',
      amount: incomeOf([order]),
      status: 'Success',
      updatedAt: order.earnedAt,
      purchase_order_number: order.purchase_order_number,
      invoice_number: order.invoice_number,
    }));
  // Times are compared as text, which needs one sortable format in both lists. Entries without a
  // time come last.
  return [...incomes, ...withdrawals].toSorted((a, b) =>
    (b.updatedAt ?? '').localeCompare(a.updatedAt ?? ''),
  );
}
