/*
 * Checks which buttons each kind of dialog has and what they call, and how long a typed tax number
 * is kept. Both tests drive the dialog through its props and presses, as a caller and a user
 * would.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { pressBackdrop, pressBackKey, pressButton } from '../../testing/gestures';
import { ModalMain } from './ModalMain';

type Props = ComponentProps<typeof ModalMain>;

test.each<[string, Props, string[]]>([
  ['a notice', {}, ['Mengerti']],
  ['a question', { isCancelable: true }, ['Batal', 'Yakin']],
  [
    'own titles',
    { isCancelable: true, buttonTitle: 'Hapus', buttonCancelTitle: 'Tidak' },
    ['Tidak', 'Hapus'],
  ],
  ['a shipment error', { type: 'shipment-error' }, ['Tutup', 'Ke Halaman Profil']],
  ['a location error', { type: 'geolocation-error' }, ['Nanti Saja', 'Ke Profil']],
])('%s has its buttons; only the last acts', async (_, props, titles) => {
  const act = jest.fn();
  const close = jest.fn();
  await render(<ModalMain visible {...props} onButtonPress={act} onBackdropPress={close} />);
  const buttons = screen.getAllByRole('button');
  expect(
    buttons.map((button) => button.props['aria-label'] ?? button.props.accessibilityLabel),
  ).toEqual(titles);
  for (const title of titles) await pressButton(title);
  await pressBackdrop();
  await pressBackKey();
  expect(act).toHaveBeenCalledTimes(1);
  // The buttons before the last one close, as do the tap beside the dialog and the back key: with
  // two titles that is 1 + 2, or 3.
  expect(close).toHaveBeenCalledTimes(titles.length + 1);
});

const taxForm = (visible: boolean, props: Props = {}) => (
  <ModalMain isModalPajak visible={visible} {...props} />
);
/**
 * A function, so that each check looks at the tree as it is after the latest render.
 */
const number = () => screen.getByPlaceholderText('Nomor Faktur Pajak');

test('the tax number stays when the dialog is only hidden and is gone once it was saved', async () => {
  await render(taxForm(true));
  await userEvent.type(number(), '0123');
  await screen.rerender(taxForm(false));
  await screen.rerender(taxForm(true));
  expect(number()).toHaveDisplayValue('0123');
  // The number is dropped only when a save is followed by hiding, so both steps are needed here.
  await pressButton('Simpan');
  await screen.rerender(taxForm(false));
  await screen.rerender(taxForm(true));
  expect(number()).toHaveDisplayValue('');
});
