/*
 * Runs the loop of live.ts on fake timers and checks who answers the seller, when, and when nobody
 * does. Each test starts from a reset marketplace with the loop already going, changes the records
 * by requests or directly, and then moves the clock. The waits are counted from the first look
 * that notices something, and looks come once a second, so the tests leave some slack.
 */
import { asker } from '../ask.ts';
import { messagesOf, newestIn, roomOf, writeMessage } from '../chatRoom.ts';
import { createMarketplace } from '../marketplace.ts';
import { newSeed } from '../seed/accounts.ts';
import { live } from './live.ts';

const market = createMarketplace();
let stop = () => {};

beforeEach(() => {
  // These stay real so that awaited requests can finish while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  market.reset();
  // Must follow the reset: whatever waits at this moment is noted as waiting for ever and gets no
  // answer.
  stop = live(market);
});

afterEach(() => {
  stop();
  jest.useRealTimers();
});

const pushed = () =>
  market.control.pushesSince(0, 'phone').messages.map(({ message }) => message.notification?.title);

test('a new order comes in with its message, and what waits from the start goes on waiting', () => {
  const before = market.account().orders.length;
  // Longer than the 20 seconds to the first order, but nobody is signed in, and each look then
  // puts that order off again.
  jest.advanceTimersByTime(25_000);
  expect(market.account().orders).toHaveLength(before);
  market.signIn();
  market.account().devices.push('phone');
  jest.advanceTimersByTime(25_000);
  expect(market.account().orders).toHaveLength(before + 1);
  expect(market.account().orders[0]).toMatchObject({ status_id: expect.any(Number) });
  expect(pushed()).toEqual(['Pesanan Baru']);
  // This order was on its way before the loop began, so the courier doesn't deliver it.
  expect(market.order('sent').status_id).toBe(6);
});

test('what the seller hands on gets its answer after some seconds', async () => {
  const ask = asker(market);
  const order = market.order('accepted');
  const path = `/seller/transaction/orders/${order.invoice_number}/send-order`;
  await ask('PUT', path, { seller_delivery_type: 'pickup' });
  expect(order.status_id).toBe(37);
  await ask('PATCH', '/seller/documents/npwp_file', { doc_number: '098765432109000' });
  await ask('POST', '/seller/finance/po-financing/request-access');
  const { roomId, conversation } = roomOf(market.cloud, 'seller-majujaya', 'buyer-rina');
  const message = { roomId, messageCollectionId: conversation, message: 'Hari ini dikirim' };
  await ask('POST', '/chat-core/send-message', message);

  // Less than the patience of eight seconds, so nothing is answered yet.
  jest.advanceTimersByTime(5000);
  expect(order.status_id).toBe(37);
  // A change of status starts a new wait of eight seconds. Pickup and delivery one after the other
  // still fit into thirty.
  jest.advanceTimersByTime(30_000);
  expect(order.status_id).toBe(7);
  expect(market.account().user.seller?.npwp).toBe('098765432109000');
  expect(market.account().poAccess.allowed).toBe(true);
  expect(newestIn(market.cloud, roomId)?.data.userId).toBe('buyer-rina');
  // Now it waits for the seller again.
  jest.advanceTimersByTime(60_000);
  expect(order.status_id).toBe(7);
});

test('a new company is taken in with its papers', () => {
  market.reset('new');
  const account = market.account();
  const company = { _id: 'seller-siti', name: 'CV Rahayu Catering', status: 1, flagging: [] };
  account.user.seller = company;
  const card = account.documents.find(({ type }) => type === 'identity_file');
  Object.assign(card?.data ?? {}, { _id: 'document-identity_file', approval_status: 1 });
  jest.advanceTimersByTime(12_000);
  expect(company.status).toBe(3);
  expect(card?.data?.approval_status).toBe(2);
});

test('a received order leaves the seller time for his tax invoice, then gets one while a number is free', async () => {
  market.control.setRemoteConfig({ efaktur_user_whitelist: 'all' });
  const { tax } = market.account();
  // Leaves so few free numbers that they run out after two orders. The third one below stays at 7.
  tax.nsfp = tax.nsfp.filter(({ serial_number = '' }) => !/2[3-5]$/.test(serial_number));
  const receive = (plan: 'sent' | 'sentTempo' | 'onTheWayPaid') => {
    const order = market.act.courierDelivers(plan);
    jest.advanceTimersByTime(4 * 60_000);
    expect(order.status_id).toBe(7);
    // Together 305 seconds, just over the patience of 300. The few left are too short for the
    // buyer to accept the new bill, which takes another eight.
    jest.advanceTimersByTime(65_000);
    return order;
  };
  // Prepaid, so it goes straight to 21. The order on credit below goes to 18 instead.
  expect(receive('sent')).toMatchObject({ status_id: 21, fund: 61, is_tax_invoice_exists: true });
  const billed = receive('sentTempo');
  expect(billed).toMatchObject({ status_id: 18, is_tax_invoice_exists: true });
  const late = await asker(market)('POST', `/payment/send-invoice/${billed.invoice_number}`, {});
  expect(late.message).toBe('Faktur pajak pesanan ini sudah ada');
  expect(receive('onTheWayPaid').status_id).toBe(7);
  expect(market.order('received').status_id).toBe(7);
});

test("each seller's buyers answer that seller, and only once", () => {
  const first = market.account();
  const [second] = newSeed();
  if (!second) throw new Error('The seed is empty');
  second.user.seller = { _id: 'seller-siti', name: 'CV Rahayu Catering', status: 3, flagging: [] };
  market.state.accounts.push(second);
  const written = ({ user }: typeof first) =>
    messagesOf(
      market.cloud,
      roomOf(market.cloud, user.seller?._id ?? '', 'buyer-rina').conversation,
    );
  const before = written(first).length;
  const { conversation } = roomOf(market.cloud, 'seller-siti', 'buyer-rina');
  const siti = { id: 'seller-siti' };
  writeMessage(market.cloud, conversation, siti, { key: second.chatKey, message: 'Halo' });
  jest.advanceTimersByTime(30_000);
  // Thirty seconds would be enough for a second reply. There is just one, because the buyer's own
  // message is now the newest.
  expect(
    written(second)
      .map(({ data }) => data.userId)
      .toSorted(),
  ).toEqual(['buyer-rina', 'seller-siti']);
  expect(written(first)).toHaveLength(before);
});
