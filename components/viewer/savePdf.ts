import { fileNameIn } from '../../foundation/files';
import { showSnackbar } from '../../foundation/notices';
import { files, safeFileName } from '../../platform/files/files';
import { showDownload } from './showDownload';

/** Says that a file lies in the download folder, or opens it where there is none. */
const tellDownloaded = (file: string) =>
  showDownload(file, () =>
    showSnackbar({ text: 'File berhasil disimpan di Folder Download', duration: 'long' }),
  );

/** Renders a page into the download folder. */
export async function savePdf(page: { html: string; name: string }) {
  const file = await files.htmlToPdf(page);
  await tellDownloaded(await files.toDownloads(file, `${page.name}.pdf`));
}

/** Saves a page of the seller's web site as a PDF, once it has handed over its content. */
export const savePage = (html: string, title: string) =>
  orSayNot(async () => {
    if (!html) throw new Error('The page has no content');
    await savePdf({ html, name: safeFileName(`Vorna_UMKM_Dokumen_${title}_${Date.now()}`) });
  });

/** Saves a file of the server under the name that it has there. */
export const saveFile = (address: string) =>
  orSayNot(async () => {
    const name = fileNameIn(address) || 'Dokumen.pdf';
    await tellDownloaded(await files.download({ url: address, name }));
  });

async function orSayNot(save: () => Promise<void>) {
  try {
    await save();
  } catch {
    showSnackbar({ text: 'File tidak dapat disimpan.', duration: 'long' });
  }
}
