/*
 * Builds the app's store on a fresh marketplace, restores it, adds the seller's slices and, if
 * wanted, signs in with a token from that same marketplace.
 */
import { installInterceptors } from '../app/interceptors';
import { sellerSlices } from '../app/sellerSlices';
import { addSlices } from '../app/store/laterSlices';
import { createStore } from '../app/store/store';
import { LOGIN_STATE } from '../core/session/actions';
import type { SeedName } from '../sandbox/marketplace';
import { openMarketplace } from './marketplace';

type Options = { signedIn?: boolean; seed?: SeedName };

/** The app's real store, speaking to a marketplace of its own. */
export async function openStore({ signedIn = false, seed }: Options = {}) {
  const market = openMarketplace(seed);
  const { store, restore } = createStore();
  await restore();
  addSlices(sellerSlices);
  // Must follow openMarketplace, which clears the interceptors of both clients.
  installInterceptors(store);
  if (signedIn) store.dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
  return { market, store, dispatch: store.dispatch, state: store.getState };
}
