/*
 * Writes the opening chats of the sandbox and makes the keys that go with their texts. For each
 * account with products it opens a room with two buyers and sends the messages through the same
 * room functions that are imported from the chat code. One buyer's talk shows the different kinds
 * of message, the other's is a single unread question.
 */
import { randomBytes } from 'node:crypto';
import { chatBuyer, chatUser, type Message, roomOf, writeMessage } from '../chatRoom.ts';
import { daysAgo } from '../clock.ts';
import { type CloudState, createCloud, emptyCloud, time } from '../cloud.ts';
import { drawn } from '../files.ts';
import type { Account } from './account.types.ts';
import { PLACES } from './places.ts';

/** The key of the seller's chat texts, in hex. */
export const chatKey = () => randomBytes(32).toString('hex');

/** What the sellers and their buyers have written to each other so far. */
export function chatSeed(accounts: readonly Account[]): CloudState {
  // The cloud works on this object through the callback, and the same object is returned at the
  // end, so it must not be replaced in between.
  const state = emptyCloud();
  const cloud = createCloud(() => state);
  for (const account of accounts.filter(({ products }) => products.length > 0)) {
    const seller = chatUser(account);
    const talk = (key: string, messages: (Message & { own?: boolean })[]) => {
      const buyer = chatBuyer(key);
      const { conversation } = roomOf(cloud, seller.id, buyer.id);
      // With seven messages the argument of daysAgo falls from 1.014 to 1.002, which puts them
      // about three minutes apart and in the order of the list.
      messages.forEach(({ own, ...message }, index) => {
        // What is unread has come just now.
        const timestamp = time(daysAgo(1 + (messages.length - index) / 500));
        // Only an explicit `false` counts as unread; a message that leaves `read` out is marked as
        // read.
        const past = message.read === false ? {} : { timestamp, read: true };
        const from = own ? seller : { id: buyer.id, name: buyer.name };
        // The message's own fields override `past`, and the account's key comes last so that it
        // holds for every message.
        writeMessage(cloud, conversation, from, { ...past, ...message, key: account.chatKey });
      });
    };
    talk('cahaya', everyKind(account));
    talk('rina', [{ message: 'Selamat pagi, apakah bisa dikirim hari ini?', read: false }]);
  }
  return state;
}

function everyKind({ products }: Account): (Message & { own?: boolean })[] {
  const [first, second] = products;
  const [place] = PLACES;
  // An account may have just one product. The picture is then an empty string, and the undefined
  // fields of the offer drop out when it is turned into JSON.
  const picture = second?.assets?.[0]?.asset_ref ?? '';
  const offer = {
    product: {
      id: second?._id,
      name: second?.name,
      price: second?.price_before_ppn,
      image: picture,
    },
    message: 'Kalau yang ini, ada diskon untuk 100 buah?',
  };
  const question = 'Halo, apakah barang ini masih ada?';
  return [
    { message: question, products: [first?._id ?? ''] },
    {
      own: true,
      message: 'Masih ada, silakan dipesan.',
      replyQuote: { author: chatBuyer('cahaya'), message: question, type: 'text' },
    },
    { own: true, message: 'Ini fotonya.', image: `https://${picture}` },
    { message: 'Berikut surat pesanannya.', document: `https://${drawn('surat-pesanan.pdf')}` },
    {
      message: 'Kirim ke sini, ya.',
      location: {
        latitude: place?.location.lat ?? 0,
        longitude: place?.location.lng ?? 0,
        address: place?.formatted_address,
      },
    },
    { own: true, message: 'Baik, kami siapkan. Terima kasih!' },
    { message: JSON.stringify([offer]), type: 'detail_product' },
  ];
}
