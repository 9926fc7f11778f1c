/*
 * Drives accepting and refusing through the app against a sandbox marketplace, once from the
 * order's detail and once from a bare page that plays the list. The helper open prepares either
 * host and returns ways to read the order and the requests that would change it, so a test can
 * compare what the seller sees with what was sent. Several tests make the marketplace refuse,
 * delay or drop an answer first.
 */
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { orderChanges } from '../../../components/orders/orderChanges';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav } from '../../../core/navigation/navigation';
import { screenCode } from '../../../core/navigation/screenCode';
import { setIsNewUser } from '../../../core/session/profile';
import { asker } from '../../../sandbox/ask';
import type { PlanName } from '../../../sandbox/seed/plans';
import type { TransactionOrder } from '../../../services/types/order';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { OrderFlowSheets } from '../OrderFlowSheets';
import { useOrderFlows } from '../useOrderFlows';

/**
 * A variable of the module, because the page is mounted by the app and gets no order from the
 * test. The buttons read it when they are pressed, so a test can put another order in its place
 * midway.
 */
let shown: TransactionOrder = {};

function Card({ reload }: { reload: () => void }) {
  const flows = useOrderFlows({ name: 'list', reload });
  // The page reloads for changes announced through orderChanges as well as for those its own flows
  // report; what add returns serves as the effect's clean-up.
  useEffect(() => orderChanges.add(reload), [reload]);
  return (
    <>
      <ButtonMain title="Terima" onPress={() => flows.decision.validateAcceptOrder(shown)} />
      <ButtonMain title="Tolak" onPress={() => flows.decision.openModal('reject', shown)} />
      <OrderFlowSheets flows={flows} />
    </>
  );
}

/** The order on its detail, or on a page in place of the list. */
async function open(plan: PlanName, host: 'detail' | 'list' = 'detail') {
  const callback = jest.fn();
  const transaction_id = invoiceOf(plan);
  // Has to come before the app is opened, since the app starts on the very screen that is replaced
  // here.
  if (host === 'list') screenCode.know({ help: async () => () => <Card reload={callback} /> });
  const app =
    host === 'list'
      ? await openApp('help', { signedIn: true })
      : await openApp('detailTransaction', {
          signedIn: true,
          from: 'about',
          params: { transaction_id, callback },
        });
  // As it was loaded: the marketplace goes on with its own.
  shown = structuredClone(app.market.order(plan));
  return {
    ...app,
    callback,
    // Reads the marketplace's present order at each call, whereas shown stays the copy that was
    // taken on opening.
    order: () => app.market.order(plan),
    // Keeps the requests that aren't GET and have this invoice in their path, each cut to method,
    // last part of the path and body. An acceptance becomes ['POST', 'process-seller', {}]; the
    // flagging of an agreement is left out.
    changes: () =>
      app.market.control
        .requests()
        .filter(({ method, path }) => method !== 'GET' && path.includes(transaction_id))
        .map(({ method, path, body }) => [method, path.split('/').at(-1), body]),
  };
}

test('an order is accepted once, and its opener is called', async () => {
  const app = await open('newByQris');
  await app.press('Terima Pesanan');
  await app.waitFor('Terima Pesanan?');
  // The same words stand on the detail's button and in the dialog: the first press asks, this one
  // confirms.
  await app.press('Terima Pesanan');
  await app.waitFor('Berhasil mengubah status pesanan.');
  expect(app.changes()).toEqual([['POST', 'process-seller', {}]]);
  expect(app.order().status_id).toBe(5);
  await app.waitUntilGone('Tolak Pesanan');
  expect(app.callback).toHaveBeenCalledTimes(1);
});

test('an order is rejected for a reason of the seller’s own', async () => {
  const app = await open('newTempo');
  await app.press('Tolak Pesanan');
  // 'Stok Habis' is the reason already chosen, so pressing it opens the list, where the other one
  // is picked.
  await app.press('Stok Habis');
  await app.press('Alasan Lainnya');
  await app.type('Masukkan alasan penolakan', 'Gudang tutup');
  await app.press('Konfirmasi');
  await app.waitFor('Berhasil mengubah status pesanan.');
  // The seller's own words are sent, and not the name of the reason they were written under.
  expect(app.changes()).toEqual([
    ['PUT', 'process', { process: false, reject_reason: 'Gudang tutup' }],
  ]);
});

test('what only closes a question about a service doesn’t promise to reject it', async () => {
  const app = await open('newService');
  // Each button is paired with the text that shows its question is open. The first is a pattern
  // because only the beginning of that text is compared.
  for (const [button, question] of [
    ['Mulai Pengerjaan', /^Waktu pengerjaan akan dimulai/],
    ['Tolak Pesanan', `Anda akan menolak pesanan \n${app.order().sales_order_number}`],
  ] as const) {
    await app.press(button);
    await app.waitFor(question);
    await app.press('Nanti Saja');
    await app.waitUntilGone(question);
  }
  expect(app.changes()).toEqual([]);
});

test('what was written to reject an order stays for another try, and for no other order', async () => {
  const app = await open('newTempo', 'list');
  const path = '/seller/transaction/orders/:invoice/process';
  // Refuses one request only, so the later refusal of the other order gets through.
  app.market.control.route({ method: 'PUT', path, refuse: 'Server penuh', times: 1 });
  await app.press('Tolak');
  await app.press('Stok Habis');
  await app.press('Alasan Lainnya');
  await app.type('Masukkan alasan penolakan', 'Pembeli menunggak');
  await app.press('Konfirmasi');
  await app.waitFor('Server penuh');
  await app.press('Tolak');
  // The reason is still the one picked before the failed try, without opening the list again.
  await app.waitFor('Alasan Lainnya');
  await app.press('Nanti Saja');

  // Another order takes the place of the first, and its refusal has to start from the preset
  // reason again.
  shown = structuredClone(app.market.order('newByGpn'));
  await app.press('Terima');
  await app.press('Kembali');
  await app.press('Tolak');
  await app.waitFor('Stok Habis');
  await app.press('Konfirmasi');
  await app.waitFor('Berhasil mengubah status pesanan.');
  expect(app.market.order('newByGpn').logs[0]?.notes).toBe('Stok Habis');
});

test('a card’s fee is agreed to before, and never asked for twice', async () => {
  const app = await open('newByGpn');
  await app.press('Terima Pesanan');
  await app.press('Saya mengerti dan setuju dengan ketentuan ini.');
  await app.press('Terima Pesanan');
  // The third press on these words: the first opens the terms, the second agrees to them, and this
  // one answers the question that follows.
  await app.press('Terima Pesanan');
  await app.waitFor('Berhasil mengubah status pesanan.');
  expect(app.changes()).toHaveLength(1);
  // A single request remembers the agreement. The question after it doesn't bring the terms back.
  expect(app.market.control.requests('/seller/profile/flagging')).toMatchObject([
    { body: { flagging: 'kki_payment_modal' } },
  ]);
});

test('a refusal is shown in a dialog, and the order shows as it is', async () => {
  const app = await open('newByQris');
  app.market.control.route({
    method: 'POST',
    path: '/seller/fulfillment/orders/:invoice/process-seller',
    refuse: 'Pesanan sudah dibatalkan pembeli',
  });
  await app.press('Terima Pesanan');
  await app.press('Terima Pesanan');
  await app.waitFor('Terdapat Kesalahan');
  expect(app.sees('Pesanan sudah dibatalkan pembeli')).toBe(true);
  // The order changes while the dialog is open. Once the dialog is closed the detail must show the
  // cancelled order, which has no button to accept it.
  app.market.act.buyerCancels('newByQris');
  await app.press('Mengerti');
  await app.waitUntilGone('Terdapat Kesalahan');
  await app.waitUntilGone('Terima Pesanan');
});

test('who leaves before the answer finds the list right, and no order on the next detail', async () => {
  const app = await open('newByQris');
  const path = '/seller/fulfillment/orders/:invoice/process-seller';
  // The answer takes 800 ms and the seller goes back after 400, so it arrives when the detail is
  // already gone.
  app.market.control.route({ method: 'POST', path, delayMs: 800 });
  await app.press('Terima Pesanan');
  await app.press('Terima Pesanan');
  await settle(400);
  await act(async () => nav.goBack());
  // Away from the detail, the message names the order, as the seller no longer has it in view.
  await app.waitFor(`Pesanan ${app.order().sales_order_number} sudah diterima.`);
  await settle(300);
  expect(app.callback).toHaveBeenCalledTimes(1);
  // The late answer must not put the order back into the store, or the next detail would begin
  // with it.
  expect(app.store.getState().transaction.detailTransaction.data).toEqual({});
});

test('a change that the buyer asked for is accepted', async () => {
  const app = await open('changeAsked');
  await app.press('Terima');
  await app.waitFor('Terima Perubahan');
  await app.press('Konfirmasi');
  await app.waitFor('Status pesanan telah diubah');
  // The path of this request ends with the invoice itself, so that is what stands in the second
  // place.
  expect(app.changes()).toEqual([['PUT', invoiceOf('changeAsked'), { approve: true }]]);
  await settle(300);
  expect(app.callback).toHaveBeenCalledTimes(1);
});

test('on the list the sheet waits for the answer, which reloads the list', async () => {
  const app = await open('newByQris', 'list');
  const path = '/seller/fulfillment/orders/:invoice/process-seller';
  app.market.control.route({ method: 'POST', path, delayMs: 1000 });
  await app.press('Terima');
  await app.press('Terima Pesanan');
  await settle(600);
  // Pressed about 600 ms into an answer that takes 1000: the sheet has to stay open until the
  // answer is there.
  await app.press('Nanti Saja');
  expect(app.sees('Terima Pesanan?')).toBe(true);
  await app.waitFor('Berhasil mengubah status pesanan.');
  expect(app.sees('Terima Pesanan?')).toBe(false);
  // An array matches { length: 1 } if it has one entry, so this asks for one request and one
  // reload.
  expect([app.changes(), app.callback.mock.calls]).toMatchObject([{ length: 1 }, { length: 1 }]);
});

test('on the list a refusal changes nothing', async () => {
  const app = await open('newByQris', 'list');
  const path = '/seller/transaction/orders/:invoice/process';
  const refuse = 'Pesanan sudah dibatalkan pembeli';
  app.market.control.route({ method: 'PUT', path, refuse, times: 1 });
  await app.press('Tolak');
  await app.press('Konfirmasi');
  await app.waitFor(refuse);
  await settle(300);
  // The order itself is as it was, so there is nothing to reload, unlike in the next test, where
  // its status has moved on.
  expect(app.callback).not.toHaveBeenCalled();
});

test('an order that another phone has accepted is refused, and the list shows it as it is', async () => {
  const app = await open('newByQris', 'list');
  const { invoice_number } = app.order();
  const path = `/seller/fulfillment/orders/${invoice_number}/process-seller`;
  // Sends the acceptance straight to the marketplace, past the app, whose page still holds the
  // order as new.
  await asker(app.market)('POST', path);
  await app.press('Terima');
  await app.press('Terima Pesanan');
  await app.waitFor('Pesanan sudah diproses');
  await settle(300);
  expect(app.callback).toHaveBeenCalledTimes(1);
});

test('what nobody could find out is said so, and the next try looks before it sends', async () => {
  const app = await open('newByQris', 'list');
  const { control } = app.market;
  const accept = async () => {
    await app.press('Terima');
    await app.press('Terima Pesanan');
  };
  const path = '/seller/fulfillment/orders/:invoice/process-seller';
  // The marketplace carries out the acceptance, but its answer is lost.
  control.route({ method: 'POST', path, drop: 'after', times: 1 });
  const detail = '/seller/transaction/orders/:invoice';
  // The detail can't be loaded either, so the app has no way to learn how the acceptance ended and
  // has to say that it may have worked.
  control.route({ method: 'GET', path: detail, drop: true });
  await accept();
  await app.waitFor(/^Pesanan VSO-0001 mungkin sudah diterima/);
  control.clearRoutes();
  await accept();
  await app.waitFor('Berhasil mengubah status pesanan.');
  // The second try finds the order accepted and reports success without another request, so the
  // first one remains the only one.
  expect(app.changes()).toHaveLength(1);
});

test('the walkthrough leads a new seller through accepting, and sends nothing', async () => {
  // The flags are one object shared by the tests of this file, so it is set back below once the
  // walkthrough has closed.
  FEATURE_FLAG.WALKTHROUGH_NEW_USER = true;
  const app = await open('newByQris');
  await act(async () => app.store.dispatch(setIsNewUser(true)));
  await app.press('Selanjutnya');
  await app.waitFor('Konfirmasi Terima Pesanan');
  // Ends the walkthrough at the confirming button. The dialog closes without an acceptance being
  // sent.
  await app.press('Selesai');
  await app.waitUntilGone('Terima Pesanan?');
  FEATURE_FLAG.WALKTHROUGH_NEW_USER = false;
  expect(app.changes()).toEqual([]);
  // That the walkthrough was seen is kept with the seller's account, not just in the app's state.
  expect(app.market.account().user.seller?.flagging).toContain('new_order_trx_detail');
});
