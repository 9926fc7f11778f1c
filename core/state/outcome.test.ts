/*
 * Checks when `reasonOr` passes on a failure's own message and when the caller's fallback replaces
 * it, with one table row for each kind of failure.
 */
import { NETWORK_ERROR } from '../../foundation/errors';
import { failed, reasonOr, refusal, refusedWith, type Failure } from './outcome';

const TEXT = 'Pesanan gagal diproses';
/**
 * Its "Bad Gateway" is no text for the seller: the table expects `TEXT`.
 */
const gateway = Object.assign(new Error('Request failed with status code 502'), {
  isAxiosError: true,
  response: { status: 502, data: { meta: { message: 'Bad Gateway' } } },
});
const heldBack: Failure = { ok: false, end: 'heldBack', message: 'Masih diproses' };
/**
 * The gateway failure again, but `isUnsure` makes `hasFailed` false, so its own message wins over
 * `TEXT`.
 */
const unsure: Failure = { ...failed(gateway), isUnsure: true, message: 'Mungkin sudah terkirim' };

test.each([
  [
    'its own reason',
    refusal({ meta: { code: 400, message: 'NPWP pembeli salah' } }),
    'NPWP pembeli salah',
  ],
  ['no reason', refusal({ meta: { code: 400, message: '' } }), TEXT],
  ['a fault of the server', failed(gateway), TEXT],
  [
    'a text of the app',
    refusedWith(NETWORK_ERROR.NO_CONNECTION.message),
    NETWORK_ERROR.NO_CONNECTION.message,
  ],
  ['nothing sent', heldBack, heldBack.message],
  ['nobody knows', unsure, unsure.message],
])('the seller reads why: %s', (_, failure, text) => {
  expect(reasonOr(failure, TEXT)).toBe(text);
});
