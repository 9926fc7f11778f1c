/*
 * Takes one tax invoice through issue, correction and cancellation, and reads the result back
 * through the API after each step. The requests share one marketplace that is reset before each
 * test, and every step builds on the one before.
 */
import { asker } from './ask.ts';
import { createMarketplace } from './marketplace.ts';

const market = createMarketplace();
const ask = asker(market);

beforeEach(() => market.reset());

test('an order’s tax invoice uses up a number, is corrected, then canceled', async () => {
  const { invoice_number } = market.act.taxInvoiceIsIssued('paidUntaxed');
  const [newest] = (await ask('GET', '/seller/efaktur/nsfp?status=created&nsfp_updated_at=desc'))
    .data.nsfpList;
  expect(newest).toMatchObject({ _id: 'nsfp-21', efaktur: { invoice_number } });

  const invoice = (await ask('GET', `/seller/efaktur/nsfp/${invoice_number}`)).data;
  const path = `/seller/efaktur/revision/${invoice.reference}`;
  // Goes to the invoice's reference, not its number, and sends all fields. The exact comparison
  // below therefore also fails if the correction changes anything but these two.
  await ask('POST', path, { ...invoice, signer: 'Siti', tarif_ppn: 12 });
  const revised = (await ask('GET', `/seller/efaktur/nsfp/${invoice_number}`)).data;
  expect(revised).toEqual({ ...invoice, signer: 'Siti', tarif_ppn: 12 });

  // Set before the cancellation, since the order read right after it must already be canceled.
  market.account().tax.asksBuyers = false;
  const reason = ['Kesalahan Alamat'];
  const done = await ask('PUT', `/seller/efaktur/cancel/${invoice_number}`, { reason });
  expect(done.data).toEqual({});
  const order = (await ask('GET', `/seller/transaction/orders/${invoice_number}`)).data;
  expect(order).toMatchObject({
    files: { ppn: '' },
    meta: { efaktur: { status: 'canceled', log: reason } },
  });
});
