/** The fields by the screens that have them, what these are opened with, and what is pressed first. */
export const FIELDS = {
  'Uang Diterima': { screen: 'konfirmasi-cash', params: { totalTransaksi: 125_000 }, first: [] },
  'Nilai TKDN': {
    screen: 'addProduct',
    params: {},
    first: ['Mengerti', 'Sertifikasi Pihak Ketiga'],
  },
  'Nomor KTP (NIK)': { screen: 'register-nib-form', params: {}, first: [] },
};

type Row = [field: keyof typeof FIELDS, from: string, keys: string[], to: string];

/**
 * What keys make of a number that is written with signs. "|" is the caret, two are the ends of
 * what is selected.
 */
export const KEYS: Row[] = [
  ['Uang Diterima', '|Rp0', ['2', '5'], 'Rp25|'],
  ['Uang Diterima', 'Rp1|.234', [...'5678901'], 'Rp15.678.901|.234'],
  ['Uang Diterima', '|Rp1.500|', ['5', '0'], 'Rp50|'],
  ['Uang Diterima', '|Rp1.500|', ['Paste 1500'], 'Rp1.500|'],
  ['Uang Diterima', '|Rp1.500|', ['Paste Rp 2.500,00'], 'Rp2.500|'],
  ['Uang Diterima', '|Rp1.500|', ['Backspace', '7'], 'Rp7|'],
  ['Uang Diterima', 'Rp1.500|', ['ArrowLeft', 'Backspace'], 'Rp15|0'],
  ['Uang Diterima', 'Rp|1.500', ['ArrowLeft', 'ArrowLeft', '2'], 'Rp2|1.500'],
  ['Uang Diterima', 'Rp1.5|00', ['a'], 'Rp1.5|00'],
  ['Uang Diterima', 'Rp1.|500', ['Backspace'], 'Rp|500'],
  ['Uang Diterima', 'Rp1|.500', ['Delete'], 'Rp1|00'],
  ['Nilai TKDN', '|5%|', ['5', '0'], '50|%'],
  ['Nilai TKDN', '50%|', ['Backspace'], '5|%'],
  ['Nilai TKDN', '5|0%', ['1'], '5|0%'],
  ['Nomor KTP (NIK)', '3175|0701', ['a', '9'], '31759|0701'],
  ['Nomor KTP (NIK)', '|31750701|', ['Paste 3175-08'], '317508|'],
];

/** Where the caret or the selection is that such a text shows. */
export function marksIn(marked: string) {
  const start = marked.indexOf('|');
  const end = marked.lastIndexOf('|');
  return { text: marked.replaceAll('|', ''), start, end: Math.max(start, end - 1) };
}
