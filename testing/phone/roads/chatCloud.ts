/*
 * Sends a text with a photo, then follows the image's address in the request that the market got
 * and fetches the file itself.
 */
import { equal, ok } from 'node:assert/strict';
import { BUCKET } from '../cloud/servers.ts';
import { later, press, see, signIn, type } from '../hands.ts';
import { market } from '../market.ts';

/**
 * Written into the bundle before it runs; a name that the bundle lacks stops the road.
 */
export const settings = {
  FIREBASE_CORE_PROJECT_ID: 'made-up',
  FIREBASE_CORE_API_KEY: 'key',
  FIREBASE_CORE_API_KEY_IOS: 'key',
  FIREBASE_CORE_STORAGE_BUCKET: BUCKET,
};

/** A text and a photo by the client that a release has, and the buyer's answer. */
export async function road() {
  await signIn();
  await press(/^Chat/);
  await press(/^Rina/);
  await type('Enter chat..', 'Ini fotonya.');
  await press('Lampirkan file');
  await press('Galeri');
  await press('Kirim');
  await see('Lihat gambar');
  await later(1000);
  const [message] = await market.control.requests('/chat-core/send-message');
  const url = String(message?.body.image);
  const photo = await market.receive({ method: 'GET', url, headers: [] });
  // JPEG on an iPhone too, whose gallery gives HEIC.
  equal(new Map(photo.headers).get('content-type'), 'image/jpeg');
  // The picked file has 4,000,000 bytes.
  ok(photo.bytes.length > 1_000_000, `${photo.bytes.length} bytes arrived`);
  await market.act.buyerWrites('rina', 'Terima kasih!');
  await see('Terima kasih!');
}
