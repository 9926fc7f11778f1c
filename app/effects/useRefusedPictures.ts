import { useEffect } from 'react';
import { showSnackbar } from '../../foundation/notices';
import { refusedPictures } from '../../platform/files/readablePictures';

const TEXT = 'Gambar tidak dapat dibaca. Pilih gambar JPG atau PNG.';

/** Says why a picked picture doesn't come. */
export function useRefusedPictures() {
  useEffect(() => refusedPictures.add(() => showSnackbar({ text: TEXT, duration: 'long' })), []);
}
