/*
 * Mounts either courier field inside a small owner component and drives it by its visible text,
 * the way a seller would: open, search, mark, confirm, open again. The owner keeps the chosen
 * entry in state and passes it back as `value`, so the next opening can show it as marked. Each
 * choice is also pushed to `chosen`, which lets a test check what was handed over as well as what
 * is on screen.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { openStore } from '../../testing/openStore';
import { InputSelectMain } from '../choices/InputSelectMain';
import { DropdownShipment } from './DropdownShipment';
import type { ShipmentEntry } from './useModalShipmentCourier';

type Picker = Partial<Parameters<typeof DropdownShipment>[0]>;

async function open(Field: typeof InputSelectMain | typeof DropdownShipment, props: Picker) {
  const { market } = await openStore({ signedIn: true });
  const { invoice_number } = market.order('acceptedOwnCourier');
  const onSelfKurir = jest.fn();
  const chosen: ShipmentEntry[] = [];
  function Owner(more: Picker) {
    const [value, setValue] = useState<ShipmentEntry>();
    const choose = (entry: ShipmentEntry) => {
      chosen.push(entry);
      setValue(entry);
    };
    // Later spreads win: a test's `props` override the defaults, and what a rerender passes in
    // `more` overrides both. The one mock goes in under two prop names, so the same owner serves
    // both fields.
    return (
      <Field
        {...{ invoiceNumber: invoice_number, label: 'Pilih Kurir', value, onSelfKurir }}
        {...{ onSelectChange: choose, onSelectSelfKurir: onSelfKurir, ...props, ...more }}
      />
    );
  }
  await render(<Owner />);
  return { chosen, onSelfKurir, Owner };
}

/**
 * Waits for the text, then takes its last match, since the same words can be on screen more than
 * once.
 */
const press = async (name: string | RegExp) =>
  userEvent.press((await screen.findAllByText(name)).at(-1) as never);
/** The field above, the button that confirms below. */
const button = (place: number) =>
  screen.getAllByRole('button', { name: 'Pilih Kurir' }).at(place) as never;
/**
 * Throws when there is no row, so checks for a closed list use `queryAllByRole` instead.
 */
const rows = () => screen.getAllByRole('radio');
const courier = { type: 'shipment-courier', serviceType: 'reg' };

test('a courier is searched, marked, confirmed, and marked again at the next opening', async () => {
  const { chosen } = await open(InputSelectMain, courier);
  await userEvent.press(button(0));
  await waitFor(() => expect(rows()).toHaveLength(2));
  expect(screen.getByText('Ongkir yang dibayar pembeli adalah')).toBeOnTheScreen();
  await userEvent.type(screen.getByPlaceholderText('Cari'), 'KILAT');
  expect(rows()).toHaveLength(1);
  // A press toggles the mark: marked, unmarked, marked again. After the second press nothing is
  // marked, which is why the confirming button is disabled there.
  await press('(Untung Rp5.000)');
  await press('(Untung Rp5.000)');
  expect(button(-1)).toBeDisabled();
  await press('(Untung Rp5.000)');
  await userEvent.press(button(-1));
  const choice = { id: 1, courier_code: 'kilat', description: 'Untung', diffStatus: 'INCOME' };
  // The array must match in length too, so the three presses on the row handed nothing over before
  // the confirmation.
  expect(chosen).toMatchObject([choice]);
  await waitFor(() => expect(screen.queryAllByRole('radio')).toHaveLength(0));
  await press(/^Kilat Ekspres/);
  await waitFor(() => expect(rows()[0]).toBeChecked());
});

test('without any courier the seller may bring the goods', async () => {
  // `serviceType` stands after the spread and so replaces the 'reg' of `courier`.
  const { onSelfKurir } = await open(InputSelectMain, { ...courier, serviceType: 'none' });
  await userEvent.press(button(0));
  await press('Gunakan Kurir Pribadi');
  expect(onSelfKurir).toHaveBeenCalled();
});

test('the dropdown shows why it stays closed, then the service types, and what was chosen', async () => {
  const type = { type: 'shipment-service', validateMessage: 'Isi alamat dahulu' };
  const { chosen, Owner } = await open(DropdownShipment, type);
  // Rendering the same `Owner` again keeps its state. A newly defined component would be mounted
  // afresh and lose the chosen value.
  await screen.rerender(<Owner validate={false} />);
  await press('Pilih Kurir');
  expect(screen.getByText(/Isi alamat dahulu/)).toBeOnTheScreen();
  expect(screen.queryAllByRole('radio')).toHaveLength(0);
  await screen.rerender(<Owner validate />);
  expect(screen.queryByText(/Isi alamat dahulu/)).toBeNull();
  await press('Pilih Kurir');
  // Here a single press on a row chooses it, with no confirming button after it.
  await press('Reguler (Tiba 2-3 hari)');
  expect(chosen).toMatchObject([{ id: 1, service_type_code: 'reg' }]);
  await waitFor(() => expect(screen.queryAllByRole('radio')).toHaveLength(0));
  await press('Reguler (Tiba 2-3 hari)');
  await waitFor(() => expect(rows()[0]).toBeChecked());
  // Pressing the checked row takes the choice back: an empty entry is handed over, not undefined,
  // and the field shows its label again.
  await userEvent.press(rows()[0] as never);
  expect(chosen.at(-1)).toEqual({});
  expect(screen.getByText('Pilih Kurir')).toBeOnTheScreen();
});
