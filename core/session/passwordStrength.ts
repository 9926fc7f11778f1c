import { removeAsyncData, storeData, VAR_STORAGE } from '../../foundation/deviceStorage';
import { noop } from '../../foundation/values';

const isStrong = (password: string) => /^(?=.*\d)(?=.*[A-Z])\S{8,}$/.test(password);

/** Beranda asks for a better password after a weak one. */
export const keepStrength = (password: string) =>
  storeData(VAR_STORAGE.CHANGE_PASSWORD, String(isStrong(password)));

/** What was typed before says nothing of a seller who signs in without a password. */
export const forgetStrength = () => removeAsyncData(VAR_STORAGE.CHANGE_PASSWORD).catch(noop);
