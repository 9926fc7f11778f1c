/*
 * Runs the shipping actions against a signed-in store whose market can be told to refuse single
 * routes, and checks the shipment slice after them. Each test opens a store of its own, dispatches
 * through it and reads the slice again for every expectation. The self and pickup data are loaded
 * before the saves, because the self data are what the second save sends back.
 */
import { openStore } from '../../testing/openStore';
import {
  getPickupShipment,
  getPickupShipmentReset,
  getSelfShipment,
  getShipment,
  putSelfShipment,
  putShipment,
  reset,
} from './actions';

const COURIERS = '/seller/shipment/shipment';

/**
 * `shipment` is a function because a dispatch can replace the slice: a value taken here would go
 * on showing the state from before the first action.
 */
async function open() {
  const { dispatch, state, market } = await openStore({ signedIn: true });
  return { dispatch, market, shipment: () => state().shipment };
}

test('couriers come folded, with the services that the store offers chosen', async () => {
  const { dispatch, shipment } = await open();
  // Not awaited yet, so that the next line sees the slice while the request is still under way.
  const loading = dispatch(getShipment());
  expect(shipment()).toMatchObject({ isLoading: true, courier: [] });
  await loading;
  expect(shipment()).toMatchObject({ isLoading: false, isSuccess: true, message: 'Success' });
  expect(shipment().courier).toMatchObject([
    { courier_code: 'kilat', value: ['kilat-1'], isColapsed: true },
    { courier_code: 'pos', value: ['pos-1'] },
    { courier_code: 'lintas', value: [] },
  ]);
});

test('couriers without a list are a failure, which the next success clears', async () => {
  const { dispatch, market, shipment } = await open();
  // The rule covers the couriers' GET alone, so getSelfShipment below still succeeds, and its
  // success clears an error that another request left.
  market.control.route({ method: 'GET', path: COURIERS, refuse: 'Ditolak' });
  await dispatch(getShipment());
  expect(shipment()).toMatchObject({ isError: true, message: 'Ditolak', isLoading: false });
  await dispatch(getSelfShipment());
  expect(shipment()).toMatchObject({ isError: false, trigger: 'GET_SELF_SHIPMENT_SUCCESS' });
  expect(shipment().selfData.shipping_cost).toBe(20_000);
});

// Both rows answer with 202, which a check for any 2xx code would let through.
test.each([
  [{ code: 202, refuse: 'Ditolak' }, 'Ditolak'],
  [{ code: 202, refuse: '' }, 'Something went wrong'],
])('couriers are saved with code 200 alone: %j', async (refusal, message) => {
  const { dispatch, market, shipment } = await open();
  market.control.route({ method: 'PUT', path: COURIERS, ...refusal });
  await dispatch(putShipment({ shipments: [] }));
  expect(shipment()).toMatchObject({ isError: true, isSuccessUpdateShipment: false, message });
});

test('a reset clears the flags of both saves and keeps what was loaded', async () => {
  const { dispatch, shipment } = await open();
  await dispatch(getSelfShipment());
  await dispatch(getPickupShipment());
  await Promise.all([
    dispatch(putShipment({ shipments: [] })),
    dispatch(putSelfShipment(shipment().selfData)),
  ]);
  const saved = { isSuccessUpdateShipment: true, isSuccessUpdateSelfShipment: true };
  expect(shipment()).toMatchObject(saved);
  dispatch(reset());
  expect(shipment()).toMatchObject({ isSuccessUpdateShipment: false, message: '', trigger: '' });
  expect(shipment().selfData.etd_max).toBe(3);
  expect(shipment().pickup.data.address).toHaveLength(2);
  // The pickup data outlive the general reset, as the two addresses above show, and have this
  // reset of their own.
  dispatch(getPickupShipmentReset());
  expect(shipment().pickup).toMatchObject({ isSuccess: false, data: {} });
});
