import { showSnackbar } from '../../foundation/notices';
import { requestWriteStoragePermission } from '../../foundation/permissions';
import { files } from '../../platform/files';

/** Saves a file of the server under the name that it has there. */
export async function saveFile(address: string) {
  try {
    await requestWriteStoragePermission();
    const name = address
      .replace(/[?#].*$/, '')
      .split('/')
      .at(-1);
    await files.download({ url: address, name: name || 'Dokumen.pdf' });
    showSnackbar({ text: 'File berhasil disimpan di Folder Download', duration: 'long' });
  } catch {
    showSnackbar({ text: 'File tidak dapat disimpan.', duration: 'long' });
  }
}
