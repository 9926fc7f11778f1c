/*
 * Checks the form's rules without rendering anything. The first table changes one field and
 * compares the message it gets; the second opens the form from a stored product and compares the
 * choices and fields that result.
 */
import { changeField } from '../../../foundation/form/fieldRule';
import type { FormState } from '../../../foundation/form/formState';
import type { ProductDetail } from '../../../services/types/product';
import { informationFields, PRICE, SHIPMENT, STOCK, TKDN } from './fields';
import { kindOf, openingChoices, openingFields } from './opening';

const goods = informationFields('Produk');
/**
 * The weight's check reads the unit from the form it is in, so grams need a form of their own.
 * SHIPMENT itself must stay in kilograms, as the table uses both.
 */
const grams = changeField(SHIPMENT, 'weightUnit', 'gram');

// Limits are tested on both sides: 100 characters pass and 101 don't, 180 days pass and 181 don't.
// Six spaces are longer than the minimum of 5, yet count as an empty name. In grams '1.5' passes,
// while '0.5' is below 1 and is treated as no weight. '12a' isn't a number, so it gets the digits
// message, although parseFloat would read 12 from it.
test.each<[string, unknown, string, FormState]>([
  ['productName', '', 'Nama Produk wajib diisi', goods],
  ['productName', '      ', 'Nama Produk wajib diisi', goods],
  ['productName', 'Kopi', 'Nama Produk minimal 5 karakter', goods],
  ['productName', 'K'.repeat(100), '', goods],
  ['productName', 'K'.repeat(101), 'Nama Produk maksimal 100 karakter', goods],
  ['productName', '', 'Nama Jasa wajib diisi', informationFields('Jasa')],
  ['productDesc', 'K'.repeat(49), 'Deskripsi Produk minimal 50 karakter', goods],
  ['productDesc', 'K'.repeat(2500), '', goods],
  ['productBrand', '', '', goods],
  ['beforeDiscountPrice', null, 'Harga Sebelum Diskon wajib diisi', PRICE],
  ['tkdnValue', '', 'Nilai TKDN wajib diisi', TKDN],
  ['tkdnValue', '0', 'Nilai TKDN harus lebih dari 0 persen', TKDN],
  ['stockUnit', '', 'Stok Unit wajib diisi', STOCK],
  ['stockUnit', '1,5', 'Stok Unit hanya dapat diinput angka', STOCK],
  ['stockUnit', '0', '', STOCK],
  ['stockUnitOther', 'Lusin 2', 'Nama Satuan hanya dapat diinput menggunakan huruf', STOCK],
  ['preorder', '', '', STOCK],
  ['preorder', '180', '', STOCK],
  ['preorder', '181', 'Waktu proses pengiriman maksimal 180 hari', STOCK],
  ['productWeight', '', 'Berat Produk wajib diisi', SHIPMENT],
  ['productWeight', '0', 'Berat Produk minimum 1 kg', SHIPMENT],
  ['productWeight', '1.5', 'Berat Produk hanya dapat diinput angka', SHIPMENT],
  ['productWeight', '1001', 'Berat Produk maksimal 1.000 kg', SHIPMENT],
  ['productWeight', '1.5', '', grams],
  ['productWeight', '0.5', 'Berat Produk wajib diisi', grams],
  ['productWeight', '12a', 'Berat Produk hanya dapat diinput angka', grams],
  ['productWeight', '1000001', 'Berat Produk maksimal 1.000.000 gram', grams],
  ['productLength', '0', 'Panjang Produk harus lebih dari 0', SHIPMENT],
  ['productWidth', '1.5', 'Lebar Produk hanya dapat diinput angka', SHIPMENT],
])('%s "%s" says "%s"', (key, value, message, form) => {
  // Also ties the flag to the text: `error` has to be true exactly when there is a message.
  expect(changeField(form, key, value)[key]).toMatchObject({ message, error: message !== '' });
});

/**
 * Flattens what opening yields into one object, so that a case names just the parts it is about.
 * Taxes are kept per kind, and the one for the product's own kind is taken.
 */
function opened(product: ProductDetail) {
  const choices = openingChoices(product, false);
  const { stock, shipment } = openingFields(product, choices.prodType);
  const { productWeight } = shipment;
  const tax = choices.taxes[kindOf(choices.prodType)];
  return { ...choices, tax, other: stock.stockUnitOther, weight: productWeight };
}

// A known unit is matched regardless of its capital, so 'Jam' opens as 'jam'. 'Lusin' isn't among
// the units: it opens as 'lainnya', with the name moved to the extra field, which becomes
// required. A stored 5000 kg opens without a message, though typing 1001 would give one; a weight
// that is absent is reported at once.
test.each<[string, ProductDetail, object]>([
  [
    'a service by the hour',
    { product_type: 2, unit: 'Jam', pph: 'pph42_1' },
    { units: 'jam', tax: { label: 'PPh4(2) 1,75%' }, other: { value: '', required: false } },
  ],
  [
    'goods in a unit of the seller without tax',
    { product_type: 1, unit: 'Lusin', tkdn_type: 2 },
    {
      units: 'lainnya',
      other: { value: 'Lusin', required: true },
      tax: { label: 'Tidak Dipotong' },
      typeTkdn: { notKnown: { checked: true } },
      insurance: { optionalInsurance: { checked: true } },
    },
  ],
  [
    'five kilograms in grams',
    { product_type: 1, weight: 5000, weight_unit: 'gram' },
    { weight: { value: '5000', message: '' } },
  ],
  [
    'a parcel that is heavier than is allowed by now',
    { product_type: 1, weight: 5000, weight_unit: 'kg' },
    { weight: { message: '' } },
  ],
  [
    'a parcel without a weight',
    { product_type: 1, weight_unit: 'kg' },
    { weight: { message: 'Berat Produk wajib diisi' } },
  ],
])('the form opens with %s', (_, product, wanted) => {
  expect(opened(product)).toMatchObject(wanted);
});
