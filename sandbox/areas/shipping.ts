/*
 * Serves the delivery settings kept in account.shipping: couriers with their services, the
 * seller's own courier, and pick-up places. Reads hand out the stored record; writes change it in
 * place, except that the own courier's record is replaced whole. The pick-up writes find their
 * target through pickupOf and placeOf, which end the request when an id in the path doesn't match.
 */
import type { Context } from 'hono';
import { nowText } from '../clock.ts';
import { input } from '../input.ts';
import type { Api, Env } from '../marketplace.ts';
import { notFound, ok, Refusal } from '../reply.ts';

const MOST_PLACES = 6;

/** How the store lets its goods be sent: couriers, the own courier and pick-up places. */
export function shipping(api: Api) {
  const settings = '/seller/shipment';

  api.get(`${settings}/shipment`, (c) => ok(c, c.var.account.shipping.couriers));

  api.put(`${settings}/shipment`, async (c) => {
    const { shipments } = await input(c, { shipments: 'list' });
    // Couriers that the list doesn't name keep their state.
    for (const sent of shipments as Partial<Sent>[]) {
      const courier =
        c.var.account.shipping.couriers.find(
          ({ courier_code }) => courier_code === sent.courier_code,
        ) ?? notFound('Kurir');
      courier.is_active = Boolean(sent.is_active);
      for (const service of courier.services ?? []) {
        // The sent codes are the full choice, not a change to it: with services A and B stored and
        // ['A'] sent, B goes off. Leaving services out turns all of this courier's services off.
        service.is_active = Boolean(sent.services?.includes(service.courier_service_code ?? ''));
      }
    }
    return ok(c);
  });

  api.get(`${settings}/self-shipment`, (c) => ok(c, c.var.account.shipping.self));

  api.put(`${settings}/self-shipment`, async (c) => {
    const sent = await input(c, {
      is_active: 'boolean',
      isAllAreasIndonesia: 'boolean?',
      shipping_cost: 'number?',
      etd_min: 'number?',
      etd_max: 'number?',
      radius: 'number?',
    });
    const { shipping, user } = c.var.account;
    // The defaults serve the check alone; what is stored below is what was sent. A minimum of 3
    // without a maximum is refused, because 1 is less than 3.
    const { etd_min = 1, etd_max = 1 } = sent;
    if (sent.is_active && (etd_min < 1 || etd_max < etd_min)) {
      throw new Refusal('Estimasi pengiriman tidak sesuai');
    }
    // A radius is measured from the store, so it needs the store's position. Without a radius, or
    // while the own courier is off, this isn't asked.
    if (sent.is_active && sent.radius && !Number(user.seller?.latitude)) {
      throw new Refusal('Lengkapi titik geolokasi toko Anda terlebih dahulu');
    }
    shipping.self = sent;
    return ok(c);
  });

  const pickup = `${settings}/pickup-shipment`;

  api.get(pickup, (c) => ok(c, c.var.account.shipping.pickup));

  api.put(`${pickup}/activation/:id`, (c) => {
    // Any value other than 'true', also a missing one, switches pick-up off.
    pickupOf(c).is_active = c.req.query('is_active') === 'true';
    return ok(c);
  });

  const place = { name: 'text', detail: 'text' } as const;

  api.put(`${pickup}/add-address/:id`, async (c) => {
    const sent = await input(c, place);
    const { address } = pickupOf(c);
    // With five places a sixth still fits; with six the request is refused before the list
    // changes.
    if (address.length >= MOST_PLACES) throw new Refusal(`Maksimal ${MOST_PLACES} alamat`);
    address.push({ _id: `place-${nowText()}`, ...sent, is_primary: false, editable: true });
    return ok(c);
  });

  api.put(`${pickup}/update-address/:id/:place`, async (c) => {
    // The place is looked up before the body is read, so an unknown id is refused first.
    Object.assign(placeOf(c), await input(c, place));
    return ok(c);
  });

  api.put(`${pickup}/primary-address/:id/:place`, (c) => {
    const chosen = placeOf(c);
    // One pass sets the chosen place and clears the others, which leaves exactly one primary
    // place. It compares the objects themselves, so placeOf must return an element of this same
    // list.
    for (const other of pickupOf(c).address) other.is_primary = other === chosen;
    return ok(c);
  });
}

type Sent = { courier_code: string; is_active: boolean; services: string[] };

function pickupOf(c: Context<Env>) {
  const { pickup } = c.var.account.shipping;
  // An account has a single pick-up record, so the id in the path merely has to confirm it.
  return pickup._id === c.req.param('id') ? pickup : notFound('Ambil di Tempat');
}

const placeOf = (c: Context<Env>) =>
  pickupOf(c).address.find(({ _id }) => _id === c.req.param('place')) ?? notFound('Alamat');
