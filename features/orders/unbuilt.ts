import { showSnackbar } from '../../foundation/notices';

/** Stands in for a deed that isn't built yet; this file goes with the last of them. */
export const unbuilt = (name: string) => () =>
  showSnackbar({ text: `"${name}" belum tersedia.`, duration: 'long' });
