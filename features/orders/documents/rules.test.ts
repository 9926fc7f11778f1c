/*
 * Checks the rules behind the order documents as plain functions, without rendering a screen: who
 * is paid, how a status is named, who signs the hand-over report and how a tax change is marked.
 * The tables share a few small fixtures that are spread and overridden per case, so a change to
 * one of them reaches several tests.
 */
import type { TransactionOrder } from '../../../services/types/order';
import type { PaymentInformation } from '../../../services/types/payment';
import { sidesOf, taxesOf } from './change/sides';
import { receiverOf, statusOf } from './invoice/invoiceFacts';
import { partiesOf } from './parties';

const buyer = { buyer: { type: 'group', name: 'PT Cahaya' }, profile: { name: 'Agus' } };
/**
 * Differs from buyer in the type alone. The company name stays, so the expected "Agus" proves that
 * the choice goes by type and not by which name is present.
 */
const person = { ...buyer, buyer: { type: 'retail', name: 'PT Cahaya' } };
/**
 * Called without an argument it would give a payment_info whose gateway is undefined.
 */
const by = (payment_gateway?: string): PaymentInformation => ({
  buyer,
  payment_info: { payment_gateway },
});

test.each([
  [{}, { owner: 'VornaUMKM ', biller: 'Dravik' }],
  [by('xendit'), { owner: 'VornaUMKM PT Cahaya', biller: 'Xendit' }],
  [
    { ...by('xendit'), buyer: person },
    { owner: 'VornaUMKM Agus', biller: 'Xendit' },
  ],
  [by('dompet'), { owner: 'VornaUMKM ', biller: 'Dompet' }],
])('%j is paid to %j', (payment, receiver) => {
  expect(receiverOf(payment)).toEqual(receiver);
});

test('an invoice calls a new order by the marketplace’s name', () => {
  // All three statuses carry the same name, so a different result can only come from the id: 3
  // keeps the given name, 8 and 18 are replaced.
  const names = [3, 8, 18].map((id) => statusOf({ status: { id, name: 'Disetujui' } }));
  expect(names).toEqual(['Disetujui', 'Pesanan Baru', 'Kirim Tagihan']);
});

test.each<[string, TransactionOrder, object]>([
  [
    'a company of a group',
    { users: { buyer: { ...buyer.buyer, bumn: 'Grup Cahaya' }, profile: buyer.profile } },
    { receiver: 'Grup Cahaya', buyer: { name: 'Agus', company: 'PT Cahaya\nGrup Cahaya' } },
  ],
  [
    'a company whose group has no name',
    { users: { buyer: { ...buyer.buyer, bumn: '' } }, shipping_address: { recipient: 'Rina' } },
    { receiver: 'Rina', buyer: { address: '', signature: ['PT Cahaya', undefined] } },
  ],
  [
    'anybody else',
    {
      shipping_address: {
        recipient: 'Rina',
        recipient_phone: '0812',
        address: 'Jl. Melati 1',
        city: 'KOTA SURABAYA',
        zipcode: '60293',
      },
    },
    {
      receiver: 'Rina',
      buyer: { phone: '0812', address: 'Jl. Melati 1,\nKota Surabaya, 60293' },
    },
  ],
])('the hand-over report names %s', (_, order, parties) => {
  // toMatchObject compares only the fields a case lists; the rest of the report's parties go
  // unchecked.
  expect(partiesOf(order)).toMatchObject(parties);
});

const taxed = { ppn_status: true, pph_label: 'pph22' };
/**
 * The wish and the old data differ in PPN alone, so PPH has to stay unmarked on both sides.
 */
const wish = { products: [{ ppn: false, pph_label: 'pph22' }] };
const was = { products: [{ ppn: true, pph_label: 'pph22' }] };

test.each([
  ['change-requested', taxed, 'Ya*', 'Tidak*'],
  ['change-rejected', taxed, 'Ya*', 'Tidak*'],
  // The order has the buyer's figures by now.
  ['change-approved', { ...taxed, ppn_status: false }, 'Ya*', 'Tidak'],
])('a change in status %s shows PPN before and after', (slug, product, before, after) => {
  const changes = { old_data: was, requested_data: wish };
  // The product holds the order's present figures and changes the two snapshots. For an approved
  // change the product already has ppn_status false, and only the side before is expected to be
  // marked.
  const order: TransactionOrder = { status: { slug }, products: [product], changes };
  const sides = sidesOf(order);
  // slice(6) cuts a lead as long as "PPH : ", leaving "Ya" or "Tidak", and a marked text gets an
  // asterisk. So "Ya*" means yes and marked.
  const seen = [sides.before, sides.after].map((side) => {
    const [ppn, pph] = taxesOf(order, side, 0);
    expect(pph).toEqual({ text: 'PPH : pph22', isMarked: false });
    return `${ppn?.text.slice(6)}${ppn?.isMarked ? '*' : ''}`;
  });
  expect(seen).toEqual([before, after]);
});
