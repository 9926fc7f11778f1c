import { paymentTypeTrx } from '../../../../foundation/constants/orders';
import { choicesOf, courierOptions, rangeLabel, ticks, toggle } from './ticks';

const payments = (...pressed: string[]) =>
  pressed.reduce<readonly string[]>((titles, title) => toggle(paymentTypeTrx, titles, title), []);

test.each([
  [['Semua Pembayaran'], ['Semua Pembayaran', 'Langsung', 'Tempo']],
  [
    ['Langsung', 'Tempo'],
    ['Semua Pembayaran', 'Langsung', 'Tempo'],
  ],
  [['Semua Pembayaran', 'Tempo'], ['Langsung']],
  [['Semua Pembayaran', 'Semua Pembayaran'], []],
])('after %p these payments are ticked: %p', (pressed, ticked) => {
  expect(payments(...pressed)).toEqual(ticked);
});

test('what is ticked becomes the query of all lists', () => {
  const couriers = courierOptions([{ courier_name: 'Kilat' }, { courier_name: 'Pos' }]);
  const day = new Date(2026, 7, 1, 12);
  const chosen = {
    ...ticks.get(),
    sort: 'Nominal Terkecil',
    payment: payments('Langsung', 'Tempo'),
    courier: ['Ambil Ditempat', 'Kilat'],
    start: day,
  };
  expect(choicesOf(chosen, couriers).map(({ param }) => param)).toEqual([
    { price_filter: 'ASC' },
    { payment_type: 'prepaid,postpaid' },
    { shipping_agency_name: 'Kilat,Ambil Ditempat' },
    { date_start: '2026-08-01 00:00:00 ' },
    { date_end: '2026-08-01 23:59:59 ' },
  ]);
  expect(rangeLabel(chosen)).toBe('2026-08-01');
  expect(rangeLabel({ ...chosen, end: day })).toBe('01-08-2026 - 01-08-2026');
  expect(choicesOf(ticks.get(), couriers)).toEqual([]);
});
