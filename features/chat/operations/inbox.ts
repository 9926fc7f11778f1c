import { onSignOut } from '../../../core/session/onSignOut';
import { getProfile } from '../../../core/session/profile';
import { selectSeller } from '../../../core/session/selectors';
import type { Thunk } from '../../../core/state/appState';
import { joinRows } from '../../../core/state/joinRows';
import { toDate } from '../../../foundation/dates';
import { noop } from '../../../foundation/values';
import type { Doc, Query, Stop } from '../../../platform/cloud/cloud.types';
import {
  FIREBASE_GET_INBOX_STATUS as INBOX,
  FIRESTORE_INIT_STATUS as PARTNER,
} from '../actionTypes';
import { failureText } from '../cloudApp';
import type { ChatRoom } from '../types';
import { quietlyIn } from './database';
import { listen, stopOf, type OnDocs } from './listen';
import { profileBook } from './partners';
import { inTime } from './patience';

const ROOMS_SHOWN = 200;

/** Hundreds of profiles may come one by one, and a slow phone takes long to draw the list. */
const DRAW_EVERY_MS = 50;

/** A screenful: hundreds of requests at once would keep a slow phone from showing any. */
const PROFILES_AT_ONCE = 10;

/** Kept from one visit to the next. */
const profiles = profileBook();
onSignOut(profiles.clear);

let stopFormer: Stop = noop;

/** Stands for the name of a buyer whose profile couldn't be had. */
export const UNNAMED = 'Pembeli';

/**
 * Follows the seller's rooms, in place of an earlier call. A room shows as soon as its buyer's
 * profile has been asked for.
 */
export const firestoreGetInbox = (): Thunk<Promise<Stop>> => async (dispatch, getState) => {
  stopFormer();
  dispatch(INBOX.start());
  const sellerId = selectSeller(getState())?._id;
  // `useInbox` starts it again when the seller's profile has loaded.
  if (!sellerId) return noop;
  const buyerOf = (room: ChatRoom) => buyerIn(room, sellerId);

  const onDocs: OnDocs = (docs, isLatest) => {
    const held = getState().inbox.data;
    if (docs.length === 0 && held.length > 0) {
      // Rooms never go. The client knows of none when it begins without a connection.
      dispatch(INBOX.success({ data: held }));
      return;
    }
    const rooms = docs.map(roomOf).filter((room) => room !== undefined);
    const known = new Set(held.map(({ roomId }) => roomId));
    const shown = rooms.map((room) =>
      known.has(room.roomId) || profiles.find(buyerOf(room))
        ? withBuyer(room, sellerId)
        : undefined,
    );
    let isPlanned = false;
    const draw = () => {
      isPlanned = false;
      if (!isLatest()) return;
      const data = shown.filter((room) => room !== undefined);
      dispatch(INBOX.success({ data: keepUnchanged(getState().inbox.data, data) }));
    };
    const buyers = new Set(rooms.map(buyerOf));
    const unknown = [...buyers].filter((id) => !profiles.find(id));
    if (shown.some(Boolean) || rooms.length === 0) draw();
    const complete = async (id: string) => {
      const profile = await profiles.load(id);
      if (!isLatest()) return;
      dispatch(PARTNER.success(profile));
      for (const [at, room] of rooms.entries())
        if (buyerOf(room) === id) shown[at] = withBuyer(room, sellerId);
      if (!isPlanned) setTimeout(draw, DRAW_EVERY_MS);
      isPlanned = true;
    };
    // They share one iterator, which begins with the newest room.
    const left = unknown.values();
    const work = async () => {
      // eslint-disable-next-line no-await-in-loop -- one after the other
      for (const id of left) if (isLatest()) await complete(id);
    };
    for (let count = 0; count < PROFILES_AT_ONCE; count += 1) void work();
  };

  const started = listen(
    {
      path: ['room-users'],
      where: [['userId', 'array-contains', sellerId]],
      newestBy: 'updatedAt',
      limit: ROOMS_SHOWN,
    },
    onDocs,
    (error) => dispatch(INBOX.failure({ message: failureText(error) })),
  );
  stopFormer = stopOf(started);
  return started;
};

/** So that a change in one room renders no other row again. */
const keepUnchanged = (held: ChatRoom[], rooms: ChatRoom[]) => [
  ...joinRows(held, rooms, { isMore: false, idOf: ({ roomId }) => roomId }),
];

const buyerIn = ({ userId }: ChatRoom, sellerId: string) =>
  userId.find((id) => id !== sellerId) ?? '';

function withBuyer(room: ChatRoom, sellerId: string): ChatRoom {
  const { name, avatar } = profiles.find(buyerIn(room, sellerId)) ?? {};
  return { ...room, title: name || UNNAMED, avatar };
}

/** Nothing until the database has set the room's time. */
function roomOf({ data }: Doc): ChatRoom | undefined {
  const { roomId, userId, updatedAt } = data as Partial<ChatRoom>;
  if (!roomId || !Array.isArray(userId) || userId.length < 2 || !updatedAt) return undefined;
  // One that somebody else has written may be no date.
  return { ...(data as ChatRoom), updatedAt: toDate(updatedAt) ?? undefined };
}

/** One room as the inbox has it; nothing when the seller has none with this id, or no connection. */
export const findInboxRoom =
  (roomId: string): Thunk<Promise<ChatRoom | undefined>> =>
  async (dispatch, getState) => {
    const held = getState().inbox.data.find((room) => room.roomId === roomId);
    if (held) return held;
    if (!selectSeller(getState())) await dispatch(getProfile());
    const sellerId = selectSeller(getState())?._id;
    const query: Query = { path: ['room-users'], where: [['roomId', '==', roomId]] };
    const docs =
      (await inTime(
        quietlyIn((db) => db.get(query)),
        undefined,
      )) ?? [];
    const room = docs.map(roomOf).findLast((one) => sellerId && one?.userId.includes(sellerId));
    if (!sellerId || !room) return undefined;
    await profiles.load(buyerIn(room, sellerId));
    return withBuyer(room, sellerId);
  };

export const firestoreGetInboxReset = INBOX.reset;

export const updateCountToRoomUser =
  (roomId: string, count: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const data = getState().inbox.data.map((room) =>
      room.roomId === roomId ? { ...room, count } : room,
    );
    dispatch(INBOX.success({ data }));
  };
