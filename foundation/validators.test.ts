/*
 * Runs the validators over two tables: texts and files that pass, and ones that are refused with
 * the message expected. The calls stand in the tables themselves, so they run while the file
 * loads, and the tests only compare finished results. Many refused cases break two rules at once,
 * which pins down which message wins.
 */
import * as check from './validators';

const digits = (count: number) => '1'.repeat(count);
/**
 * A list with one file, measured by `fileSize`; the other field, `size`, has its own case below.
 */
const file = (size: number) => [{ fileSize: size }];

// Several cases sit exactly on a limit: fifty letters, a thousand characters, size 5 with limit 5.
// The strong password comes with an empty confirmation, which is not compared.
test.each([
  ['an e-mail', check.validateEmail('ani.s@toko-kita.co.id')],
  ['a quoted e-mail', check.validateEmail('"ani s"@[127.0.0.1]')],
  ['a phone number', check.validatePhoneNumber('81234567')],
  ['a strong password', check.newValidatePassword('Rahasia123', '')],
  ['a tax number with dots', check.validateNPWP('01.234.567.8-901.000')],
  ['fifty letters', check.validateName('Nama', 'a'.repeat(50))],
  ['a thousand characters', check.validateMinMaxChar('Alasan', 'a'.repeat(1000), 10, 1000)],
  ['no text', check.validateMinMaxChar('Alasan', undefined, 10)],
  ['no files', check.validateMediaSize('Foto', undefined)],
  ['a file at the limit', check.validateMediaSize('Foto', file(5), 5)],
  ['a picture', check.validateImage('foto.baru.JPG')],
  ['a measure', check.validateDimension('1.25', 'Panjang')],
  ['a job', check.validateJobName('Tukang Kayu', 'Pekerjaan')],
])('%s passes', (_, result) => {
  expect(result).toEqual({ error: false, message: '' });
});

// `0123` is both too short and begins with 0, and the later rule gives the message. `1-` is too
// short and ends wrongly, but there the earlier rule does. The long e-mail has 25 + 8 = 33
// characters against a limit of 32. An empty year counts as zero and also lacks digits, so the
// digits message wins.
test.each([
  [check.validateEmail('ani@toko.c'), 'Format email salah'],
  [check.validateEmail('ani..s@toko.id'), 'Format email salah'],
  [
    check.validateEmail(`${'a'.repeat(25)}@toko.id`, 32),
    'Panjang penulisan email telah melebihi batas (maksimal 32 karakter)',
  ],
  [check.validatePhoneNumber('7123456'), 'Nomor HP minimum 8 digit'],
  [check.validatePhoneNumber('0812345678', 'Telepon'), 'Telepon tidak sesuai'],
  [check.newValidatePassword('rahasia123', 'lain'), /^Password harus/],
  [
    check.newValidatePassword('Rahasia123', 'lain'),
    'Kata sandi dan konfirmasi kata sandi harus sama',
  ],
  [check.validateNPWP('01.234.567.8-901.'), 'Nomor NPWP tidak sesuai format'],
  [check.validateNPWP('1-'), 'Nomor NPWP tidak boleh kurang dari 15 karakter'],
  [check.validateKTP('0123'), 'Angka depan KTP tidak boleh 0'],
  [check.validateKTP(`${digits(15)}a`), 'KTP hanya dapat diinput angka'],
  [check.validateAccNum(digits(17)), 'Nomor rekening maksimum 16 karakter'],
  [check.validateBranch('-'.repeat(51), 'Cabang'), 'Cabang maksimum 50 karakter'],
  [check.validateName('Nama', 'a'.repeat(51)), 'Nama maksimum 50 karakter'],
  [check.validateName('Nama', 'José'), 'Nama hanya bisa diinputkan menggunakan spasi dan huruf'],
  [check.validateJobName('Tukang  Kayu', 'Kerja'), /Kerja hanya dapat diinput menggunakan huruf/],
  [check.validateYear('0'), 'Tahun 1 digit'],
  [check.validateYear('', 'Umur'), 'Umur hanya dapat diinput angka'],
  [check.validateOnlyNumberMinMax('0', 'NIB', 13, 13), 'NIB minimum 13 karakter'],
  [check.validateOnlyNumberMinMax('01', 'NIB'), 'NIB minimum 1 digit'],
  [check.validateOnlyCharacter(' 1', 'Nama'), 'Nama wajib diisi'],
  [
    check.validateOnlyCharacter('a b', 'Nama', 'no-white-space'),
    'Nama hanya dapat diinput menggunakan huruf',
  ],
  [check.validateMinimumChar('Nama', 'abc', 3), 'Nama terlalu pendek'],
  [check.validateMinMaxChar('Alasan', 'a'.repeat(1001), 10, 1000), /maksimum 1000 karakter/],
  [
    check.validateMinMaxChar('Nama', 'a!', 1, 5, 'no-special-character'),
    'Nama tidak boleh menggunakan spesial karakter',
  ],
  [check.validateMediaSize('Foto', [{ size: 1 }]), 'Ukuran Foto maksimum 0 Byte'],
  [check.validateMediaSize('Foto', file(5_242_881), 5_242_880), 'Ukuran Foto maksimum 5 MB'],
  [check.validateImage('a.pdf'), 'hanya boleh upload file png, jpeg, png'],
])('%j is refused', ({ error, message }, wanted) => {
  expect(error).toBe(true);
  // A string must match whole. A pattern needs `stringMatching`, since `toEqual` would compare the
  // pattern itself with the text.
  expect(message).toEqual(typeof wanted === 'string' ? wanted : expect.stringMatching(wanted));
});
