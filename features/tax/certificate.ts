import { oneAtATime } from '../../core/state/oneAtATime';
import { ask, send, WHOLE_REPLY } from '../../core/state/send';
import { withCallback } from '../../core/state/withCallback';
import { hasMembers } from '../../foundation/values';
import type { Form } from '../../platform/files/form';
import { TAX } from '../../services/tax';
import type { EfakturNpwp, Sertel } from '../../services/types/tax';
import { DEACTIVATE, NPWP, SERTEL } from './actionTypes';
import type { Callback, SellerNpwp } from './types';
import { withResult } from './withResult';

/**
 * An answer without data means that there is no certificate. `callback` is given an empty record
 * then, and when none could be read.
 */
export const getSertel = (callback?: (certificate: Sertel) => void) =>
  withCallback(
    send(SERTEL, () => TAX.getSertel(), WHOLE_REPLY),
    callback,
    (outcome): Sertel => (outcome.ok && outcome.reply.data) || {},
  );

export const uploadCertificate = (form: Form, callback?: Callback) =>
  withResult(
    () => oneAtATime('uploadCertificate', true, () => ask(() => TAX.uploadCertificate(form))),
    callback,
    () => ({ message: 'Sertifikat elektronik berhasil diunggah' }),
  );

const FILE_TYPES = { pdf: 'PDF', jpeg: 'Image', jpg: 'Image', png: 'Image' } as const;
const isFileType = (ending: string): ending is keyof typeof FILE_TYPES => ending in FILE_TYPES;

function withFile(npwp: EfakturNpwp | null | undefined): SellerNpwp {
  if (!hasMembers(npwp)) return {};
  const address = npwp?.npwp_seller_img?.split('?')[0] ?? '';
  const ending = address.split('.').at(-1) ?? '';
  return {
    ...npwp,
    fileType: isFileType(ending) ? FILE_TYPES[ending] : '',
    fileName: address.split('/').at(-1),
  };
}

/** What the tax service knows of the seller; an empty record until the tax number is verified. */
export const getNpwp = (body: { buyer_id: string }, callback?: Callback<SellerNpwp>) =>
  withResult(
    send(NPWP, () => TAX.getNpwp(body), {
      ...WHOLE_REPLY,
      success: (reply) => ({ ...reply, data: withFile(reply.data) }),
    }),
    callback,
    (data) => ({ data: withFile(data) }),
  );

/** Deactivates e-Faktur, withdraws the seller's records too, or activates it again. */
export const deactivateEfaktur = (
  body: Parameters<typeof TAX.deactivateEfaktur>[0],
  callback?: Callback,
) =>
  withResult(
    send(DEACTIVATE, () => TAX.deactivateEfaktur(body), { ...WHOLE_REPLY, once: true }),
    callback,
    (data) => ({ message: data?.message }),
  );
