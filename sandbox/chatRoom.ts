/*
 * Keeps the chat's rooms in the cloud's records: `room-users` holds the members and a preview of
 * the newest message, `room-conversation` ties a conversation to a room, and the messages lie
 * beneath the conversation. `roomOf` finds or opens both records, and its conversation id is what
 * `writeMessage` needs. Each written message is encrypted, stored, and then copied into the room's
 * preview by `renewRoom`. No state is held here; it all lies in the `Cloud` that is passed in.
 */
import { createCipheriv, randomBytes } from 'node:crypto';
import type { Doc } from '../platform/cloud/cloud.types.ts';
import { type Cloud, STORED_AT, type time } from './cloud.ts';
import type { Account } from './seed/account.types.ts';
import { BUYERS, type BuyerKey } from './seed/buyers.ts';
import type { SendMessageBody } from './seed/types.ts';

type Person = { id: string; name?: string };

export type Message = Partial<
  Pick<SendMessageBody, 'message' | 'products' | 'image' | 'document' | 'location' | 'replyQuote'>
> & { type?: string; read?: boolean; timestamp?: unknown };

/** A seller takes part in the chat as the company. */
export const chatUser = ({ user }: Account): Person => ({
  id: user.seller?._id ?? user._id,
  name: user.seller?.name ?? user.profile.name,
});

/** A buyer, by the name in `seed/buyers.ts` or by id; the ids beyond those are made up for measuring. */
export function chatBuyer(key: BuyerKey | (string & {})): Required<Person> & { avatar?: string } {
  // The key may be either the name in `BUYERS` or the `_id`, so both are compared.
  const found = Object.entries(BUYERS).find(([name, { _id }]) => [name, _id].includes(key));
  if (found) return { id: found[1]._id, name: found[1].profile.name };
  // The pattern is greedy and cuts up to the last hyphen: `load-buyer-12` becomes "Pembeli 12".
  return { id: key, name: `Pembeli ${key.replace(/^.*-/, '')}` };
}

/** The room of these two, with the place of its messages; opened if there is none. */
export function roomOf(cloud: Cloud, seller: string, buyer: string) {
  const rooms = cloud.all('room-users').map(({ data }) => data);
  // The members match in either order. `cloud.all` sorts by record id, so of several shared rooms
  // the one with the highest id is taken, not the newest.
  const shared = rooms.findLast(
    ({ userId }) => Array.isArray(userId) && userId.includes(seller) && userId.includes(buyer),
  );
  const roomId = String(shared?.roomId ?? `private:room-${seller}-${buyer}`);
  if (!shared) {
    const times = { createdAt: STORED_AT, updatedAt: STORED_AT };
    cloud.add(['room-users'], { roomId, userId: [seller, buyer], lastMessage: '', ...times });
  }
  const [first] = conversationsOf(cloud, roomId);
  // A room can exist without a conversation, so this is checked apart from the room; `add` runs
  // only when none was found.
  return { roomId, conversation: first ?? cloud.add(['room-conversation'], { roomId }) };
}

export const conversationsOf = (cloud: Cloud, roomId: string) =>
  cloud
    .all('room-conversation')
    .filter(({ data }) => data.roomId === roomId)
    .map(({ id }) => id);

export const messagesOf = (cloud: Cloud, conversation: string) =>
  cloud.all('room-conversation', conversation, 'messages');

/**
 * Works on stored records only: by then `cloud.set` has replaced `STORED_AT` with an ISO time,
 * which parses to milliseconds.
 */
export const writtenAt = ({ data }: Doc) =>
  Date.parse((data.timestamp as ReturnType<typeof time>).$time);

/** The database has the texts encrypted with the key that the seller's custom token carries. */
export function writeMessage(
  cloud: Cloud,
  conversation: string,
  from: Person,
  { key, message = '', ...rest }: Message & { key: string },
) {
  const { products, image, document, location } = rest;
  const kinds = { image, document, location, product: products };
  // The first filled field in this order names the type, so an image sent with products counts as
  // `image`. A `type` given by the caller still wins, because `rest` is spread last below.
  const type = Object.entries(kinds).find(([, field]) => field)?.[0] ?? 'text';
  const id = cloud.add(['room-conversation', conversation, 'messages'], {
    ...encipher(key, message),
    userId: from.id,
    user: from,
    timestamp: STORED_AT,
    read: false,
    type,
    ...rest,
  });
  // Has to follow the `add`, as the preview is read back from the stored messages.
  renewRoom(cloud, String(cloud.one('room-conversation', conversation)?.roomId));
  return id;
}

export const newestIn = (cloud: Cloud, roomId: string) =>
  conversationsOf(cloud, roomId)
    .flatMap((conversation) => messagesOf(cloud, conversation))
    .toSorted((a, b) => writtenAt(a) - writtenAt(b))
    .at(-1);

/** The room's record shows its newest message, also when the record came after the message. */
export function renewRoom(cloud: Cloud, roomId: string) {
  const newest = newestIn(cloud, roomId);
  if (!newest) return;
  // The text is copied as encrypted, so its `decipher` must go along or the preview could not be
  // read.
  const { message, decipher, timestamp } = newest.data;
  for (const { id, data } of cloud.all('room-users')) {
    if (data.roomId !== roomId) continue;
    cloud.set(['room-users', id], { lastMessage: message, decipher, updatedAt: timestamp });
  }
}

function encipher(key: string, text: string) {
  // GCM must not use an iv twice with one key, hence a fresh one for each text. The key has to be
  // 64 hex digits, or `createCipheriv` throws.
  const iv = randomBytes(12);
  const cipher = createCipheriv('aes-256-gcm', Buffer.from(key, 'hex'), iv);
  const message = cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
  // The tag exists only once `final` has run, so this cannot move up.
  const decipher = { iv: iv.toString('base64'), tag: cipher.getAuthTag().toString('base64') };
  return { message, decipher };
}
