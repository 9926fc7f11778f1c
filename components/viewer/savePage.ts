import { showSnackbar } from '../../foundation/notices';
import { requestWriteStoragePermission } from '../../foundation/permissions';
import { files, safeFileName } from '../../platform/files';
import { os } from '../../platform/os';

/** Saves a page of the seller's web site as a PDF. A failure says nothing. */
export async function savePage(html: string, title: string) {
  try {
    await requestWriteStoragePermission();
    const name = safeFileName(`Vorna_UMKM_Dokumen_${title}_${Date.now()}`);
    const file = await files.htmlToPdf({ html, name });
    if (os === 'ios') {
      await files.openExternal(file);
      return;
    }
    await files.toDownloads(file, `${name}.pdf`);
    showSnackbar({ text: 'File berhasil disimpan di Folder Download', duration: 'long' });
  } catch {
    // The screen stays as it was, for another try.
  }
}
