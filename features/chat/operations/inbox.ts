import { onSignOut } from '../../../core/session/onSignOut';
import { selectSeller } from '../../../core/session/selectors';
import type { Thunk } from '../../../core/state/appState';
import { joinRows } from '../../../core/state/joinRows';
import { toDate } from '../../../foundation/dates';
import { noop } from '../../../foundation/values';
import type { Doc, Stop } from '../../../platform/cloud/cloud.types';
import {
  FIREBASE_GET_INBOX_STATUS as INBOX,
  FIRESTORE_INIT_STATUS as PARTNER,
} from '../actionTypes';
import { failureText } from '../cloudApp';
import type { ChatRoom } from '../types';
import { listen, stopOf, type OnDocs } from './listen';
import { profileBook } from './partners';

const ROOMS_SHOWN = 200;

/** Hundreds of profiles may come one by one, and a slow phone takes long to draw the list. */
const DRAW_EVERY_MS = 50;

/** A screenful: hundreds of requests at once would keep a slow phone from showing any. */
const PROFILES_AT_ONCE = 10;

/** Kept from one visit to the next. */
const profiles = profileBook();
onSignOut(profiles.clear);

let stopFormer: Stop = noop;

/**
 * Follows the seller's rooms, in place of an earlier call. A room shows as soon as its buyer's
 * profile is known.
 */
export const firestoreGetInbox = (): Thunk<Promise<Stop>> => async (dispatch, getState) => {
  stopFormer();
  dispatch(INBOX.start());
  const sellerId = selectSeller(getState())?._id;
  // `useInbox` starts it again when the seller's profile has loaded.
  if (!sellerId) return noop;
  const buyerOf = ({ userId }: ChatRoom) => userId.find((id) => id !== sellerId) ?? '';
  const withBuyer = (room: ChatRoom): ChatRoom | undefined => {
    const buyer = profiles.find(buyerOf(room));
    if (!buyer?.id || !room.userId.includes(buyer.id)) return undefined;
    return { ...room, title: buyer.name, avatar: buyer.avatar };
  };

  const onDocs: OnDocs = (docs, isLatest) => {
    const held = getState().inbox.data;
    if (docs.length === 0 && held.length > 0) {
      // Rooms never go. The client knows of none when it begins without a connection.
      dispatch(INBOX.success({ data: held }));
      return;
    }
    const rooms = docs.map(roomOf).filter((room) => room !== undefined);
    const shown = rooms.map(withBuyer);
    let isPlanned = false;
    const draw = () => {
      isPlanned = false;
      if (!isLatest()) return;
      const data = shown.filter((room) => room !== undefined);
      dispatch(INBOX.success({ data: keepUnchanged(getState().inbox.data, data) }));
    };
    const buyers = new Set(rooms.map(buyerOf));
    const unknown = [...buyers].filter((id) => !profiles.find(id));
    if (unknown.length < buyers.size || buyers.size === 0) draw();
    const complete = async (id: string) => {
      const profile = await profiles.load(id);
      if (!isLatest()) return;
      dispatch(PARTNER.success(profile));
      for (const [at, room] of rooms.entries())
        if (buyerOf(room) === id) shown[at] = withBuyer(room);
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

/** Nothing until the database has set the room's time. */
function roomOf({ data }: Doc): ChatRoom | undefined {
  const { roomId, userId, updatedAt } = data as Partial<ChatRoom>;
  if (!roomId || !Array.isArray(userId) || !updatedAt) return undefined;
  // One that somebody else has written may be no date.
  return { ...(data as ChatRoom), updatedAt: toDate(updatedAt) ?? undefined };
}

/** Narrows the list to the buyers with this text in their names, until the rooms change. */
export const filterInbox =
  (keyword: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!keyword) return;
    const wanted = keyword.toLowerCase();
    const data = getState().inbox.data.filter(({ title }) => title?.toLowerCase().includes(wanted));
    dispatch(INBOX.success({ data }));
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
