/*
 * Renders the banner against a store and checks what its presses lead to: a screen, a longer text
 * or a dialog. `show` prepares the store and the banner, `press` finds a link by its exact text.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { dispatcher } from '../../core/session/actions';
import { pressBackdrop, pressBackKey } from '../../testing/gestures';
import { openStore } from '../../testing/openStore';
import { BadgeAlert } from './BadgeAlert';

const press = (text: string) => userEvent.press(screen.getByText(text));

/**
 * The profile is dispatched before rendering, so the first render already has the reason. The
 * banner picks its notice by `type`, not by the status set here.
 */
async function show(props: ComponentProps<typeof BadgeAlert>, suspend_reason?: string) {
  const { store } = await openStore();
  store.dispatch(dispatcher.profileSuccess({ seller: { status: 5, suspend_reason } }));
  await render(
    <Provider store={store}>
      <BadgeAlert {...props} />
    </Provider>,
  );
}

test.each([
  ['rejected', 'Lengkapi data/perbaiki data', 'complete'],
  ['bank', 'Tambah nomor rekening.', 'bank'],
  ['change-password', 'Ubah Kata Sandi.', 'changePassword'],
  ['complete-phone', 'Pengaturan.', 'editProfile'],
  ['seller-uncomplete', 'disini', 'complete'],
] as const)('"%s" leads to the screen that settles it', async (type, link, route) => {
  const navigation = { navigate: jest.fn() };
  await show({ type, navigation });
  await press(link);
  expect(navigation.navigate).toHaveBeenCalledWith(route);
});

/**
 * The reason is a nested text of its own, with quotation marks added by the caption; the line
 * limit sits on the parent that holds all segments.
 */
const lines = () => screen.getByText('"Dokumen palsu"').parent?.props.numberOfLines;

test('a suspension opens up to its whole text and closes again', async () => {
  await show({ type: 'suspend' }, 'Dokumen palsu');
  expect(lines()).toBe(3);
  await press('Lihat Selengkapnya');
  expect(lines()).toBeUndefined();
  await press('Lihat Lebih Sedikit');
  expect(lines()).toBe(3);
});

test('the rule on answering orders closes by its icon alone', async () => {
  await show({ type: 'order-limit' });
  await press('Selengkapnya disini.');
  await pressBackdrop();
  await pressBackKey();
  // Finding the button here also proves that the two presses before it left the dialog open, as
  // `getByRole` throws when nothing matches.
  await userEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Tutup' })).toBeNull());
});
