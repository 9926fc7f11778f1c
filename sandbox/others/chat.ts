import {
  chatBuyer,
  chatUser,
  type Message,
  messagesOf,
  roomOf,
  writeMessage,
} from '../chatRoom.ts';
import type { Marketplace } from '../marketplace.ts';
import { push } from '../notify.ts';
import type { BuyerKey } from '../seed/buyers.ts';

type Buyer = BuyerKey | (string & {});

/** In an open room a message is read by then. */
const READ_MS = 3000;

/**
 * In the room of the two: a plain text, or a message with its file or place. Without an e-mail to the
 * first seller, whose phone hears of it unless the room is open.
 */
export function buyerWrites(
  market: Marketplace,
  buyer: Buyer,
  written: string | Message,
  seller?: string,
) {
  const { cloud } = market;
  const account = market.account(seller);
  const { id, name } = chatBuyer(buyer);
  const { roomId, conversation } = roomOf(cloud, chatUser(account).id, id);
  const message = typeof written === 'string' ? { message: written } : written;
  const key = account.chatKey;
  const messageId = writeMessage(cloud, conversation, { id, name }, { ...message, key });
  const tell = () => {
    const stored = cloud.one('room-conversation', conversation, 'messages', messageId);
    if (stored?.read !== false) return;
    const notification = { title: name, body: 'Anda mendapat pesan baru.' };
    push(market, account, {
      notification,
      data: { channel: JSON.stringify({ channel_url: roomId }) },
    });
  };
  setTimeout(tell, READ_MS).unref();
  return messageId;
}

/** All that the seller has written so far. */
export function buyerReads({ cloud, account }: Marketplace, buyer: Buyer, seller?: string) {
  const user = chatUser(account(seller)).id;
  const { conversation } = roomOf(cloud, user, chatBuyer(buyer).id);
  for (const { id, data } of messagesOf(cloud, conversation)) {
    const path = ['room-conversation', conversation, 'messages', id];
    if (data.userId === user) cloud.set(path, { read: true });
  }
}

const setPresence = ({ cloud }: Marketplace, buyer: Buyer, isOnline: boolean) => {
  const userId = chatBuyer(buyer).id;
  cloud.set(['user-presence', userId], { userId, isOnline });
};
export const buyerComes = (market: Marketplace, buyer: Buyer) => setPresence(market, buyer, true);
export const buyerGoes = (market: Marketplace, buyer: Buyer) => setPresence(market, buyer, false);

/** Nothing reaches the chat's database, until it is back. */
export const cloudBreaks = ({ cloud }: Marketplace) => cloud.breakOff(true);
export const cloudReturns = ({ cloud }: Marketplace) => cloud.breakOff(false);
