/*
 * Checks the rules behind an order card: which buttons and menu entries it offers, whether it has
 * an action area or a countdown, and how the outcome of an automatic tax invoice is read. The
 * orders are bare objects with just the fields that a rule looks at. Handlers are replaced by a
 * recorder, so a test can press a button and compare what was called. Feature switches live in one
 * shared object, which is restored after each test.
 */
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { getEFakturMessage, getEfakturStatus } from '../../../foundation/efaktur';
import type { TransactionOrder } from '../../../services/types/order';
import type { OrderActionCallbacks } from './callbacks.types';
import { getButtonDisplay, getButtonItem, getShowBadge } from './cardRules';

/**
 * The copy is taken while the module loads, before a test can change a switch.
 */
const flags = { ...FEATURE_FLAG };
// Values are written back into the same object, because the rules hold a reference to it. The void
// keeps the hook from returning that object to Jest.
afterEach(() => void Object.assign(FEATURE_FLAG, flags));

/** What the caller of the rules sees: which of its handlers ran, with what. */
function caller(data: Partial<OrderActionCallbacks['data']> = {}) {
  const calls: unknown[][] = [];
  // Any property read from this proxy is a function that records its own name and arguments, so a
  // new handler needs no stub. As action and func share the proxy, a record doesn't tell which of
  // the two groups it came from.
  const handlers = new Proxy(
    {},
    {
      get:
        (_, name) =>
        (...args: unknown[]) =>
          calls.push([name, ...args]),
    },
  );
  // The row's data is spread last and overrides the defaults. The cast is needed because the
  // proxy's target is an empty object without the handlers' types.
  const callbacks = {
    action: handlers,
    func: handlers,
    data: { isNonPkp: false, isShippingSubscription: false, ...data },
  } as OrderActionCallbacks;
  return { calls, callbacks };
}

/**
 * Spread into an order, this sets the whole shipment key and would replace a shipment written
 * before it.
 */
const automatic = { shipment: { efaktur: { status: 'faktur otomatis', log: '' } } };
const INVOICE = 'INV-1';

/**
 * In the labels a trailing * marks a primary button. The handlers are listed in the order in which
 * they run.
 */
type Row = [
  what: string,
  order: TransactionOrder,
  data: Partial<OrderActionCallbacks['data']>,
  labels: string[],
  /** The handlers that the first button runs. */
  runs: string[],
];

// Rows with the same status_id show what else matters. Status 38 with 'Kurir Pribadi' asks for a
// proof of receipt and with 'kilat' offers tracking, but a shipping subscription gives tracking
// even with 'Kurir Pribadi'.
test.each<Row>([
  ['a new order', { status_id: 3 }, {}, [], []],
  ['accepted goods', { status_id: 5 }, {}, ['Kirim Pesanan*'], ['handleShipment']],
  [
    'goods whose shipping isn’t paid',
    { status_id: 5, shipment: { is_inprogress_payment_shipping_seller: true } },
    {},
    ['Bayar Pengiriman*'],
    ['handleShipment'],
  ],
  [
    'an accepted service',
    { status_id: 5, product_type: 'Jasa' },
    {},
    ['Selesaikan Pekerjaan'],
    ['setShowModalJasa', 'setInvoiceJasa'],
  ],
  ['received', { status_id: 7 }, {}, ['Unggah Faktur Pajak*'], ['handleReUploadTax']],
  [
    'received, no PKP',
    { status_id: 7 },
    { isNonPkp: true },
    ['Kirim Tagihan*'],
    ['handleUploadPpn'],
  ],
  [
    'received by the government',
    { status_id: 7, users: { buyer: { type: 'klpd' } } },
    {},
    ['Kirim Tagihan*'],
    ['handleUploadPpn'],
  ],
  ['billed', { status_id: 18 }, {}, ['Chat Pembeli'], ['onSubmitChat']],
  [
    'paid, owes its tax invoice',
    { status_id: 21, files: { ppn: '' } },
    {},
    ['Unggah Faktur Pajak*'],
    ['handleReUploadTax'],
  ],
  ['paid, without a word of a tax invoice', { status_id: 21 }, {}, [], []],
  ['paid, no PKP', { status_id: 21, files: { ppn: '' } }, { isNonPkp: true }, [], []],
  [
    'paid by the government',
    { status_id: 21, files: { ppn: '' }, users: { buyer: { type: 'klpd' } } },
    {},
    [],
    [],
  ],
  [
    'paid, its payout refused',
    { status_id: 21 },
    { detailTransaction: { disbursement_status: { code: 'WRONG_BANK_ACCOUNT' } } },
    ['Ubah Rekening'],
    ['handleOnPress', 'setSelectedItem'],
  ],
  [
    'change asked for',
    { status_id: 30 },
    {},
    ['Tolak Perubahan', 'Terima Perubahan*'],
    ['openModal'],
  ],
  ['change accepted', { status_id: 31 }, {}, ['Unggah Faktur Pajak*'], ['handleUploadPpn']],
  ['change refused', { status_id: 32 }, {}, ['Unggah Faktur Pajak*'], ['handleUploadPpn']],
  [
    'automatic tax invoice asked for again',
    { status_id: 35, files: { ppn: 'file.pdf' }, ...automatic },
    {},
    ['Unggah Ulang Faktur Pajak*', 'Batalkan Faktur'],
    ['handleReUploadTax'],
  ],
  [
    'ready',
    { status_id: 37 },
    {},
    ['Upload Bukti Kirim*'],
    ['setSelectedInvoice', 'setModalDeliveryProof'],
  ],
  [
    'on its way by the seller',
    { status_id: 38, shipment: { shipping_agency: 'Kurir Pribadi' } },
    {},
    ['Upload Bukti Penerimaan*'],
    ['setSelectedItem', 'setModalDeliveryReceipt'],
  ],
  [
    'on its way by a courier',
    { status_id: 38, shipment: { shipping_agency: 'kilat' } },
    {},
    ['Lacak*'],
    ['setSelectedItem', 'setModalTrackAwb'],
  ],
  [
    'on its way by subscription',
    { status_id: 38, shipment: { shipping_agency: 'Kurir Pribadi' } },
    { isShippingSubscription: true },
    ['Lacak*'],
    ['setSelectedItem', 'setModalTrackAwb'],
  ],
])('%s', (_what, order, data, labels, runs) => {
  const { calls, callbacks } = caller(data);
  const { buttonConfig } = getButtonItem({ invoice_number: INVOICE, ...order }, callbacks);
  // Comparing whole arrays also fixes the number of buttons and their order: for status 30 the
  // refusal must come before the primary acceptance.
  expect(buttonConfig.map(({ label, isPrimary }) => label + (isPrimary ? '*' : ''))).toEqual(
    labels,
  );
  // A row without buttons presses nothing, so its list of calls stays empty and matches the empty
  // runs.
  buttonConfig[0]?.onPress();
  expect(calls.map(([name]) => name)).toEqual(runs);
});

test('the menu of a billed order appears with the switches that its entries need', () => {
  const order = { status_id: 18, invoice_number: INVOICE, ...automatic };
  const { calls, callbacks } = caller();
  // The menu is built anew on each call; a stored result would still show the switches as they
  // were before the change below.
  const menu = () => getButtonItem(order, callbacks).tripleDots;
  // This expectation relies on the switches' initial values, so turning them on by default would
  // break it.
  expect(menu()).toEqual({ visible: false, config: [] });
  Object.assign(FEATURE_FLAG, { EFAKTUR_REVISION: true, EFAKTUR_CANCEL: true });
  expect(menu().config.map(({ name }) => name)).toEqual(['Revisi Faktur Pajak', 'Batalkan Faktur']);
  menu().config[0]?.onPress();
  // The revision entry passes on the invoice number, not the order.
  expect(calls).toEqual([['getTaxInvoice', INVOICE]]);
});

const own = { shipping_agency: 'Kurir Pribadi' };

// The rows pair orders that differ in one respect. With status 37 the seller's own courier gives
// an action area and 'kilat' gives none; an order without any status has one too.
test.each<[TransactionOrder, boolean]>([
  [{ status_id: 37, shipment: own }, true],
  [{ status_id: 37, shipment: { shipping_agency: 'kilat' } }, false],
  [{ status_id: 38, files: { delivery_received: 'photo.jpg' } }, false],
  [{ status_id: 21, payment_type: 'prepaid' }, true],
  [{ status_id: 21, payment_type: 'prepaid', files: { ppn: 'file.pdf' } }, false],
  [{ status_id: 21, payment_type: 'postpaid', status: { slug: 'payment-verified' } }, false],
  [{ status_id: 43 }, false],
  [{}, true],
])('the card of %j has an action area: %p', (order, hasIt) => {
  expect(getButtonDisplay(order, false)).toBe(hasIt);
});

// Both a deadline and status.id 8 are needed. The rule reads the nested status here, not the
// status_id that the button rows use.
test('only a new order counts down to its cancellation', () => {
  const cancel_by_system = { deadline_day: 1 };
  expect(getShowBadge({ cancel_by_system, status: { id: 8 } })).toBe(true);
  expect(getShowBadge({ cancel_by_system, status: { id: 5 } })).toBe(false);
  expect(getShowBadge({ status: { id: 8 } })).toBe(false);
});

// The outcome can come as plain status and log or as a JSON string in meta. Error codes are
// dropped from the log, so 'E1: NPWP salah, E2: NIK salah' becomes 'NPWP salah, NIK salah'. A meta
// that can't be parsed gives the same state as no outcome and must not throw.
test.each([
  [undefined, { isEFaktur: false, isEFakturSuccess: false }],
  [{}, { isEFaktur: false, isEFakturSuccess: false }],
  [
    { status: 'otomatis canceled', log: 'E1: NPWP salah, E2: NIK salah' },
    {
      isEFaktur: true,
      isEFakturCanceled: true,
      isEFakturSuccess: false,
      eFakturMessage: 'NPWP salah, NIK salah',
    },
  ],
  [
    { id: 1, meta: '{"status_efaktur":"otomatis","message":""}' },
    {
      isEFaktur: true,
      isEFakturCanceled: false,
      isEFakturSuccess: true,
      eFakturMessage: '',
    },
  ],
  [
    { id: 1, meta: 'no JSON' },
    { isEFaktur: false, isEFakturSuccess: false },
  ],
])('the tax invoice’s outcome of %j', (value, state) => {
  // toEqual ignores keys whose value is undefined, so the short expectations also accept a state
  // that carries the other keys as undefined.
  expect(getEfakturStatus(value)).toEqual(state);
});

test('an order whose own outcome is empty has it in its history', () => {
  // Here meta is an object, while the table above passes it as a JSON string; both forms have to
  // be understood.
  const step = { id: 1, meta: { status_efaktur: 'otomatis', message: '' } };
  for (const empty of [undefined, '', {}]) {
    expect(getEfakturStatus(empty, step).isEFaktur).toBe(true);
  }
});

test('a tax office’s message without codes stays as it is', () => {
  // A comma alone must not split or alter a message that has no codes. A list of messages, as in
  // the next check, is joined with a comma and a space.
  expect(getEFakturMessage('NPWP salah, coba lagi')).toBe('NPWP salah, coba lagi');
  expect(getEFakturMessage(['NPWP salah', 'NIK salah'])).toBe('NPWP salah, NIK salah');
});
