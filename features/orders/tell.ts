import { showSnackbar } from '../../foundation/notices';

/**
 * Says how an order action ended, until the seller has read it. The marketplace's plain "Success"
 * gets the words of the screen.
 */
export function tell(message: string, success = message) {
  const isPlain = message === 'Success' || message === 'success';
  showSnackbar({ text: isPlain ? success : message, duration: 'long', action: { text: 'Tutup' } });
}
