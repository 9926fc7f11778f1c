import { selectSeller } from '../../../core/session/selectors';
import type { Thunk } from '../../../core/state/appState';
import { toDate, type Moment } from '../../../foundation/dates';
import { noop } from '../../../foundation/values';
import type { CloudDb, Doc, Stop } from '../../../platform/cloud/cloud.types';
import { FIRESTORE_ALL_UNREAD_COUNT } from '../actionTypes';
import type { ChatMessage } from '../types';
import { conversationsOf, messagesIn, quietlyIn } from './database';
import { listen } from './listen';

/** A message without the field is unread too, which a query would miss. */
const isUnread = ({ data }: Doc) => data.read !== true;
const isUnreadBy = (userId?: string) => (message: Doc) =>
  isUnread(message) && message.data.userId !== userId;

/** The tabs' badge says only that there is a chat. */
export const firestoreGetAllUnread = () => FIRESTORE_ALL_UNREAD_COUNT.success({ count: 'N' });

type Receiver = (count: number, newest?: ChatMessage) => void;

/**
 * Calls the receiver with how many of the room's messages the user hasn't read and with the newest one,
 * now and later; `onEnd` is called when no more will come.
 */
export const countReadMessage =
  (
    roomId: string,
    userId: string | undefined,
    receiver: Receiver,
    onEnd = noop,
  ): Thunk<Promise<Stop>> =>
  () =>
    countReadMessages(roomId, userId, receiver, onEnd);

export async function countReadMessages(
  roomId: string,
  userId: string | undefined,
  receiver: Receiver,
  onEnd = noop,
): Promise<Stop> {
  const conversations = (await quietlyIn((db) => db.get(conversationsOf(roomId)))) ?? [];
  if (conversations.length === 0) onEnd();
  const stops = await Promise.all(
    conversations.map(({ id }) =>
      listen(
        { path: messagesIn(id) },
        (messages) => receiver(messages.filter(isUnreadBy(userId)).length, newestOf(messages)),
        onEnd,
      ),
    ),
  );
  return () => {
    for (const stop of stops) stop();
  };
}

/** One that has no time yet was written just now. */
const writtenAt = ({ data }: Doc) => toDate(data.timestamp as Moment)?.getTime() ?? Infinity;

function newestOf(messages: Doc[]): ChatMessage | undefined {
  const [first, ...rest] = messages;
  if (!first) return undefined;
  const { id, data } = rest.reduce((a, b) => (writtenAt(b) > writtenAt(a) ? b : a), first);
  return { ...data, id };
}

/** Marks read those of these messages that the buyer has written. */
export const readShownMessages =
  (messageCollectionId: string, messages: readonly ChatMessage[]): Thunk<Promise<void>> =>
  async (_, getState) => {
    const sellerId = selectSeller(getState())?._id;
    const unread = messages.filter(({ read, userId }) => read !== true && userId !== sellerId);
    if (unread.length === 0) return;
    const ids = unread.map(({ id }) => id);
    await quietlyIn((db) => db.updateAll(messagesIn(messageCollectionId), ids, { read: true }));
  };

/** Marks read what the buyer has written in the room. */
export const readUnreadMessage =
  (roomId: string): Thunk<Promise<void>> =>
  async (_, getState) => {
    const isFromBuyer = isUnreadBy(selectSeller(getState())?._id);
    await quietlyIn(async (db) => {
      for (const { id } of await db.get(conversationsOf(roomId))) {
        await markRead(db, id, isFromBuyer);
      }
    });
  };

/** Marks read what anybody has written. */
export const readMessage = (messageCollectionId: string) =>
  quietlyIn((db) => markRead(db, messageCollectionId, isUnread));

export const readAllMessage =
  (messageCollectionId: string): Thunk<Promise<boolean>> =>
  async () => {
    await readMessage(messageCollectionId);
    return true;
  };

/** All at once: there may be a thousand, and the room that opens meanwhile renders each change. */
async function markRead(db: CloudDb, conversation: string, which: (message: Doc) => boolean) {
  const path = messagesIn(conversation);
  const ids = (await db.get({ path })).filter(which).map(({ id }) => id);
  if (ids.length > 0) await db.updateAll(path, ids, { read: true });
}
