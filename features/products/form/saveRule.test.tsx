/*
 * Checks the save rule and the submission against the real form hook, run with a signed-in store.
 * `open` builds a form from a stored product, a step changes it as the page would, and the test
 * then asks what is missing or what would be submitted. The table starts from a product that lacks
 * nothing, so whatever a row reports comes from its step.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ProductDetail } from '../../../services/types/product';
import { openStore } from '../../../testing/openStore';
import { serviceTaxData } from '../taxOptions';
import { storedPath, type CategoryPath } from './categories';
import { openingMedia } from './media';
import { TYPES } from './opening';
import { firstMissing } from './saveRule';
import { submissionOf } from './submission';
import { useProductFields, type ProductFields } from './useProductFields';

/**
 * The complete product that the table relies on. Taking a needed value away would make rows fail
 * that have nothing to do with it.
 */
const COFFEE: ProductDetail = {
  _id: 'coffee',
  name: 'Kopi Arabika 250gr',
  description: 'Biji kopi arabika dari Gayo, disangrai setiap Senin pagi.',
  product_type: 1,
  price_before_ppn: 10_000,
  pph: 'pph22',
  stock: 5,
  unit: 'pcs',
  min_purchase: 1,
  weight: 1,
  length: 10,
  width: 10,
  height: 10,
  weight_unit: 'kg',
  tkdn_type: 3,
  assets: [{ type: 'image', asset_ref: 'files.umkm.example/kopi.png' }],
};

/**
 * It has no third level, so it is complete only while `hasThird` is false.
 */
const PATH: CategoryPath = [{ value: '1' }, { value: '2' }, undefined];

/**
 * The media and the path stay outside the hook, as `firstMissing` and `submissionOf` take them as
 * separate arguments. The media are read once from the product, so no step can change them.
 */
async function open(product: ProductDetail = COFFEE) {
  const { store } = await openStore({ signedIn: true });
  const media = openingMedia(product);
  const { result } = await renderHook(() => useProductFields(product), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return {
    // A step gets the fields of the latest render and keeps them to its end. What has to build on
    // the outcome of an earlier change needs a second call of `change`.
    change: (run: (fields: ProductFields) => void) => act(async () => run(result.current)),
    missing: (hasThird = false, path: CategoryPath = PATH) =>
      firstMissing(result.current, media, path, hasThird)?.name,
    submission: () => submissionOf(result.current, media, PATH),
  };
}

type Step = (fields: ProductFields) => void;

/**
 * The price stays at 10,000, so the earlier price alone sets the discount: 10,000 gives 0%, 10,050
 * about 0.5% and 12,500 gives 2,500 / 12,500 = 20%.
 */
const discountFrom = (before: number) => (fields: ProductFields) => {
  fields.choose({ is_discount: true });
  fields.price.change('beforeDiscountPrice', before);
};

// A row holds its title, the name expected from `firstMissing` and the step. As only the first
// lack is reported, a step must leave everything checked earlier in order.
test.each<[string, string | undefined, Step]>([
  ['nothing', undefined, () => {}],
  ['a short name', 'Nama Produk', ({ information }) => information.change('productName', 'Kopi')],
  ['the tax of another type', 'Pajak Penghasilan PPh', ({ chooseType }) => chooseType('service')],
  [
    'no price',
    'Harga Satuan',
    ({ pricing }) => pricing.func.onChangeFormEstimated(null, 'unit_price_normal'),
  ],
  ['no type of price', 'Jenis Harga', ({ checkedTypePrice }) => checkedTypePrice(0)],
  ['no stock', 'Stok Unit', ({ stock }) => stock.change('stockUnit', '')],
  [
    'no stock of what is always there',
    undefined,
    ({ stock, choose }) => {
      // The same empty stock as in the row before; only `ready` makes it acceptable.
      stock.change('stockUnit', '');
      choose({ ready: true });
    },
  ],
  ['a unit without its name', 'Nama Satuan', ({ chooseUnit }) => chooseUnit('lainnya')],
  [
    'a parcel as large as a house',
    'Dimensi',
    ({ shipment }) => shipment.change('productLength', '60001'),
  ],
  [
    'the same of a service',
    undefined,
    ({ shipment, choose }) => {
      // This length blocks goods in the row before. A service has no parcel, so it must not count
      // here.
      shipment.change('productLength', '60001');
      // A service needs a tax of its own; without one the row would report the tax.
      const taxes = { stuff: null, service: serviceTaxData[0] ?? null };
      choose({ prodType: TYPES.service, taxes });
    },
  ],
  [
    'a certificate that is missing',
    'Dokumen Pendukung TKDN',
    ({ choose }) => choose({ typeTkdn: CERTIFIED }),
  ],
  ['a discount of nothing', 'Harga Sebelum Diskon', discountFrom(10_000)],
  ['a discount of half a percent', 'Harga Sebelum Diskon', discountFrom(10_050)],
  ['a discount of a fifth', undefined, discountFrom(12_500)],
  [
    'credit without a price of its own',
    'Harga Tempo',
    ({ checkedTypePrice }) => checkedTypePrice(3),
  ],
  [
    'credit with one',
    undefined,
    ({ checkedTypePrice, pricing }) => {
      // 3 is the type with prices for credit. Switching a tier on and giving it a price is what
      // the row before lacks.
      checkedTypePrice(3);
      pricing.func.handleToggle('unit_price_tempo30');
      pricing.func.onChangeFormEstimated(11_000, 'unit_price_tempo30');
    },
  ],
  ['orders that take no time', 'Waktu Proses', ({ choose }) => choose({ pre_order: true })],
  [
    'the same with prices for credit, and a discount that was set before',
    undefined,
    (fields) => {
      // As a single price this discount of 0% would block saving. With prices for credit it must
      // be ignored, though it stays set.
      discountFrom(10_000)(fields);
      fields.checkedTypePrice(3);
      fields.pricing.func.handleToggle('unit_price_tempo30');
      fields.pricing.func.onChangeFormEstimated(11_000, 'unit_price_tempo30');
    },
  ],
])('%s: what a product still needs to be saved is %s', async (_, missing, step) => {
  // Each row opens its own form, so no step sees the changes of another.
  const form = await open();
  await form.change(step);
  expect(form.missing()).toBe(missing);
});

/**
 * It may stand below the table because the step reads it only when the test runs, after the whole
 * module has been evaluated. The product has no certificate among its assets, so the document is
 * what is missing.
 */
const CERTIFIED = { certThird: { checked: true }, notKnown: { checked: false } };

test('a category is chosen, down to the third where there is one', async () => {
  // Three ways to lack a category: the third level is open, the path is empty, or the path comes
  // from a product that stores no category.
  expect((await open()).missing(true)).toBe('Kategori Produk');
  expect((await open()).missing(false, [])).toBe('Kategori Produk');
  expect((await open()).missing(false, storedPath(COFFEE))).toBe('Kategori Produk');
});

test('what is saved says the same as the form', async () => {
  // 'Lusin' has to come out under `prodUnit` just as it went in.
  const form = await open({ ...COFFEE, unit: 'Lusin' });
  expect(form.submission()).toMatchObject({
    type: 1,
    prodCat: { id: '1', id_child: '2' },
    taxProd: 'PPh22',
    prodUnit: 'Lusin',
    prodReady: false,
    variants: [],
  });
  // The type and the tax are changed in two calls, so that the tax is chosen on a form that is
  // already a service.
  await form.change(({ chooseType }) => chooseType('service'));
  // The check is for the type of an indexed element. If there were no such entry, no tax would be
  // chosen and the expectation below would fail.
  await form.change(({ chooseTax }) => serviceTaxData[2] && chooseTax(serviceTaxData[2]));
  expect(form.submission()).toMatchObject({ type: 2, taxProd: 'pph42_1', prodReady: true });
});
