/*
 * Runs the payment period screen in an opened app and checks both what the switches show and what
 * was sent. The tests of the screen start from openTerms, which signs in and waits until a term is
 * there; the last table calls setDuration alone.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { openApp } from '../../testing/openApp';
import { setDuration } from './usePaymentPeriod';

const PATH = '/seller/payment-due-date';
const termOf = (name: string) => screen.getByRole('switch', { name });

async function openTerms() {
  const app = await openApp('payment-period', { signedIn: true });
  await app.waitFor('90 Hari / 3 bulan');
  // A function, so that it reads the requests at the moment of the call. Only the bodies of PATCH
  // requests are kept.
  const changes = () =>
    app.market.control
      .requests(PATH)
      .flatMap(({ method, body }) => (method === 'PATCH' ? [body] : []));
  return { ...app, changes };
}

test('a term is switched on and off; those that everybody offers stay', async () => {
  const app = await openTerms();
  await app.press('90 Hari / 3 bulan');
  await app.waitFor('Berhasil diaktifkan.');
  // The toast comes before the terms are loaded again, so the switch has to be waited for
  // separately.
  await waitFor(() => expect(termOf('90 Hari / 3 bulan')).toBeChecked());
  await app.press('45 Hari / 1 bulan');
  await app.waitFor('Berhasil dinon-aktifkan.');
  await waitFor(() => expect(termOf('45 Hari / 1 bulan')).not.toBeChecked());
  expect(termOf('30 Hari')).toBeDisabled();
  expect(app.changes()).toEqual([
    { duration: 90, is_active: true },
    { duration: 45, is_active: false },
  ]);
});

test.each([
  ['a refusal', { refuse: 'Sedang ditutup' }, 'Sedang ditutup'],
  ['one without a reason', { refuse: '' }, /^Gagal diaktifkan, silahkan coba beberapa saat lagi/],
  ['a lost request', { drop: true }, /mungkin sudah tersimpan/],
] as const)('%s is told, and the switch shows what holds', async (_, rule, text) => {
  const app = await openTerms();
  app.market.control.route({ method: 'PATCH', path: PATH, ...rule });
  await app.press('90 Hari / 3 bulan');
  await app.waitFor(text);
  await waitFor(() => expect(termOf('90 Hari / 3 bulan')).toBeEnabled());
  // The term was off before the press, so this shows that a failed change is not displayed as
  // made.
  expect(termOf('90 Hari / 3 bulan').props.accessibilityState?.checked).toBe(false);
});

test.each([
  [14, '14 Hari'],
  [30, '30 Hari'],
  ['45', '45 Hari / 1 bulan'],
  [60, '60 Hari / 2 bulan'],
  [undefined, '-'],
])('%s days read "%s"', (days, text) => expect(setDuration(days)).toBe(text));
