import { showSnackbar } from '../../foundation/notices';
import { files } from '../../platform/files/files';
import { showDownload } from './showDownload';

/** Says that a file lies in the download folder, or opens it where there is none. */
export const tellDownloaded = (file: string) =>
  showDownload(file, () =>
    showSnackbar({ text: 'File berhasil disimpan di Folder Download', duration: 'long' }),
  );

/** Draws a page into the download folder. */
export async function savePdf(page: { html: string; name: string }) {
  const file = await files.htmlToPdf(page);
  await tellDownloaded(await files.toDownloads(file, `${page.name}.pdf`));
}
