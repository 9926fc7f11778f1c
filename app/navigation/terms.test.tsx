/*
 * Checks the sheet that asks a signed-in seller to agree to new terms, from the loaded status to
 * the requests that the marketplace receives. Most tests go through `start`, which makes the app
 * load a status with agreements missing; the last one puts statuses into the store itself. The
 * sheet comes only after a delay, so tests wait for its title before they press anything.
 */
import { act, screen } from '@testing-library/react-native';
import { LOGIN_STATE } from '../../core/session/actions';
import { setLogoutSuccess } from '../../core/session/profile';
import { GET_TNC_STATUS, getTNCStatusReset } from '../../core/session/terms';
import { pressBackdrop, pressBackKey } from '../../testing/gestures';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

const NEW_TERMS = 'Syarat & Ketentuan Baru';

/**
 * The terms are changed only after the app has opened, so they have no effect until the status is
 * loaded again.
 */
async function openWithNewTerms(terms = { tnc: false, privacy: false }) {
  const app = await openApp('help', { signedIn: true });
  app.market.account().terms = terms;
  return app;
}

/** The status is loaded when the seller's data become complete. */
async function start(terms?: { tnc: boolean; privacy: boolean }) {
  const app = await openWithNewTerms(terms);
  // `TermsGate` loads the status when completeness changes. The app is already signed in, so the
  // flag goes to false first: setting true over true would change nothing and load nothing.
  await act(async () => app.store.dispatch(getTNCStatusReset()));
  await act(async () => app.store.dispatch({ type: 'COMPLETE_DATA', payload: false }));
  await act(async () => app.store.dispatch({ type: 'COMPLETE_DATA', payload: true }));
  return app;
}

test('both new texts are asked for, one after the other, and nothing leads past them', async () => {
  const app = await start();
  await app.waitFor(NEW_TERMS);
  await pressBackdrop();
  await pressBackKey();
  expect(app.sees(NEW_TERMS)).toBe(true);
  // The box isn't ticked yet, so the press must send nothing.
  await app.press('Setuju');
  expect(sent(app)).toEqual([]);

  await app.press('Saya sudah membaca dan menyetujui');
  await app.press('Setuju');
  await app.waitUntilGone(NEW_TERMS);
  await app.waitFor('Kebijakan Privasi');
  await app.press('Setuju');
  await app.waitUntilGone('Setuju');
  // `toEqual` also fails on extra fields with a value: the first request carries both versions,
  // the second, for the privacy policy alone, no `tnc_version`.
  expect(sent(app)).toEqual([
    {
      is_agree: true,
      type: expect.any(String),
      tnc_version: expect.any(String),
      privacy_policy_version: expect.any(String),
    },
    { is_agree: true, type: expect.any(String), privacy_policy_version: expect.any(String) },
  ]);
  expect(app.market.account().terms).toEqual({ tnc: true, privacy: true });
});

/**
 * The bodies of the agreements sent so far, in the order of the requests.
 */
const sent = ({ market }: Awaited<ReturnType<typeof openApp>>) =>
  market.control.requests('/user/tnc/agree').map(({ body }) => body);

test('a refused agreement stays open and says why', async () => {
  const app = await start();
  app.market.control.route({
    method: 'POST',
    path: '/user/tnc/agree',
    refuse: 'Versi usang',
    code: 202,
  });
  await app.waitFor(NEW_TERMS);
  await app.press('Saya sudah membaca dan menyetujui');
  await app.press('Setuju');
  await app.waitFor('Versi usang');
  expect(app.sees(NEW_TERMS)).toBe(true);
});

test('the sheet goes with the session, and the next seller ticks the box again', async () => {
  const app = await start();
  await app.waitFor(NEW_TERMS);
  await app.press('Saya sudah membaca dan menyetujui');
  await act(async () => app.store.dispatch(setLogoutSuccess()));
  await app.waitUntilGone(NEW_TERMS);
  expect(screen.queryByText('Setuju')).toBeNull();
  expect(app.store.getState().dashboard.tnc).toMatchObject({ isSuccess: false, data: {} });

  // The account still lacks both agreements, so signing in again brings the sheet back without a
  // further call of `start`.
  const token = app.market.signIn();
  await act(async () => app.store.dispatch(LOGIN_STATE.SUCCESS({ token })));
  await app.waitFor(NEW_TERMS);
  // The tick made before signing out is gone because `TermsGate` uses the token as the sheet's
  // key, so a new session mounts a new sheet.
  expect(screen.getByRole('checkbox', { checked: false })).toBeOnTheScreen();
});

test("terms that can't be shown leave the app alone, the next ones show", async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const app = await openApp('help', { signedIn: true });
  // Puts a status straight into the store, without a request, so that its content can be of a type
  // the sheet can't show.
  const tell = (content: unknown) => {
    const tnc_content = { content: content as string };
    const data = { is_tnc_agree: false, tnc_content };
    return act(async () => app.store.dispatch(GET_TNC_STATUS.success({ data })));
  };
  await tell({ text: 'Pasal 1' });
  // Longer than the gate's delay of 1500 ms: before that, the missing sheet would prove nothing.
  await settle(1600);
  expect(app.sees(NEW_TERMS)).toBe(false);
  expect(app.sees('Bantuan')).toBe(true);
  await tell('<p>Pasal 1</p>');
  await app.waitFor('Pasal 1');
});
