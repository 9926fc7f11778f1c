import { lookFor, makeSure } from '../../../core/state/makeSure';
import { ask } from '../../../core/state/send';
import type { Form } from '../../../platform/files/form';
import { TAX } from '../../../services/tax';
import type { Sertel } from '../../../services/types/tax';
import { DEACTIVATE } from '../actionTypes';
import { deactivateEfaktur, uploadCertificate } from '../certificate';
import { storedLookUp, WHERE, type Ending } from './storedLookUp';

const seen = (is: (certificate: Sertel) => boolean) =>
  lookFor(ask(TAX.getSertel), (certificate) => is(certificate ?? {}));

export const handInCertificate =
  (form: Form): Ending =>
  (dispatch) =>
    makeSure({
      about: 'certificate',
      name: 'Sertifikat elektronik',
      done: 'diunggah',
      where: WHERE,
      send: () => dispatch(uploadCertificate(form)),
    });

/** False switches e-Faktur off, true withdraws the records as well; without it it is on again. */
export const switchEfaktur =
  (revoke_data?: boolean): Ending<{ message?: string }> =>
  (dispatch, getState) =>
    makeSure({
      about: `efaktur ${revoke_data}`,
      name: 'E-Faktur',
      done: revoke_data === undefined ? 'diaktifkan' : 'dinonaktifkan',
      where: WHERE,
      send: () => dispatch(deactivateEfaktur(revoke_data === undefined ? {} : { revoke_data })),
      before: () => getState().tax.sertel.data.status_efaktur,
      lookUp: (before) =>
        dispatch(
          storedLookUp(DEACTIVATE, () =>
            seen((now) => {
              if (revoke_data) return now.revoke_data === true;
              if (revoke_data === false) return now.is_active === false;
              // It may have to be verified once more.
              return now.is_active === true || now.status_efaktur !== before;
            }),
          ),
        ),
    });
