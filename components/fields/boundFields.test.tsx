/*
 * Checks how far a key press spreads through a form built with `useForm`: the page holds the form,
 * so it renders on each change, while the parts whose props stay the same must not. The test types
 * one letter into each field in turn on the same mounted page, so each expectation builds on what
 * was typed before.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { initialForm, isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { rerendersOf } from '../../testing/rerenders';
import { ButtonMain } from '../buttons/ButtonMain';
import { FormMain } from './FormMain';

const FIELDS = {
  shop: { ...initialForm, label: 'Toko' },
  city: { ...initialForm, label: 'Kota' },
  note: { ...initialForm, label: 'Catatan', required: false },
};

function Hint() {
  return <Text>Lengkapi data Anda.</Text>;
}

function Page() {
  const { form, change, bind } = useForm(FIELDS);
  return (
    <>
      <Hint />
      <FormMain {...bind('shop')} hasSymbol />
      <FormMain {...bind('city')} placeholder="Bandung" />
      <FormMain {...form.note} onChangeText={(text) => change('note', text)} />
      <ButtonMain title="Simpan" disabled={isSubmitDisabled(form)} />
    </>
  );
}

const WATCHED = ['Page', 'Hint', 'FormMain', 'ButtonMain'];

/** How often each watched component is rendered while this text is typed. */
async function drawnBy(label: string, text: string) {
  // The counts come back in the order of WATCHED, so [1, 0, 1, 0] means Page once, Hint never, one
  // FormMain and no button.
  const rendered = await rerendersOf(() => userEvent.type(screen.getByLabelText(label), text));
  return WATCHED.map((name) => rendered.filter((other) => other === name).length);
}

test('typing renders only the field typed into, and the button once it can be pressed', async () => {
  await render(<Page />);
  expect(await drawnBy('Toko', 'A')).toEqual([1, 0, 1, 0]);
  // With both required fields filled, `disabled` flips and the button renders; the optional note
  // leaves it as it is.
  expect(await drawnBy('Kota', 'B')).toEqual([1, 0, 1, 1]);
  expect(await drawnBy('Catatan', 'C')).toEqual([1, 0, 1, 0]);
});
