/*
 * Lets a seller compare, book, pay for and cancel a courier for one order, while booking.ts does
 * the pricing and the changes to the order. A prepaid order goes through quote and book in one
 * request. A postpaid one goes through quote and askForPayment, which stores an open payment that
 * the detail route then reads back. Both paths ask orderIn for an order in status 5 before
 * anything is written.
 */
import { askForPayment, book, offersFor, paidShippingOf, quote, unbook } from '../booking.ts';
import { drawn } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, Refusal } from '../reply.ts';
import { methodOf, PAYMENT_METHODS, SERVICE_TYPES } from '../seed/subscription.ts';
import type { PaymentShipmentDetail } from '../seed/types.ts';
import { askedOrder, orderIn } from './orders.ts';

/**
 * Direct booking and payment ask for these same fields, so quote gets the same choice on either
 * path.
 */
const CHOICE = {
  seller_delivery_type: 'text',
  courier_code: 'text',
  courier_name: 'text',
  courier_service_code: 'text',
  courier_service_name: 'text',
} as const;

/** Orders that the seller delivers, with a courier that the marketplace books for it. */
export function subscription(api: Api, market: Marketplace) {
  const order = '/seller/transaction/orders/:invoice';

  api.get(`${order}/couriers-shipping-subscription`, (c) => {
    const { account } = c.var;
    const found = askedOrder(c);
    // This read also changes the order: offersFor notes on it whether discounted prices were
    // shown, and quote looks at that note later.
    return ok(c, { shipments: offersFor(found, account), shipping_cost: paidShippingOf(found) });
  });

  api.get(`${order}/shipment-service-type`, (c) => {
    const withSelf = c.req.query('with_self_shipment') === 'true';
    return ok(
      c,
      SERVICE_TYPES.filter(({ service_type_code }) => withSelf || service_type_code !== 'self'),
    );
  });

  api.get(`${order}/shipment-subcription`, (c) => {
    const { account } = c.var;
    const found = askedOrder(c);
    const type = c.req.query('service_type_code');
    // Turns companies with nested services into one flat row for each service of the asked type.
    // The row takes price and price_gap from that service, while lowest_price still spans all
    // services of the company. For 'self' the company's code is overwritten, since the seller
    // delivers.
    const shipments = offersFor(found, account).flatMap(({ services = [], ...company }) =>
      services
        .filter(({ service_type_code }) => service_type_code === type)
        .map(({ price, price_gap }) => ({
          ...company,
          ...(type === 'self' && { courier_code: 'self' }),
          price,
          price_gap,
        })),
    );
    return ok(c, { shipments, shipping_cost: paidShippingOf(found) });
  });

  api.put(`${order}/send-order-shipping-subcription`, async (c) => {
    const sent = await input(c, CHOICE);
    const { account } = c.var;
    // Status 5 is also where unbook puts an order back, so a courier can be chosen again after a
    // cancellation.
    const found = orderIn(c, [5], 'Pesanan belum diproses');
    // quote writes nothing, so a refusal here or on the next line leaves the order as it was. Its
    // own refusals come before the one about the payment.
    const booked = quote(found, account, deliveryOf(sent));
    if (found.payment_type === 'postpaid') throw new Refusal('Biaya pengiriman belum dibayar');
    book(market, found, booked);
    return ok(c);
  });

  api.post(
    '/seller/fulfillment/shipping-subscription/:invoice/cancel-shipping-subscription',
    (c) => {
      unbook(market, askedOrder(c));
      return ok(c);
    },
  );

  api.get('/transaction/shipping-subcription-payment-list', (c) => ok(c, PAYMENT_METHODS));

  api.post(`${order}/create-payment-shipping-subscription`, async (c) => {
    // The method's code is split off because askForPayment takes it separately from the delivery
    // choice.
    const { payment_method_code, ...sent } = await input(c, {
      ...CHOICE,
      payment_method_code: 'text',
      payment_method_type: 'text',
    });
    const { account } = c.var;
    const found = orderIn(c, [5], 'Pesanan belum diproses');
    if (found.payment_type !== 'postpaid') throw new Refusal('Pengiriman sudah dibayar pembeli');
    // The method must be known before it is stored, as the detail route looks it up again by this
    // code.
    if (!methodOf(payment_method_code)) throw new Refusal('payment_method_code tidak sesuai');
    // quote is evaluated first as an argument, so a refused choice opens no payment.
    askForPayment(found, quote(found, account, deliveryOf(sent)), payment_method_code);
    return ok(c);
  });

  api.get(`${order}/payment-shipping-subcription-detail`, (c) => {
    const { booking } = askedOrder(c);
    // book and endLatePayments both clear the payment, so a booked or expired one ends here as
    // well.
    if (!booking?.payment) throw new Refusal('Pembayaran tidak ditemukan');
    // booked keeps the price of the moment when the payment was asked for, so total_amount stays
    // the same when the account's vouchers change afterwards.
    const { method, expires, booked } = booking.payment;
    const { productCode, productImage } = methodOf(method) ?? {};
    return ok(c, {
      info_bank: { productCode, product_image: productImage, instructions: INSTRUCTIONS },
      bank_account: '8808001234567890',
      expired_at: expires,
      total_amount: booked.price,
      url: drawn('qris-code.png'),
    } satisfies PaymentShipmentDetail);
  });
}

type Sent = { seller_delivery_type: string };

/** The ways themselves are checked with the courier. */
const deliveryOf = <Choice extends Sent>(sent: Choice) => ({
  ...sent,
  seller_delivery_type: sent.seller_delivery_type as 'pickup' | 'dropoff',
});

/**
 * The route reads this while it handles a request, when the module has finished loading, so it may
 * stand below. Reading it during loading would throw.
 */
const INSTRUCTIONS = [
  {
    type: 'ATM',
    text: [
      'Masukkan kartu dan PIN Anda',
      'Pilih menu Transaksi Lainnya, lalu Transfer ke Virtual Account',
      'Masukkan nomor VIRTUAL_ACCOUNT_NUMBER, lalu pilih Benar',
      'Periksa nama dan jumlah tagihan, lalu pilih Ya',
    ],
  },
  {
    type: 'Mobile Banking',
    text: [
      'Buka aplikasi bank Anda dan pilih Virtual Account',
      'Masukkan nomor VIRTUAL_ACCOUNT_NUMBER',
      'Masukkan PIN untuk membayar',
    ],
  },
];
