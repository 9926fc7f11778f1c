/*
 * Checks how a caught failure of whatever shape is turned into a text for the seller and into a
 * code. The tables differ mainly in where the words sit, since the first place that holds usable
 * ones wins.
 */
import {
  getErrorMessage,
  getErrStatusCode,
  handleNetworkError,
  readable,
  setErrorMessage,
} from './errors';

/**
 * The error's own message differs from the body's, so a result of 'Request failed' shows that the
 * body held no usable text.
 */
const refused = (data: unknown) =>
  Object.assign(new Error('Request failed'), { response: { data } });

// An empty text still counts as the server's answer and wins, but an empty list or a plain object
// is passed over for the next place.
test.each([
  [refused({ meta: { message: 'Email sudah terdaftar' } }), 'Email sudah terdaftar'],
  [refused({ data: { message: 'Stok habis' }, meta: { message: 'Gagal' } }), 'Stok habis'],
  [refused({ meta: { message: '' } }), ''],
  [refused('<html>'), 'Request failed'],
  [{ data: { meta: { message: 'Jawaban' } } }, 'Jawaban'],
  [{ meta: { message: 'Isi' } }, 'Isi'],
  [new Error('Network Error'), 'Network Error'],
  ['gagal', 'gagal'],
  [null, 'Oops!! Something Went Wrong'],
  [{}, 'Oops!! Something Went Wrong'],
  [refused({ meta: { message: { nama: 'wajib' } } }), 'Request failed'],
  [
    { meta: { message: [{ field: 'phone', value: 'Nomor HP sudah terdaftar' }] } },
    'Nomor HP sudah terdaftar',
  ],
  [
    refused({ meta: { message: [{ value: 'NIK salah' }, { value: 'HP salah' }] } }),
    'NIK salah, HP salah',
  ],
  [refused({ meta: { message: [] } }), 'Request failed'],
])('%j reads "%s"', (failure, wanted) => {
  expect(setErrorMessage(failure)).toBe(wanted);
});

// Here empty texts are skipped, and once there is a response only its body is searched:
// `refused(undefined)` gives the fallback, not 'Request failed'.
test.each([
  [refused({ meta: { message: '' } }), 'Something went wrong'],
  [refused({ meta: {}, message: 'Salah' }), 'Salah'],
  [refused(undefined), 'Something went wrong'],
  [refused({ meta: { message: [{ field: 'email', value: 'Email salah' }] } }), 'Email salah'],
  [new Error('Network Error'), 'Network Error'],
  ['', 'Something went wrong'],
])('at sign-in %j reads "%s"', (failure, wanted) => {
  expect(getErrorMessage(failure)).toBe(wanted);
});

// The status inside the body goes before that of the HTTP reply, so 900 beats 400.
test.each([
  [{ response: { status: 404, data: {} } }, 404],
  [{ response: { status: 400, data: { data: { status: 900 } } } }, 900],
  [{ code: 'ECONNABORTED' }, 'ECONNABORTED'],
  [{}, 500],
])('the code of %j is %s', (failure, wanted) => {
  expect(getErrStatusCode(failure)).toBe(wanted);
});

// Codes are compared strictly, so the text '502' finds nothing though the number 502 does.
test('only known codes have a notice', () => {
  expect(handleNetworkError(502)).toMatch(/^Yah/);
  expect(handleNetworkError(404)).toBeUndefined();
  expect(handleNetworkError('502')).toBeUndefined();
});

// Only the beginning of the message is matched, so the number of milliseconds or the status code
// after it doesn't matter.
test('what only the HTTP client says is shown in Indonesian', () => {
  expect(readable('Network Error')).toMatch(/Koneksi Anda terputus/);
  expect(readable('timeout of 10000ms exceeded')).toMatch(/tidak merespon/);
  expect(readable('Request failed with status code 500')).toMatch(/sedang mengalami gangguan/);
  expect(readable('Email sudah terdaftar')).toBe('Email sudah terdaftar');
});
