/*
 * Runs the same story over four registers: a failed load, a refused deletion, a deletion that
 * works, a return from the form and an empty list. `REGISTERS` holds what differs between them,
 * namely the route, path, seed key and texts. A change to what the lists share is thus checked for
 * all four at once.
 */
import { act } from '@testing-library/react-native';
import { setCurrentParams } from '../../core/navigation/navigation';
import type { Registers } from '../../sandbox/seed/registers';
import { openApp } from '../../testing/openApp';

type Row = {
  route: 'companyShareHolder' | 'companySdm' | 'jobExp' | 'tools';
  path: string;
  /**
   * Typed by the seed's own keys, so a wrong name fails to compile.
   */
  rows: keyof Registers;
  /** On the first card. */
  name: string;
  /** What leads to the question. */
  more: string;
  removed: string;
  added: string;
};

const REGISTERS: Row[] = [
  {
    route: 'companyShareHolder',
    path: 'shareholders',
    rows: 'shareholders',
    name: 'Budi Santoso',
    more: 'Pilihan',
    removed: 'Data berhasil dihapus',
    added: 'Pemegang saham telah ditambahkan',
  },
  {
    route: 'companySdm',
    path: 'human-resource',
    rows: 'human_resources',
    name: 'Rina Kusuma',
    more: 'Lihat Detail',
    removed: 'SDM telah dihapus.',
    added: 'SDM telah ditambahkan.',
  },
  {
    route: 'jobExp',
    path: 'work-experience',
    rows: 'work_experiences',
    name: 'Pengadaan Meja Sekolah',
    more: 'Lihat Detail',
    removed: 'Pengalaman pekerjaan telah dihapus.',
    added: 'Pengalaman pekerjaan telah ditambahkan.',
  },
  {
    route: 'tools',
    path: 'machine-equipment',
    rows: 'machine_equipments',
    name: 'Mesin Potong Kayu',
    more: 'Pilihan',
    removed: 'Mesin & peralatan telah dihapus.',
    added: 'Mesin & peralatan telah ditambahkan.',
  },
];

test.each(REGISTERS)('$route: failed, deleted, returned from its form and empty', async (row) => {
  const app = await openApp('about', { signedIn: true });
  const { control, account } = app.market;
  const path = `/seller/${row.path}`;
  // Only the first load fails; the retry below gets the real reply.
  control.route({ method: 'GET', path, status: 500, times: 1 });
  await app.open(row.route);
  await app.press('Coba Lagi');
  await app.waitFor(row.name);

  // The first step opens a detail or a set of choices, depending on the register; both offer
  // "Hapus".
  const remove = async () => {
    await app.press(row.more);
    await app.press('Hapus');
    await app.press('Yakin');
  };
  control.route({ method: 'DELETE', path: `${path}/:id`, refuse: 'Masih dipakai', times: 1 });
  await remove();
  await app.waitFor('Masih dipakai');
  await app.waitFor(row.name);
  // Forgets the load and the refused attempt, so that `asked` holds just the second deletion and
  // the reload that follows it.
  control.clearRequests();
  await remove();
  await app.waitFor(row.removed);
  const asked = control.requests().map(({ method }) => method);
  expect(asked).toEqual(['DELETE', 'GET']);

  // Emptied in place behind the app's back: the empty text can appear only if the list is asked
  // for again.
  account().registers[row.rows].length = 0;
  // Stands in for the form, which reports a finished save to the list through this parameter.
  await act(async () => setCurrentParams({ status: 'add' }));
  await app.waitFor(row.added);
  await app.waitFor('Belum ada data apapun.');
});
