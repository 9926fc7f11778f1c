/*
 * Checks the small shipping displays at the values where their wording changes, and two request
 * hooks against the store. The displays are rendered directly and rendered again with other props
 * to compare the results. The hooks run without a screen, and their calls sit inside `act` so that
 * the record is up to date when it is read.
 */
import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { openStore } from '../../testing/openStore';
import { BadgeRemainPayment } from './BadgeRemainPayment';
import { CourierPrice } from './CourierPrice';
import { ListShipmentCourier } from './ListShipmentCourier';
import { PriceGap } from './PriceGap';
import { usePostPaymentShipment, usePrimaryPickupShipmentAddress } from './requests';

/**
 * The rendered tree, or null when a component draws nothing. Two trees can also be compared with
 * each other.
 */
const shown = () => screen.toJSON();

test.each([
  [5000, 'Lebih Untung Rp5.000'],
  [-2500, 'Kurang Bayar Rp2.500'],
  [0, 'Harga Sama'],
])('a price that leaves %d reads "%s"', async (gap, text) => {
  // The words carry the sign, so -2500 reads Rp2.500 without a minus. Zero has a text of its own,
  // while a missing gap draws nothing, so the two must not be treated alike.
  await render(<PriceGap gap={gap} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await screen.rerender(<PriceGap />);
  expect(shown()).toBeNull();
});

// The first end lies a second in the past, the second an hour ahead. Some time passes before the
// badge is drawn, so the pattern accepts an hour of 00 as well as 01.
test.each([
  [-1000, 'sudah habis'],
  [3_600_000, /^0\d:/],
])('the time to pay that ends in %d ms reads "%s"', async (ms, text) => {
  await render(<BadgeRemainPayment expiredAt={new Date(Date.now() + ms).toISOString()} />);
  expect(screen.getByRole('timer')).toHaveTextContent(text);
});

test('only a price that a voucher has reduced has another one struck through', async () => {
  await render(<CourierPrice price={15_000} before={18_000} />);
  expect(screen.getByText('Rp18.000')).toBeOnTheScreen();
  // An earlier price equal to the current one must draw the same tree as none at all. Without a
  // current price nothing is drawn.
  await screen.rerender(<CourierPrice price={15_000} before={15_000} />);
  const without = shown();
  await screen.rerender(<CourierPrice price={15_000} before={null} />);
  expect(shown()).toEqual(without);
  await screen.rerender(<CourierPrice price={null} />);
  expect(shown()).toBeNull();
});

// A gap of 0 hands over a description but no `diffStatus`, as it is neither a gain nor a loss.
test.each([
  [3000, '(Untung Rp3.000)', { description: 'Untung', diffStatus: 'INCOME' }],
  [-1500, '(Rugi Rp1.500)', { description: 'Rugi', diffStatus: 'LOSS' }],
  [0, '(Harga Sudah Sesuai)', { description: 'Harga Sudah Sesuai' }],
])('a courier’s row shows and hands over what %d means', async (gap, text, handed) => {
  const onPress = jest.fn();
  // Budget minus price is 3000 in each case, yet the expected texts differ: the row reports the
  // `priceDiff` it is given and doesn't work one out.
  const row = { title: 'Kilat', budget: 20_000, price: 17_000, priceDiff: gap, onPress };
  await render(<ListShipmentCourier {...row} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('radio'));
  expect(onPress).toHaveBeenCalledWith(handed);
  // `isTempo` takes away the text about the gap and leaves the price.
  await screen.rerender(<ListShipmentCourier {...row} isTempo />);
  expect(screen.queryByText(text)).toBeNull();
  expect(screen.getByText('Rp17.000')).toBeOnTheScreen();
});

test('a payment is sent once for an order, also when the seller chooses another way', async () => {
  const { market } = await openStore({ signedIn: true });
  const { result } = await renderHook(usePostPaymentShipment);
  const { invoice_number } = market.order('acceptedTempo');
  const pay = (payment_method_code: string) =>
    result.current.postPaymentShipmentService(invoice_number, {
      seller_delivery_type: 'pickup',
      courier_code: 'kilat',
      courier_name: 'Kilat Ekspres',
      courier_service_code: 'reg',
      courier_service_name: 'Reguler',
      payment_method_code,
      payment_method_type: 'VIRTUAL_ACCOUNT',
    });
  await act(async () => {
    // Not awaited yet, so that the second payment is tried while this one is still running.
    const first = pay('BCA');
    // The refusal carries an empty message.
    await expect(pay('BNI')).rejects.toMatchObject({ message: '' });
    expect((await first).meta?.message).toBe('Success');
  });
  // The second payment was turned down before it became a request.
  expect(market.control.requests()).toHaveLength(1);
  expect(result.current.postPaymentShipment.isSuccess).toBe(true);
});

test('a refusal stays in the record until a reset', async () => {
  const { market } = await openStore({ signedIn: true });
  const { result } = await renderHook(usePrimaryPickupShipmentAddress);
  const pickup = market.account().shipping.pickup._id;
  await act(async () => {
    // No address has the id 'none', so the answer is a refusal. Awaiting it here lets the record
    // settle before `act` ends.
    const chosen = result.current.primaryickupShipmentAddressService(pickup, 'none');
    await expect(chosen).rejects.toMatchObject({ meta: { message: 'Alamat tidak ditemukan' } });
  });
  expect(result.current.primaryickupShipmentAddress).toMatchObject({
    isError: true,
    message: 'Alamat tidak ditemukan',
  });
  // The failed call was handled above, yet its error and message stay in the record until this
  // call clears them.
  await act(async () => result.current.primaryickupShipmentAddressReset());
  expect(result.current.primaryickupShipmentAddress).toMatchObject({ isError: false, message: '' });
});
