/*
 * Downloads a report to the device, tracks whether that is under way, and tells the seller how it
 * ended.
 */
import { useState } from 'react';
import { showDownload } from '../../../components/viewer/showDownload';
import { setErrorMessage } from '../../../foundation/errors';
import { setImageUrl } from '../../../foundation/files';
import { showSnackbar } from '../../../foundation/notices';
import { requestWriteStoragePermission } from '../../../foundation/permissions';
import { files } from '../../../platform/files/files';

const SAVED = 'Download Berhasil. Silakan cek file yang telah diunduh di perangkat Anda.';

/** As the last part of the address ends; only letters and figures make it into the name. */
function endingOf(address: string) {
  // The query and the fragment go first, as they may hold dots and slashes too:
  // "files/x.csv?v=a/b.c" becomes "files/x.csv", then "x.csv", and ends in ".csv".
  const file =
    address
      .replace(/[?#].*$/s, '')
      .split('/')
      .at(-1) ?? '';
  return /\.[a-z\d]+$/i.exec(file)?.[0] ?? '';
}

/** Saves a report on the device. */
export function useReportFile(name: string, address = '') {
  const [isSaving, setSaving] = useState(false);
  return {
    isSaving,
    async save() {
      setSaving(true);
      try {
        // Awaited before the download starts; if the request throws, the seller gets the message
        // below and nothing is fetched.
        await requestWriteStoragePermission();
        const file = `${name}_${Date.now()}${endingOf(address)}`;
        const saved = await files.download({ url: setImageUrl(address), name: file });
        await showDownload(saved, () => showSnackbar({ text: SAVED, duration: 'long' }));
      } catch (error) {
        showSnackbar({ text: setErrorMessage(error), duration: 'long' });
      }
      // Runs after the catch as well, so an error doesn't leave isSaving on.
      setSaving(false);
    },
  };
}
