import { nobodyKnows } from '../../../core/state/lostTries';
import { lookFor, makeSure } from '../../../core/state/makeSure';
import { ask } from '../../../core/state/send';
import type { Form } from '../../../platform/files/form';
import { TAX } from '../../../services/tax';
import { DEACTIVATE } from '../actionTypes';
import { deactivateEfaktur, uploadCertificate } from '../certificate';
import { makeStored, storedLookUp, WHERE, type Ending } from './storedLookUp';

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
  (dispatch) => {
    const isOff = () =>
      lookFor(ask(TAX.getSertel), (now) =>
        revoke_data ? now?.revoke_data === true : now?.is_active === false,
      );
    // Switched on it may have to be verified first, and looks as if nothing had come.
    const look = revoke_data === undefined ? nobodyKnows : isOff;
    return dispatch(
      makeStored(DEACTIVATE, {
        about: `efaktur ${revoke_data}`,
        name: 'E-Faktur',
        done: revoke_data === undefined ? 'diaktifkan' : 'dinonaktifkan',
        where: WHERE,
        send: () => dispatch(deactivateEfaktur(revoke_data === undefined ? {} : { revoke_data })),
        isDone: () => dispatch(storedLookUp(DEACTIVATE, look)),
      }),
    );
  };
