import { fetchRemoteValue } from '../../core/flags/remoteFlags';
import type { Thunk } from '../../core/state/appState';
import { setErrorMessage } from '../../foundation/errors';
import { WHITELIST_EFAKTUR } from './actionTypes';

const KEY = 'efaktur_user_whitelist';
const EVERYBODY = 'all';

/** The value is a list of sellers or one text, which the service's editors write with or without quotes. */
function readList(text: string): string[] {
  const value: unknown = text === EVERYBODY ? text : JSON.parse(text);
  if (typeof value === 'string') return [value];
  return Array.isArray(value) ? value.map(String) : [];
}

/** Loads the list of sellers who may use e-Faktur. */
export function getEfakturWhitelist(callback?: (isLoaded: boolean) => void): Thunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(WHITELIST_EFAKTUR.start());
    let isLoaded = true;
    try {
      const { text } = await fetchRemoteValue(KEY, '[]', { timeoutMs: 3000, maxAgeSec: 600 });
      dispatch(WHITELIST_EFAKTUR.success(readList(text)));
    } catch (error) {
      isLoaded = false;
      dispatch(WHITELIST_EFAKTUR.failure(setErrorMessage(error)));
    }
    callback?.(isLoaded);
  };
}
