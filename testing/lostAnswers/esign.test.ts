/*
 * Loses the answer when an order's document is sent for signing; the proof is the address that the
 * app opens, not a text on the screen.
 */
import { waitFor } from '@testing-library/react-native';
import { links } from '../../platform/web/links';
import { invoiceOf } from '../invoiceOf';
import { openApp } from '../openApp';
import { loseAnswers } from './lostAnswer';

const invoice_number = invoiceOf('receivedTempo');

loseAnswers([
  {
    name: 'a document goes to the signing provider',
    write: {
      method: 'POST',
      path: `/seller/fulfillment/esign/orders/${invoice_number}/doc-signing`,
    },
    async open() {
      // Keeps the address from really being opened, and records it for `truth`.
      jest.spyOn(links, 'open').mockResolvedValue(true);
      const app = await openApp('esign-detail', { signedIn: true, params: { invoice_number } });
      app.market.account().esign.account = { status: 'registered' };
      await app.press('Aksi');
      return app;
    },
    press: ['Tanda Tangan'],
    again: ['Aksi', 'Tanda Tangan'],
    async truth() {
      const opened = jest.mocked(links.open);
      // Exactly one call with one argument passes, so opening the provider twice fails as well.
      await waitFor(() => expect(opened.mock.calls).toEqual([[expect.stringMatching('signing')]]));
      opened.mockRestore();
    },
  },
]);
