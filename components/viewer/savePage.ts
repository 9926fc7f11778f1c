import { requestWriteStoragePermission } from '../../foundation/permissions';
import { safeFileName } from '../../platform/files/files';
import { savePdf } from './savePdf';

/** Saves a page of the seller's web site as a PDF. A failure says nothing. */
export async function savePage(html: string, title: string) {
  try {
    await requestWriteStoragePermission();
    await savePdf({ html, name: safeFileName(`Vorna_UMKM_Dokumen_${title}_${Date.now()}`) });
  } catch {
    // The screen stays as it was, for another try.
  }
}
