/*
 * Sends an answer in Rina's chat, has the market write back as the buyer, and pushes that reply
 * aside until its delete button shows.
 */
import { press, pushAside, see, signIn, type } from '../hands.ts';
import { market } from '../market.ts';

/** Answers a buyer, who replies at once. */
export async function road() {
  await signIn();
  await press(/^Chat/);
  await press(/^Rina/);
  await type('Enter chat..', 'Bisa, siang ini.');
  await press('Kirim');
  await see('Bisa, siang ini.');
  await market.act.buyerWrites('rina', 'Terima kasih!');
  await see('Terima kasih!');
  await pushAside('Terima kasih!');
  await see('Hapus balasan');
}
