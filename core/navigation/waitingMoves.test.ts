/*
 * Holds back the code of a screen and checks what happens to a move that waits for it. Each test
 * opens the app at a route, registers a loader with `held`, asks for a move, and lets the code
 * come or fail at a chosen moment. The list of open screens then shows whether the move was made,
 * kept in order or dropped, as `moveWhenHere` and `makeMoves` decide.
 */
import { act, screen } from '@testing-library/react-native';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';
import { setLogoutSuccess } from '../session/profile';
import { nav } from './navigation';
import type { RouteKey } from './params';
import { screenCode } from './screenCode';

/**
 * The async callback makes `act` wait, so that promise callbacks and renders set off by the move
 * are done before the next line.
 */
const go = (move: () => void) => act(async () => move());

/** The code of a screen that hasn't opened before, which comes or fails when the test says so. */
function held(key: RouteKey) {
  // Empty until the loader is called, so `come` and `fail` do nothing before that. A second load,
  // as after a retry, puts its own pair here.
  const ends: { come?: () => void; fail?: () => void } = {};
  const load = () =>
    new Promise<() => null>((resolve, reject) => {
      ends.come = () => resolve(() => null);
      ends.fail = () => reject(new Error('offline'));
    });
  screenCode.know({ [key]: load });
  return { come: () => go(() => ends.come?.()), fail: () => go(() => ends.fail?.()) };
}

test('the last screen stays until the next has come, unless the seller goes elsewhere', async () => {
  const app = await openApp('help', { signedIn: true });
  const [term, about] = [held('term'), held('about')];
  await go(() => nav.navigate('term'));
  await go(() => nav.navigate('about'));
  await app.waitFor('Memuat halaman ...');
  // Asking for `about` has dropped the move to `term`, which is no step, so its code opens
  // nothing.
  await term.come();
  expect(app.screens()).toEqual(['help']);
  await about.come();
  expect(app.screens()).toEqual(['help', 'about']);
  await app.waitUntilGone('Memuat halaman ...');

  const bank = held('bank');
  await go(() => nav.navigate('bank'));
  // Closes `about` and also gives up the wait for `bank`, whose code then comes for nobody.
  await go(() => nav.goBack());
  await bank.come();
  expect(app.screens()).toEqual(['help']);
});

test('a step of a way is never lost, and what follows comes after it', async () => {
  const app = await openApp('help', { signedIn: true });
  const [neraca, spt] = [held('neraca'), held('spt')];
  await go(() => nav.replace('neraca'));
  await go(() => nav.navigate('spt'));
  // `makeMoves` looks at the first waiting move alone. With `neraca` still missing, `spt` stays in
  // line though its code is there; once `neraca` comes, both go in one run.
  await spt.come();
  expect(app.screens()).toEqual(['help']);
  await neraca.come();
  expect(app.screens()).toEqual(['neraca', 'spt']);
});

test('the next step of a screen that has closed meanwhile is dropped', async () => {
  const app = await openApp('finishComplete', { signedIn: true });
  const product = held('addProduct');
  await app.press('Tambah Produk');
  await app.waitFor('Memuat halaman ...');
  // Closes the screen that asked, so `from.isOpen()` is false and the waiting step is dropped,
  // although it is a step.
  await go(() => nav.reset('help'));
  await product.come();
  expect(app.screens()).toEqual(['help']);
});

test.each([
  ['left', 'managementFee'],
  ['covered', 'legal-aid'],
] as const)('the late step of a form that was %s keeps nobody', async (state, next) => {
  const app = await openApp('formCompanyShareHolder', { signedIn: true, from: 'help' });
  // The slow answer leaves two seconds in which to leave or cover the form before it asks for its
  // next step.
  app.market.control.route({ method: 'POST', path: '*', delayMs: 2000 });
  await app.type('Nama Pemegang Saham', 'Pemilik Uji');
  await app.type('Persentase Kepemilikan', '40');
  for (const name of ['Perseorangan', 'Lokal', 'Simpan']) await app.press(name);
  await go(() => (state === 'left' ? nav.goBack() : nav.navigate('about')));
  const code = held(next);
  await go(() => nav.navigate(next));
  // Only now does the form ask for its step. As it isn't shown, it must not drop the move to
  // `next`.
  await app.waitFor('Pemegang saham Pemilik Uji sudah tersimpan.');
  await code.come();
  // Just the top is compared, since a covered form is still open further down and one that was
  // left is not.
  expect(app.screens()?.at(-1)).toBe(next);
});

test('a form whose next step is on its way is busy until then', async () => {
  const app = await openApp('set-holiday-date', { signedIn: true });
  const schedule = held('operational-schedule');
  await app.press('Simpan');
  await settle(1000);
  expect(screen.getByLabelText('Memuat')).toBeOnTheScreen();
  await schedule.come();
  await app.waitForRoute('operational-schedule');
});

test('code that does not come is told of and can be asked for again', async () => {
  const app = await openApp('help', { signedIn: true });
  const tools = held('tools');
  await go(() => nav.navigate('tools'));
  await tools.fail();
  await app.press('Coba Lagi');
  await tools.come();
  expect(app.screens()).toEqual(['help', 'tools']);
});

test('a screen that comes after the session has ended stays closed', async () => {
  const app = await openApp('help', { signedIn: true });
  const modal = held('modal');
  await go(() => nav.navigate('modal'));
  // The session ends through the store and not by a move, and the waiting screen must stay closed
  // all the same.
  await act(async () => app.store.dispatch(setLogoutSuccess()));
  await modal.come();
  expect(app.screens()).not.toContain('modal');
});
