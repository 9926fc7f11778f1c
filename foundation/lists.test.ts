/*
 * Pins down how lists are prepared for queries and pickers, and how financers and their badges are
 * chosen. Rows are small literals, so each expectation can be traced by hand.
 */
import { PAGINATE_TYPE } from './constants/paging';
import { handleRegisterPo, handleStatusPoFinancing, setFinancersData } from './financers';
import {
  setCategoriesData,
  setGroupingTransactionFee,
  setPaginationParams,
  setRegisterNibAddressData,
} from './lists';

test.each([
  [PAGINATE_TYPE.RESET, 1],
  [PAGINATE_TYPE.DISABLED, 2],
  [undefined, 3],
])('paging of the kind %s asks for page %s', (kind, page) => {
  const query = { keyword: 'kursi' };
  // `toBe` checks identity: the query is changed in place and returned, not copied.
  expect(setPaginationParams(query, { page: 2, nextPage: 3 }, kind)).toBe(query);
  expect(query).toEqual({ keyword: 'kursi', page });
});

test('categories become choices, their parents too', () => {
  // The root has no `parent_data` key at all, while the second row has it as null.
  // `is_nested_categories` depends on the key's presence, so the first gives false and the second
  // true.
  const root = { _id: 'r', name: 'Rumah' };
  const parent = { _id: 'p', name: 'Mebel', parent_data: root };
  const rows: Parameters<typeof setCategoriesData>[0] = [
    root,
    { ...root, parent_data: null },
    { _id: 'c', name: 'Kursi', parent_data: parent },
  ];
  const [top, empty, child] = setCategoriesData(rows);
  expect(top).toEqual({ ...root, value: 'r', label: 'Rumah', is_nested_categories: false });
  expect(empty).toMatchObject({ parent_data: null, is_nested_categories: true });
  // The conversion climbs recursively, so the grandparent has its label too.
  expect(child?.parent_data).toMatchObject({ value: 'p', parent_data: { label: 'Rumah' } });
  // Every level is copied before `value` and `label` are added; the caller's rows stay as they
  // were.
  expect(parent).not.toHaveProperty('value');
});

test('a region is named by the pieces that it has', () => {
  // The absent `kelurahan` and the empty `kab_kota` both drop out, leaving no stray comma.
  const region = { region_id: 7, kecamatan: 'Coblong', kab_kota: '', propinsi: 'Jawa Barat' };
  expect(setRegisterNibAddressData([region])).toEqual([
    { ...region, id: 7, name: 'Coblong, Jawa Barat' },
  ]);
});

test('fees of one month are together, the month that comes first on top', () => {
  // The March days are not adjacent, yet share the key "2024-03"; groups keep the order in which
  // their months first occur.
  const days = ['2024-03-09', '2024-04-01', '2024-03-01'].map((created_at) => ({ created_at }));
  const groups = setGroupingTransactionFee(days);
  expect(groups.map(({ yearMonth, data }) => [yearMonth, data.length])).toEqual([
    ['2024-03', 2],
    ['2024-04', 1],
  ]);
});

test('financers and their badges', () => {
  const financers = [{ slug: 'a' }, { slug: 'b' }];
  expect(setFinancersData(financers, [{ slug: 'b' }])).toEqual([{ slug: 'b' }]);
  // Without a second list no financer is kept, rather than all of them.
  expect(setFinancersData(financers, undefined)).toEqual([]);
  // The same status gives no badge here but a labelled one for the registration.
  expect(handleStatusPoFinancing('approved')).toBeNull();
  expect(handleRegisterPo('approved')?.label).toBe('Registrasi Disetujui');
});
