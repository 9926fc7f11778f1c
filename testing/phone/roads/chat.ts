import { press, see, signIn, type } from '../hands.ts';
import { market } from '../market.ts';
import { PDF } from '../native/pickers.ts';

/** Answers a buyer with a text, hears back, and sends a document that arrives whole. */
export async function road() {
  await signIn();
  await press(/^Chat/);
  await press(/^Rina/);
  await type('Enter chat..', 'Bisa, siang ini.');
  await press('Kirim');
  await see('Bisa, siang ini.');
  await market.act.buyerWrites('rina', 'Terima kasih!');
  await see('Terima kasih!');

  await press('Lampirkan file');
  await press('Dokumen');
  await press('Kirim');
  await see('Buka dokumen');
  const sent = (await market.control.requests('/chat-core/send-message')).at(-1);
  const url = String(sent?.body.document).replace(/^https:..[^/]*/, 'http://127.0.0.1/files');
  const { bytes } = await market.receive({ method: 'GET', url, headers: [] });
  if (bytes.length !== PDF.length) throw new Error(`${bytes.length} bytes came of ${PDF.length}`);
}
