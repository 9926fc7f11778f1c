import { useEffect } from 'react';
import { showSnackbar } from '../../foundation/notices';
import { refusedPictures } from '../../platform/files/readablePictures';

/** Says why a picked picture doesn't come. */
export function useRefusedPictures() {
  useEffect(() => refusedPictures.add((text) => showSnackbar({ text, duration: 'long' })), []);
}
