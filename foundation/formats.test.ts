/*
 * Checks the helpers for money, phone numbers, text, files, lists and addresses through tables of
 * input and wanted output. In the first table a row holds the result of a call already made, so
 * those helpers run while the file loads, before a test starts. The later tables pass plain inputs
 * and call the helper inside the test. Rows are compared strictly where a helper gives a plain
 * value and by content where it builds a new array, so the type of a result counts as much as its
 * text.
 */
import {
  bytesToSize,
  convertBankLogoToPng,
  fileUrl,
  isDocumentType,
  setImageUrl,
  storedAttachment,
} from './files';
import { deleteArray } from './lists';
import { calculateEstimationPriceProduct, setCurrency } from './money';
import {
  formatNpwp,
  formatNsfp,
  setPhoneNumber,
  splitPhoneNumberWithStrip,
  storedPhoneNumber,
  typedPhoneNumber,
  virtualAccountFormat,
  withoutThousandsDots,
} from './numbers';
import {
  capitalizeFirstLetter,
  convertToSlug,
  getSellerAddress,
  getShippingAddress,
  textDelimiter,
} from './text';
import { isEmpty } from './values';

// A helper that throws here stops the whole file from loading instead of failing its own row. The
// phone rows show how the helpers differ: setPhoneNumber takes off one leading 62, so '626281'
// leaves '6281', while typedPhoneNumber also takes off a doubled one with a zero behind it, so
// '6262081298765432' leaves '81298765432'. A 62 that belongs to the number stays: '06227123456'
// gives '6227123456'.
test.each([
  [setCurrency(1500000), '1.500.000'],
  [setCurrency('2500'), '2.500'],
  [setCurrency(-25000), '-25.000'],
  [setCurrency(100), '100'],
  [setCurrency(0), 0],
  [setCurrency(null), null],
  [setCurrency('1.500'), '1.500'],
  [setCurrency(1234.5), '1.234,5'],
  [setCurrency(499_999_999_999_999), '499.999.999.999.999'],

  [setPhoneNumber('081234567890'), '81234567890'],
  [setPhoneNumber('0062811'), '811'],
  [setPhoneNumber('626281'), '6281'],
  [setPhoneNumber('622155'), '2155'],
  [setPhoneNumber('000'), ''],
  [setPhoneNumber(null), ''],
  [typedPhoneNumber('+62 (0)812 9876 5432'), '81298765432'],
  [typedPhoneNumber('\u202a+62 812-9876-5432\u202c\n'), '81298765432'],
  [typedPhoneNumber('6262081298765432'), '81298765432'],
  [typedPhoneNumber('0062811234567'), '811234567'],
  [typedPhoneNumber('+62 21 555123'), '21555123'],
  [typedPhoneNumber('06227123456'), '6227123456'],
  [typedPhoneNumber('626227123456'), '6227123456'],
  [typedPhoneNumber('+6281'), '81'],
  [storedPhoneNumber('626281234567890'), '81234567890'],
  [storedPhoneNumber(6281234567), '81234567'],
  [storedPhoneNumber('626227123456'), '6227123456'],
  [storedPhoneNumber('06227123456'), '6227123456'],
  [storedPhoneNumber('+62 812-345-678'), '812345678'],
  [storedPhoneNumber(null), ''],
  [splitPhoneNumberWithStrip('081234567890'), '812-3456-7890'],
  [splitPhoneNumberWithStrip(812), '812--'],
  [splitPhoneNumberWithStrip(''), '--'],

  [withoutThousandsDots('1.500.000'), '1500000'],
  [withoutThousandsDots('1.5'), '1.5'],
  [withoutThousandsDots('.125'), '.125'],
  [virtualAccountFormat('1234567890123'), '1234 5678 9012 3'],
  [formatNsfp('010'), '010'],
  [formatNsfp('0101'), '010-1'],
  [formatNsfp('010123'), '010-12.3'],
  [formatNsfp('010.123-45.67890123'), '010-12.34567890'],
  [formatNpwp('01234'), '01.234'],
  [formatNpwp('NPWP 012345678901000'), '01.234.567.8-901.000'],

  [textDelimiter('abc', 3), 'abc...'],
  [textDelimiter('ab', 3), 'ab'],
  [textDelimiter(undefined), ''],
  [capitalizeFirstLetter('PROMO'), 'Promo'],
  [convertToSlug('Kursi Kayu (Jati)  2m '), 'kursi-kayu-jati-2m-'],

  [bytesToSize(0), '0 Byte'],
  [bytesToSize(1023), '1023 Bytes'],
  [bytesToSize(1536), '2 KB'],
  [bytesToSize(1024 ** 2 - 1), '1024 KB'],
  [bytesToSize(1024 ** 3), '1 GB'],
  [isDocumentType('Laporan.PDF'), true],
  [isDocumentType('foto.jpeg'), false],
  [isDocumentType('doc'), true],
  [setImageUrl('files.example/a.png'), 'https://files.example/a.png'],
  [setImageUrl('http://files.example/a.png'), 'http://files.example/a.png'],
  [setImageUrl(''), ''],
  [setImageUrl('files.umkm.example/a.png'), 'http://127.0.0.1/files/a.png'],
  [fileUrl('https://files.umkm.example/a.png'), 'http://127.0.0.1/files/a.png'],
  [fileUrl('files.example:8080/a.png'), 'https://files.example:8080/a.png'],
  [fileUrl('kept://1/a.png'), 'kept://1/a.png'],
  [fileUrl('/assets/a.png'), '/assets/a.png'],
  [convertBankLogoToPng('x/svg/bca.svg'), 'x/png/bca.png'],
])('shows %j', (shown, wanted) => {
  // toBe keeps types apart: setCurrency(0) has to stay the number 0 and setCurrency(null) has to
  // stay null, so a change that returned '0' or '' would fail here.
  expect(shown).toBe(wanted);
});

test('a missing piece of an address leaves its comma', () => {
  const profile = { city: { name: 'Bandung' }, province: { name: 'Jawa Barat' } };
  // Five pieces are joined by ', ' and the first two are missing, which leaves two empty places
  // before Bandung.
  expect(getSellerAddress({ seller: { zipcode: '40115' }, profile })).toBe(
    ', , Bandung, Jawa Barat, 40115',
  );
  // Four pieces here, with the second and the last missing, so the text ends in a comma and a
  // space.
  expect(getShippingAddress({ district: 'Coblong', province: 'Jawa Barat' })).toBe(
    'Coblong, , Jawa Barat, ',
  );
});

// Blank text and an empty list count as empty, but 0, false and {} do not. A plain test for falsy
// values would get '  ', [], 0 and false wrong.
test.each([
  ['  ', true],
  [null, true],
  [undefined, true],
  [[], true],
  [{}, false],
  [0, false],
  [false, false],
  ['a', false],
])('%j is empty: %s', (value, wanted) => {
  expect(isEmpty(value)).toBe(wanted);
});

test('an item leaves a copy of the list', () => {
  const list = [1, 2, 3];
  // A negative index counts from the end, as in splice: -1 takes out the 3.
  expect(deleteArray(list, -1)).toEqual([1, 2]);
  // An index past the end takes out nothing. This call would also give [1, 2] if the one before it
  // had changed the list itself.
  expect(deleteArray(list, 5)).toEqual([1, 2, 3]);
  expect(list).toHaveLength(3);
});

test.each([
  ['', false, '0'],
  ['abc', false, '0'],
  [10_000, false, 9925],
  [10_000, true, 9850],
  ['1000', false, 993],
  [99_999_999, false, 99_250_000],
  [100_000_000, false, 99_500_000],
  [1_000_000_000, true, 990_000_000],
  [1_000_000_400, false, 997_500_399],
])('of a price of %j (doubled fee: %s) the seller gets %j', (price, doubled, wanted) => {
  expect(calculateEstimationPriceProduct(price, doubled)).toBe(wanted);
});

// The ending is read from the path alone: in the first row neither the dot in the folder a.b nor
// the .png in the query counts. The address keeps its query, hash and capitals, while the name is
// built from the second argument and the ending in small letters, as 'cv.PDF' gives 'cv.pdf'.
test.each([
  [
    'files.example/a.b/cv.pdf?token=x.png',
    'https://files.example/a.b/cv.pdf?token=x.png',
    'application/pdf',
    'cv.pdf',
  ],
  ['files.example/cv.jpg#2', 'https://files.example/cv.jpg#2', 'image/jpg', 'cv.jpg'],
  ['files.example/cv.PDF', 'https://files.example/cv.PDF', 'application/pdf', 'cv.pdf'],
])('the stored file %s in a form', (stored, uri, type, name) => {
  // toEqual compares content, as the helper wraps its one file in an array that toBe would compare
  // by identity.
  expect(storedAttachment(stored, 'cv')).toEqual([{ uri, type, name }]);
});
