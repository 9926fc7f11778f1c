import { showSnackbar } from '../../foundation/notices';

/** Stands in for a deed that isn't built yet; this file goes with the last of them. */
export const unbuilt = (name: string) => () =>
  showSnackbar({ text: `"${name}" belum tersedia.`, duration: 'long' });

/** The room of the seller and a buyer. Until there is a chat to look it up in, it is a new one. */
export const roomWith = (_buyer: string | undefined) => ({
  roomId: `private:room${Date.now().toString(36)}`,
  isNew: true,
});
