import { showSnackbar } from '../../foundation/notices';
import { requestWriteStoragePermission } from '../../foundation/permissions';
import { files } from '../../platform/files/files';
import { tellDownloaded } from './savePdf';

/** Saves a file of the server under the name that it has there. */
export async function saveFile(address: string) {
  try {
    await requestWriteStoragePermission();
    const name = address
      .replace(/[?#].*$/, '')
      .split('/')
      .at(-1);
    await tellDownloaded(await files.download({ url: address, name: name || 'Dokumen.pdf' }));
  } catch {
    showSnackbar({ text: 'File tidak dapat disimpan.', duration: 'long' });
  }
}
