import { loadedOnce } from '../timing/loadedOnce';
import { beforeRetry } from './missingCode';

/** Code that only the seller's own presses ask for: one after a failure is another "Coba Lagi". */
export function pressedCode<Code>(load: () => Promise<Code>) {
  let isRetry = false;
  return loadedOnce(async () => {
    if (isRetry) await beforeRetry();
    isRetry = true;
    return load();
  });
}
