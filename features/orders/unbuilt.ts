import { showSnackbar } from '../../foundation/notices';
import type { SignedKind } from './flows.types';

/** Stands in for a deed that isn't built yet; this file goes with the last of them. */
export const unbuilt = (name: string) => () =>
  showSnackbar({ text: `"${name}" belum tersedia.`, duration: 'long' });

/** The room of the seller and a buyer. Until there is a chat to look it up in, it is a new one. */
export const roomWith = (_buyer: string | undefined) => ({
  roomId: `private:room${Date.now().toString(36)}`,
  isNew: true,
});

/** Addresses without a scheme. Until there is e-signing no document of an order has any. */
export const signedCopiesOf = (
  _invoice: string | undefined,
): Partial<Record<SignedKind, string>> => ({});
