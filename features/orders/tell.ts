import { showSnackbar } from '../../foundation/notices';
import { wait } from '../../foundation/wait';
import type { ScreenOfOrders } from './flows.types';

/**
 * Says how an order action ended, until the seller has read it. The marketplace's plain "Success"
 * gets the words of the screen.
 */
export function tell(message: string, success = message) {
  const isPlain = message === 'Success' || message === 'success';
  showSnackbar({ text: isPlain ? success : message, duration: 'long', action: { text: 'Tutup' } });
}

const AFTER_RELOAD = 100;

/** The same, for a deed after which the screen loads anew. */
export async function reloadAndTell({ reload }: ScreenOfOrders, message: string) {
  reload();
  await wait(AFTER_RELOAD);
  tell(message);
}
