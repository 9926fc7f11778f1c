import { showSnackbar } from '../../foundation/notices';
import { files } from '../../platform/files';
import { os } from '../../platform/os';

/** Draws a page into the download folder. An iPhone has none that others see: there it shows. */
export async function savePdf(page: { html: string; name: string }) {
  const file = await files.htmlToPdf(page);
  if (os === 'ios') return files.openExternal(file);
  await files.toDownloads(file, `${page.name}.pdf`);
  showSnackbar({ text: 'File berhasil disimpan di Folder Download', duration: 'long' });
}
