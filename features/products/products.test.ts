/*
 * Runs the product actions on a real store against the test marketplace, without screens. Most
 * tests dispatch an action, wait for it and then compare the store, the callbacks or the
 * marketplace's own records. Two build the upload form directly, to check which fields it holds
 * and in what order. Several send actions at the same time or change the marketplace behind the
 * store's back, since the order of answers is what they are about.
 */
import { holdFile } from '../../platform/files/heldFiles';
import { fileOf } from '../../testing/device';
import { openStore } from '../../testing/openStore';
import {
  addProduct,
  createNps,
  detailProduct,
  getCategories,
  getChild,
  getNpsStatus,
  getProduct,
  getSummaryProduct,
  prodDelete,
  putPublishProduct,
  setNpsInProductSuccess,
  update,
} from './actions';
import { changedProductForm, newProductForm } from './store/productForm';
import type { ProductMedia, ProductSubmission } from './types';

const open = () => openStore({ signedIn: true });
type App = Awaited<ReturnType<typeof open>>;

const picked = (name: string, type: string): ProductMedia => ({
  uri: holdFile(fileOf(name, type)),
  type,
  fileName: name,
});

/**
 * A complete submission for goods, of which a case replaces just what it is about. The replacement
 * is shallow: a case that changes `typeTkdn` must give both of its choices.
 */
const coffee = (own: Partial<ProductSubmission> = {}): ProductSubmission => ({
  type: 1,
  prodName: 'Kopi Arabika 250gr',
  prodDesc: 'Biji kopi dari dataran tinggi, disangrai setiap minggu.',
  prodCat: { id: 'category-olahraga', id_grand_child: null },
  prodPrice: 10_000,
  is_discount: false,
  price_before_discount: 0,
  prodTax: true,
  prodReady: false,
  prodStock: 5,
  typeTkdn: { certThird: { checked: false }, notKnown: { checked: true } },
  pdn: false,
  tkdnVal: 0,
  taxProd: 'PPh22',
  prodUnit: 'pcs',
  prodWeight: 1,
  prodLength: 10,
  prodWidth: 10,
  prodHeight: 12,
  weightUnit: 'kg',
  freeShip: false,
  variants: [],
  useTempo: false,
  insurance: { mustInsurance: { checked: false }, optionalInsurance: { checked: true } },
  prodMinOrder: 1,
  brand: '',
  prodImage: { assets: [picked('kopi.png', 'image/png')] },
  pre_order: false,
  pre_order_duration: '0',
  delAssets: [],
  ...own,
});

const certificate = { uri: 'kept://1/a.pdf', name: 'a.pdf', type: 'application/pdf' };
const tempo = [{ tempo_prices: [] }];
const service: Partial<ProductSubmission> = { type: 2, prodReady: true, taxProd: '' };

// Each case names the fields expected when a product is added, then when it is changed. The two
// differ for a service: `pph` is left out of a new form without tax but still sent with a change,
// and files to delete belong to a change alone.
test.each<[string, Partial<ProductSubmission>, string[], string[]]>([
  [
    'goods with a discount and a certificate',
    {
      is_discount: true,
      typeTkdn: { certThird: { checked: true }, notKnown: { checked: false } },
      tkdnImage: certificate,
    },
    ['price_before_discount', 'stock', 'tkdn_file', 'pph', 'unit', 'weight'],
    ['price_before_discount', 'stock', 'tkdn_file', 'pph', 'unit', 'weight'],
  ],
  [
    'a service without tax',
    { ...service, delAssets: [certificate] },
    [],
    ['pph', 'deleted_assets'],
  ],
  ['prices for credit', { ...service, variants: tempo }, ['variants'], ['pph', 'variants']],
])('the form of %s holds what belongs to it', (_, own, added, changed) => {
  // Only these names, along with `variants` and `deleted_assets`, are compared. A field outside
  // the list can come or go without failing this test.
  const sometimes = ['price_before_discount', 'stock', 'tkdn_file', 'pph', 'unit', 'weight'];
  const shown = (form: ReturnType<typeof newProductForm>) =>
    form
      .map(([name]) => name)
      .filter((name) => [...sometimes, 'variants', 'deleted_assets'].includes(name));
  // Sorted on both sides, so the order of the fields doesn't count here, but a field that is there
  // twice would show.
  expect(shown(newProductForm(coffee(own))).toSorted()).toEqual(added.toSorted());
  expect(shown(changedProductForm(coffee(own))).toSorted()).toEqual(changed.toSorted());
});

test('each file goes right before its own name, and none that the marketplace has', () => {
  const files = [
    { uri: 'a', fileName: 'a.pdf' },
    { uri: 'b', fileName: 'b.pdf', isEdit: 1 as const },
    { uri: 'c', fileName: 'c.pdf' },
  ];
  const form = changedProductForm(coffee({ ...service, productFile: { assets: files } }));
  const from = form.findIndex(([name]) => name === 'product_file');
  // Five entries are cut out although four are expected: a fifth would fail the test, so this also
  // proves that nothing follows the last file's name.
  expect(form.slice(from, from + 5)).toEqual([
    ['product_file', expect.objectContaining({ name: 'a.pdf' })],
    ['originalname', 'a.pdf'],
    ['product_file', expect.objectContaining({ name: 'c.pdf' })],
    ['originalname', 'c.pdf'],
  ]);
});

/**
 * Keyed by name, so that a summary can be compared with an earlier one whatever the order of its
 * entries.
 */
const counts = ({ state }: App) =>
  Object.fromEntries(state().productReducer.summary.data.map(({ name, count }) => [name, count]));

test('a product is added, changed, taken off the shop and deleted', async () => {
  const app = await open();
  const { dispatch, state, market } = app;
  const results: boolean[] = [];
  const callback = (isDone: boolean) => void results.push(isDone);
  await dispatch(getSummaryProduct());
  const before = counts(app);

  // Two taps on the save button at once. The second must neither add a product nor call back,
  // hence the single result below.
  await Promise.all([
    dispatch(addProduct(coffee(), callback)),
    dispatch(addProduct(coffee(), callback)),
  ]);
  expect(results).toEqual([true]);
  expect(state().addProductReducer.data?.message).toBe('Produk berhasil ditambahkan');
  const id = market.account().products[0]?._id ?? '';
  await dispatch(detailProduct(id));
  const { data: detail } = state().detailReducer;
  expect(detail).toMatchObject({ name: 'Kopi Arabika 250gr', weight_volume: 0.2, pph: 'pph22' });

  // The photo that the marketplace holds is listed for deletion while a new one is picked. The
  // check further down expects exactly one asset, so the new photo must replace the old one rather
  // than join it.
  const [photo] = detail?.assets ?? [];
  const changed = coffee({
    prodPrice: 12_500,
    prodImage: { assets: [picked('baru.png', 'image/png')] },
    delAssets: [{ uri: '', ...photo }],
  });
  await dispatch(update(id, changed, callback));
  // The detail is read again, so what is compared is what the marketplace has stored and not what
  // was sent.
  await dispatch(detailProduct(id));
  expect(state().detailReducer.data).toMatchObject({
    price_before_ppn: 12_500,
    assets: [{ asset_ref: expect.stringContaining('baru.png') }],
  });

  await dispatch(putPublishProduct(id, { publish: false, unpublish_reason: 'string' }, callback));
  expect(state().addProductReducer.toggleNps).toBe(true);
  await dispatch(getSummaryProduct());
  const { Semua = 0, 'Tidak Aktif': inactive = 0 } = before;
  // The product is off the shop by now, so it adds one to the total and one to the inactive, and
  // the other counts stay as they were.
  expect(counts(app)).toEqual({ ...before, Semua: Semua + 1, 'Tidak Aktif': inactive + 1 });

  await dispatch(prodDelete(id, callback));
  await dispatch(getSummaryProduct());
  expect(counts(app)).toEqual(before);
  // One for each of adding, changing, unpublishing and deleting; the doubled save adds none.
  expect(results).toEqual([true, true, true, true]);
});

test('a refused save says why, and offers no survey', async () => {
  const { dispatch, state } = await open();
  const onDone = jest.fn();
  // The offer is raised beforehand, so the false expected below must come from the refused save
  // and not from the state at the start.
  dispatch(setNpsInProductSuccess());
  await dispatch(addProduct(coffee({ prodPrice: 0 }), onDone));
  expect(onDone.mock.calls).toEqual([[false]]);
  expect(state().addProductReducer).toMatchObject({
    isLoading: false,
    isError: true,
    errorsMessage: 'Harga produk harus lebih dari 0',
    toggleNps: false,
  });
});

test('a level is read page by page, and a search knows the whole path', async () => {
  const { dispatch, state, market } = await open();
  const names = () => state().addProductReducer.category.map(({ label }) => label);
  await dispatch(getCategories({}, 'init'));
  const first = names();
  await Promise.all([
    dispatch(getCategories({}, 'loadmore')),
    dispatch(getCategories({}, 'loadmore')),
  ]);
  // The next page goes behind the first, whose rows keep their places.
  expect(names()).toEqual([...first, ...names().slice(first.length)]);
  expect(new Set(names()).size).toBe(names().length);
  // The first level leaves out this catch-all category, while a level further down keeps its own.
  expect(names()).not.toContain('Barang Lainnya');
  await dispatch(getCategories({}, 'loadmore'));
  // One request for the start and one for three calls for more: of two at once one is dropped, and
  // the last finds nothing left to ask for.
  expect(market.control.requests('/category')).toHaveLength(2);

  // Left running on purpose, so that the second search overtakes it.
  const late = dispatch(getCategories({ keyword: 'tas' }, 'search'));
  await dispatch(getCategories({ keyword: 'gerabah', type_product: 1 }, 'search'));
  // The older search has to end before the check. Without this wait its answer could still replace
  // the newer one unnoticed.
  await late;
  expect(state().addProductReducer.category).toMatchObject([
    { label: 'Keramik dan Gerabah', parent_data: { parent_data: { name: 'Kerajinan' } } },
  ]);
});

test('the level below keeps what belongs nowhere else, and its first page is reported', async () => {
  const { dispatch, state, market } = await open();
  const onDone = jest.fn();
  await dispatch(getChild({}, 'category-kerajinan', 'init', onDone));
  await dispatch(getChild({}, 'category-kerajinan', 'loadmore', onDone));
  // Both calls pass the callback, but just the first page reports.
  expect(onDone.mock.calls).toEqual([[true]]);
  const slugs = state().addProductReducer.categoryChild.map(({ slug }) => slug);
  expect(slugs).toContain('barang-lainnya');

  // No `times` is given, so the refusal isn't limited to one request.
  market.control.route({ method: 'GET', path: '/category', refuse: 'Gagal memuat' });
  await dispatch(getChild({}, 'category-busana', 'init', onDone));
  expect(onDone).toHaveBeenLastCalledWith(false);
  expect(state().addProductReducer).toMatchObject({
    isLoadingChild: false,
    errorsMessage: 'Gagal memuat',
  });
});

test('after a deletion on another phone the next page of products misses none and repeats none', async () => {
  const { dispatch, state, market } = await open();
  const account = market.account();
  const ids = () => state().productReducer.data.map(({ _id }) => _id);
  await dispatch(getProduct({ limit: 5 }));
  const [deleted] = ids();
  // Removed straight from the marketplace's records, so the store still holds the row and knows
  // nothing of the deletion.
  account.products = account.products.filter(({ _id }) => _id !== deleted);
  // The remaining products have moved up by one. A next page that simply skipped five would begin
  // with the former seventh and miss the sixth.
  await dispatch(getProduct({ limit: 5 }, 'loadmore'));
  const shown = ids();
  await dispatch(getProduct({ limit: 10 }));
  // What is shown equals a fresh reading plus the deleted product, which stays on top until the
  // list is loaded anew.
  expect(shown).toEqual([deleted, ...ids()]);
});

test('an answered survey is not offered again', async () => {
  const { dispatch, state, market } = await open();
  const survey = { rating: 9, reason: [], suggestion: 'Bagus' };
  await dispatch(getNpsStatus());
  expect(state().addProductReducer.npsStatus).toBe(false);
  dispatch(setNpsInProductSuccess());

  const send = { method: 'POST', path: '/seller/product/create-nps', times: 1 };
  // Refuses one answer only, so the same survey gets through when it is sent again.
  market.control.route({ ...send, refuse: 'Gagal' });
  await dispatch(createNps(survey));
  expect(state().productReducer.modalNpsSuccess).toBe(false);
  // A survey that wasn't taken stays on offer, so the seller can send it once more.
  expect(state().addProductReducer.toggleNps).toBe(true);

  await dispatch(createNps(survey));
  expect(state().productReducer.modalNpsSuccess).toBe(true);
  expect(state().addProductReducer).toMatchObject({ toggleNps: false, npsStatusCreated: true });
  // Asks the marketplace itself: the answer must be known there too, not just noted in the store.
  await dispatch(getNpsStatus());
  expect(state().addProductReducer.npsStatus).toBe(true);
});
