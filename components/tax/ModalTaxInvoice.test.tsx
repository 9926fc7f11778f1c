/*
 * Checks in one run which gestures reach the tax dialog's callbacks, first with a disabled button,
 * then while it loads.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { pressBackdrop, pressBackKey } from '../../testing/gestures';
import { ModalTaxInvoice } from './ModalTaxInvoice';

test('only the cross and the back key close it, and nothing is sent twice', async () => {
  const onClose = jest.fn();
  const onPress = jest.fn();
  const props = { visible: true, title: 'Tambah NSFP', onClose };
  const secondButton = { title: 'Simpan', onPress };
  await render(<ModalTaxInvoice {...props} secondButton={{ ...secondButton, disabled: true }} />);
  await pressBackdrop();
  await userEvent.press(screen.getByText('Simpan'));
  // Neither the tap beside the panel nor the disabled button may have called anything.
  expect([onClose.mock.calls.length, onPress.mock.calls.length]).toEqual([0, 0]);
  await userEvent.press(screen.getByLabelText('Tutup'));
  await pressBackKey();
  // The mock isn't reset in between, so this is the total: 0 from the backdrop, 1 from the cross,
  // 1 from the back key.
  expect(onClose).toHaveBeenCalledTimes(2);

  // The button is enabled this time, so only `isLoading` can be what removes it. The cross has to
  // stay.
  await screen.rerender(<ModalTaxInvoice {...props} isLoading secondButton={secondButton} />);
  expect(screen.queryByText('Simpan')).toBeNull();
  expect(screen.getByLabelText('Tutup')).toBeTruthy();
});
