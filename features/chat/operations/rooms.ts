import { onSignOut } from '../../../core/session/onSignOut';
import type { Thunk } from '../../../core/state/appState';
import { SERVER_TIME, type Doc, type Query } from '../../../platform/cloud/cloud.types';
import { CLOSE_CARD_STATUS } from '../actionTypes';
import { firestore } from '../connection';
import { quietlyIn } from './database';
import { inTime } from './patience';

/** An id that no other call of this run gives, but one in the same millisecond. */
export const uid = (prefix = '') => prefix + Date.now().toString(36);

const newRooms = new Map<string, string>();
onSignOut(() => newRooms.clear());

/**
 * The id of a new room for this buyer, the same each time: the seller may have written there already,
 * though no inbox has the room yet.
 */
export function newRoomId(partnerId: string): string {
  const roomId = newRooms.get(partnerId) ?? uid('private:room');
  newRooms.set(partnerId, roomId);
  return roomId;
}

/** Whether the composer shows the product of the order that the chat is opened from. */
export const isShowAttachProduct = (isShowCard: boolean) =>
  CLOSE_CARD_STATUS.success({ isShowCard });

const roomsOf = (userId: string): Query => ({
  path: ['room-users'],
  where: [['userId', 'array-contains', userId]],
});

const roomIds = (docs: Doc[] = []) => docs.map(({ data }) => String(data.roomId ?? ''));

/** The id of the room that both share, "" when they have none. Rejects when it can't be known. */
export async function findRoom(sellerId: string, partnerId: string): Promise<string> {
  const db = await firestore().firestoreConnection();
  const rooms = await db.get(roomsOf(sellerId));
  const shared = rooms.filter(({ data: { userId } }) => [userId].flat().includes(partnerId));
  return roomIds(shared).at(-1) ?? '';
}

/**
 * The same for those who then open a new room: "" also when it can't be known. That one looks again
 * before it writes anything.
 */
export const firestoreGetList =
  (sellerId: string, partnerId: string): Thunk<Promise<string>> =>
  () =>
    inTime(findRoom(sellerId, partnerId), '').catch(() => '');

export const getRoomsByUserId = async (userId: string) =>
  roomIds(await quietlyIn((db) => db.get(roomsOf(userId))));

/** Those of the given rooms that the user is in. */
export const getSenderRoomWithPartner = async (userId: string, ids: string[]) =>
  (await getRoomsByUserId(userId)).filter((id) => ids.includes(id));

export async function updateLastMessage(roomId: string, lastMessage: string): Promise<boolean> {
  await quietlyIn(async (db) => {
    const rooms = await db.get({ path: ['room-users'], where: [['roomId', '==', roomId]] });
    const change = { lastMessage, updatedAt: SERVER_TIME };
    await Promise.all(rooms.map(({ id }) => db.update(['room-users', id], change)));
  });
  return true;
}
