import { clipboard } from '../platform/clipboard';
import { showSnackbar } from './notices';

/** Copies the text and says so. */
export function onCopyText(text: string) {
  clipboard.copy(text).then(
    () => showSnackbar({ text: 'Copied!' }),
    () => showSnackbar({ text: 'Gagal menyalin' }),
  );
}
