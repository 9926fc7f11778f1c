/*
 * Drives the category picker through the opened app: rows and buttons are pressed by their visible
 * text, and the crumbs and the Simpan button show where the choice stands. The callbacks that the
 * product form would pass are replaced by ones that write into a list, so a test can tell what was
 * handed over from what was merely looked at. The last test needs no app and checks how a long
 * path is shortened.
 */
import { screen, within } from '@testing-library/react-native';
import type { CategoryChoice, RouteParams } from '../../../core/navigation/params';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import type { CategoryRow } from '../types';
import { getCategoryParts } from './paths';

const LEVEL = { method: 'GET', path: '/category' };
const NEXT = 'Pilih Kategori';

type Selected = NonNullable<RouteParams['choose-category']>['selected'];

const save = () => screen.getByRole('button', { name: 'Simpan' });
/**
 * Reads the text that each crumb holds, in order. It throws when there is no crumb at all, so it
 * can't be used to check for an empty path.
 */
const crumbs = () =>
  within(screen.getByLabelText('Jalur kategori'))
    .getAllByText(/./)
    .map(({ props }) => props.children);

async function open(selected: Selected = [], isService = false) {
  // The same array is filled for as long as the app runs, so a test reads it after each step
  // without fetching it anew.
  const given: string[] = [];
  const give = (path: readonly CategoryChoice[]) =>
    void given.push(path.map(({ label }) => label).join(' > '));
  const app = await openApp('choose-category', {
    signedIn: true,
    from: 'gateProduct',
    params: {
      selected,
      prodType: { stuff: { checked: !isService }, service: { checked: isService } },
      // The first level is handed over as a single choice, the deeper ones as whole paths.
      // Wrapping it in an array makes the three look alike in `given`.
      setSelect: (first) => give([first]),
      setChildSelect: give,
      setGrandSelect: give,
    },
  });
  return { ...app, given };
}

test('three levels down, and back to the form with the whole path', async () => {
  const { press, waitFor, waitForRoute, given } = await open();
  await waitFor('Busana');
  expect(crumbs()).toEqual([NEXT]);
  await press('Busana');
  await waitFor('Batik');
  // What is only looked at isn't chosen.
  expect(given).toEqual([]);
  await press('Batik');
  await waitFor('Kemeja Batik');
  expect(crumbs()).toEqual(['Busana', 'Batik', NEXT]);
  // Two levels are chosen, but the list below Batik has rows, so the path isn't whole yet and its
  // last crumb still asks for a category.
  expect(save()).toBeDisabled();
  await press('Kemeja Batik');
  expect(crumbs()).toEqual(['Busana', 'Batik', 'Kemeja Batik']);
  await press('Simpan');
  await waitForRoute('gateProduct');
  // Saving calls the three callbacks from the top down, each with one level more than the one
  // before.
  expect(given).toEqual(['Busana', 'Busana > Batik', 'Busana > Batik > Kemeja Batik']);
});

test('a category without others below it ends the choice, and another one takes it up again', async () => {
  const { type, press, waitFor, sees } = await open();
  await type('Cari Kategori', 'pertanian');
  await settle(350);
  await press('Pertanian');
  await press('Peternakan');
  // Peternakan counts as whole only when the list below it has come back empty, so that answer
  // must be in before the button is checked.
  await settle();
  expect(crumbs()).toEqual(['Pertanian', 'Peternakan']);
  expect(save()).toBeEnabled();
  expect(sees('Kebun')).toBe(true);
  await press('Pertanian');
  // A row chosen on the first level cuts the path back to nothing before it is added, so
  // Peternakan goes along with Pertanian.
  await press('Busana');
  await waitFor('Batik');
  expect(crumbs()).toEqual(['Busana', NEXT]);
  expect(save()).toBeDisabled();
});

/**
 * A recommendation names its parent in its own fields, and the same row stands first and last with
 * null between. It must still come out as a path of two, not of three.
 */
const recommended = { parent_id: 'category-busana', parent_name: 'Busana', name: 'Batik' };
const batik = 'category-busana.batik';

test.each<[string, Selected, string[], string]>([
  ['a first category alone', [{ value: 'category-busana', label: 'Busana' }], ['Busana'], 'Mebel'],
  [
    'a stored path of two levels',
    [{ value: 'category-busana', label: 'Busana' }, { value: batik, label: 'Batik' }, {}],
    ['Busana', 'Batik'],
    'Seragam dan Kaos',
  ],
  [
    'a recommendation of two levels',
    [{ ...recommended, id: batik }, null, { ...recommended, id: batik }],
    ['Busana', 'Batik'],
    'Seragam dan Kaos',
  ],
])('%s opens where it ends, ready to be saved', async (_, selected, path, beside) => {
  const { waitFor } = await open(selected);
  // `beside` is a neighbour of the last chosen category: the picker opens on the level where the
  // path ends, not on the one below.
  await waitFor(beside);
  await settle();
  expect(crumbs()).toEqual(path);
  // Busana has categories below it, yet it can be saved: a path that the form brought counts as
  // whole until the seller chooses anew.
  expect(save()).toBeEnabled();
});

test('a search finds categories on all levels, and what it finds is chosen with its path', async () => {
  const { type, press, waitFor, given, market, sees } = await open();
  await type('Cari Kategori', 'zz');
  await settle(350);
  // Too short for a search: the first level, as it is.
  await waitFor('Busana');
  await type('Cari Kategori', 'zzz');
  await settle(350);
  await waitFor('Kategori tidak ditemukan');
  expect(sees('Simpan')).toBe(false);

  // A search that comes while another runs isn't lost.
  market.control.route({ method: 'GET', path: '/category/all', delayMs: 500, times: 1 });
  // The answer to this search is held back for 500 ms, longer than the 350 waited here, so the
  // next keyword is typed while it is still under way.
  await type('Cari Kategori', 'tas');
  await settle(350);
  await type('Cari Kategori', 'gerabah');
  await settle(1000);
  await press('Keramik dan Gerabah');
  // Pressing a result takes over its whole path at once, but nothing reaches the form before
  // Simpan.
  expect(given).toEqual([]);
  expect(crumbs()).toEqual(['Kerajinan', 'Keramik dan Tekstil', 'Keramik dan Gerabah']);
  await press('Simpan');
  expect(given.at(-1)).toBe('Kerajinan > Keramik dan Tekstil > Keramik dan Gerabah');
});

test('a level that fails to load can be asked for again', async () => {
  const { press, waitFor, market } = await open();
  await waitFor('Busana');
  // The first level is already there, so the one dropped request is that for the list below
  // Busana, and the retry gets through.
  market.control.route({ ...LEVEL, drop: true, times: 1 });
  await press('Busana');
  await waitFor('Coba Lagi');
  // A list that failed must not pass for an empty one, or Busana would count as whole.
  expect(save()).toBeDisabled();
  await press('Coba Lagi');
  await waitFor('Batik');
});

test('services have categories of their own', async () => {
  // The checked service makes the picker ask for product type 2 instead of 1.
  const { waitFor, sees } = await open([], true);
  await waitFor('Jasa Pelatihan');
  expect(sees('Busana')).toBe(false);
  expect(sees('Jasa Lainnya')).toBe(false);
});

/**
 * Builds a result from the top name down, so the last name ends up outermost: Busana, Batik gives
 * Batik with Busana as its `parent_data`.
 */
const found = (...names: string[]) =>
  names.reduce<object | undefined>((parent_data, name) => ({ name, parent_data }), undefined);

// In the second case the own name takes 26 of 35 characters and leaves 9 for the 29 above it:
// floor(9 × 10 / 29) = 3 for the first and floor(9 × 19 / 29) = 5 for the second. In the third the
// room is 35 - 40 = -5, which is raised to 0, so just the dots remain.
test.each([
  [
    ['Busana', 'Batik', 'Kemeja Batik'],
    ['Busana', 'Batik', 'Kemeja Batik'],
  ],
  [
    ['Elektronik', 'Aksesori Komputer A', 'Penyimpanan Data dan Arsip'],
    ['Ele...', 'Akses...', 'Penyimpanan Data dan Arsip'],
  ],
  [
    ['Busana', 'x'.repeat(40)],
    ['...', 'x'.repeat(40)],
  ],
])('the path %j is shown in one line as %j', (names, shown) => {
  expect(getCategoryParts(found(...names) as CategoryRow)).toEqual(shown);
});
