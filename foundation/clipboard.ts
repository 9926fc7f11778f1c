import { clipboard } from '../platform/input/clipboard';
import { showSnackbar } from './notices';

/** Copies the text and says so. */
export function onCopyText(text: string, done = 'Copied!') {
  clipboard.copy(text).then(
    () => showSnackbar({ text: done }),
    () => showSnackbar({ text: 'Gagal menyalin' }),
  );
}
