import { wait } from '../../foundation/wait';
import { os } from '../../platform/app/os';
import { files } from '../../platform/files/files';

/** A sheet that leaves takes along what an iPhone has opened over it. */
const AFTER_SHEET = 500;

/**
 * Shows the seller where a downloaded file is. An iPhone has no folder for it that others see: there
 * it opens, and is kept or passed on from there.
 */
export async function showDownload(file: string, showMessage: () => void) {
  if (os !== 'ios') return showMessage();
  await wait(AFTER_SHEET);
  await files.openExternal(file);
}
