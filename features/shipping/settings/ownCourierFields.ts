import { initialForm, type FormState } from '../../../foundation/form/formState';
import { firstFailing } from '../../../foundation/form/validationResult';

type Check = readonly [fails: boolean, message: string];

/** A whole number from 1 up. */
const count = (field: string, more: (text: string, form: FormState) => Check[] = () => []) => ({
  ...initialForm,
  field,
  check: (text: string, name: string, form: FormState) =>
    firstFailing([Number(text) < 1, `${name} minimal 1 digit`], ...more(text, form), [
      !/^\d+$/.test(text),
      `${name} harus berupa angka`,
    ]),
});

const short = (text: string, name: string): Check => [text.length > 3, `${name} maksimal 3 digit`];

/** What the own courier costs, how long it takes and how far it goes. */
export const OWN_COURIER = {
  feeShip: {
    ...initialForm,
    field: 'Ongkos kirim',
    check: (text: string, name: string) =>
      firstFailing(
        [text.length > 21, `${name} maksimal 21 digit`],
        [!/^(0|[1-9]\d*)(\.\d+)?$/.test(text), `${name} harus berupa angka`],
      ),
  },
  shippingMinimum: count('Pengiriman minimum', (text) => [short(text, 'Pengiriman minimum')]),
  shippingMaximum: count('Pengiriman maksimum', (text, { shippingMinimum }) => [
    short(text, 'Pengiriman maksimum'),
    [
      Number(text) < Number(shippingMinimum?.value),
      'Estimasi maksimum tidak boleh lebih kecil dari estimasi minimum',
    ],
  ]),
  // Only while it shows: see `useOwnCourier`.
  shippingRadius: { ...count('Radius pengiriman maksimum'), required: false },
};

/** No count begins with a zero, and none is a zero. */
export const replaceFirstZero = (value: unknown) => String(value ?? '').replace(/^0/, '');

/** An empty field says nothing: a 0 in its place would be stored. */
export const numberIn = (text: string) => (text === '' ? undefined : Number(text));
