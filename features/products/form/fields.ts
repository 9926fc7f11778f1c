import { initialForm, type FormState } from '../../../foundation/form/formState';
import { firstFailing, lastFailing } from '../../../foundation/form/validationResult';
import {
  validateOnlyCharacter,
  validateOnlyNumber,
  validateWeight,
} from '../../../foundation/validators';

const DIGITS = /^\d+$/;

const validateLength = (min: number, max: number) => (text: string, name: string) =>
  firstFailing(
    [text.length < min, `${name} minimal ${min} karakter`],
    [text.length > max, `${name} maksimal ${max} karakter`],
  );

const validateCount = (text: string, name: string) => validateOnlyNumber(text, name);

/** Grams may have a fraction, kilograms not. */
function validateWeightIn(text: string, name: string, { weightUnit }: FormState) {
  if (weightUnit?.value !== 'gram') {
    const result = validateWeight(text, name, 'kg');
    return Number.parseFloat(text) > 1000
      ? { error: true, message: `${name} maksimal 1.000 kg` }
      : result;
  }
  return lastFailing(
    [Number.isNaN(Number(text)), `${name} hanya dapat diinput angka`],
    [Number(text) < 1, `${name} wajib diisi`],
    [Number.parseFloat(text) > 1_000_000, `${name} maksimal 1.000.000 gram`],
  );
}

const validateMeasure = (text: string, name: string) =>
  lastFailing(
    [!DIGITS.test(text), `${name} hanya dapat diinput angka`],
    [Number(text) <= 0, `${name} harus lebih dari 0`],
  );

const validateDuration = (text: string, name: string) =>
  firstFailing(
    [!DIGITS.test(text), `${name} hanya dapat diinput angka, tanpa spasi atau tanda baca`],
    [Number(text) > 180, 'Waktu proses pengiriman maksimal 180 hari'],
  );

const validateShare = (text: string, name: string) =>
  firstFailing([Number.parseFloat(text) <= 0, `${name} harus lebih dari 0 persen`]);

/** What the marketplace shows of a product; services are called so in the messages. */
export const informationFields = (noun: 'Produk' | 'Jasa') => ({
  productName: {
    ...initialForm,
    field: `Nama ${noun}`,
    check: validateLength(5, 100),
  },
  productDesc: {
    ...initialForm,
    field: `Deskripsi ${noun}`,
    check: validateLength(50, 2500),
  },
  productBrand: { ...initialForm, required: false },
});

export const PRICE = {
  beforeDiscountPrice: {
    ...initialForm,
    value: null as number | null,
    field: 'Harga Sebelum Diskon',
  },
};

export const TKDN = {
  tkdnValue: { ...initialForm, field: 'Nilai TKDN', check: validateShare },
};

export const STOCK = {
  stockUnit: { ...initialForm, field: 'Stok Unit', check: validateCount },
  /** The name of a unit of the seller's own, asked for with the unit "lainnya" alone. */
  stockUnitOther: {
    ...initialForm,
    required: false,
    field: 'Nama Satuan',
    check: (text: string, name: string) => validateOnlyCharacter(text, name),
  },
  minimumOrder: {
    ...initialForm,
    value: '1',
    field: 'Pembelian Minimum',
    check: validateCount,
  },
  /** Days. An emptied one blocks saving without a message. */
  preorder: {
    ...initialForm,
    value: '0',
    required: false,
    field: 'Preorder',
    check: validateDuration,
  },
};

const measure = (field: string) => ({ ...initialForm, field, check: validateMeasure });

export const SHIPMENT = {
  productWeight: { ...initialForm, field: 'Berat Produk', check: validateWeightIn },
  productLength: measure('Panjang Produk'),
  productWidth: measure('Lebar Produk'),
  productHeight: measure('Tinggi Produk'),
  /** Among the fields, as the weight's check needs it. */
  weightUnit: { ...initialForm, value: 'kg' },
};

/** The heaviest that a parcel may count as, in kilograms. */
export const HEAVIEST = 1000;

/** What a parcel of this size counts as, in kilograms. */
export function volumeWeight(
  form: Record<'productLength' | 'productWidth' | 'productHeight', { value: string }>,
) {
  const { productLength, productWidth, productHeight } = form;
  return (
    (Number(productLength.value) * Number(productWidth.value) * Number(productHeight.value)) / 6000
  );
}
