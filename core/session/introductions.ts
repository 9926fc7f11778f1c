import { retrieveData, storeData, type VAR_STORAGE } from '../../foundation/deviceStorage';
import { appStore } from '../state/storeReference';
import { selectUser } from './selectors';

type Key = (typeof VAR_STORAGE)['INCOME_BALANCE' | 'FUND'];

const sellerId = () => selectUser(appStore().getState())._id ?? '';

/**
 * Remembers that the seller has been shown something new, also after he has signed out: the device
 * forgets it once another seller has seen it.
 */
export const keepIntroduced = (key: Key) => storeData(key, sellerId());

/** Of whoever is signed in: older versions forgot it at each sign-in. */
const BEFORE_AN_UPDATE = 'true';

export async function isIntroduced(key: Key) {
  const seller = await retrieveData(key);
  return seller === sellerId() || seller === BEFORE_AN_UPDATE;
}
