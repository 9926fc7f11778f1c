import type { Thunk } from '../../../core/state/appState';
import { SERVER_TIME, type Stop } from '../../../platform/cloud/cloud.types';
import {
  FIRESTORE_PRESENCE_STATUS as PRESENCE,
  FIRESTORE_ROOM_ID_STATUS as ROOM,
  FIRESTORE_ROOM_MESSAGE_STATUS as MESSAGES,
} from '../actionTypes';
import { failureText } from '../cloudApp';
import { quietlyIn } from './database';
import { listen, stopOf } from './listen';
import { messageFeed, roomLookup } from './roomReader';

const opened = roomLookup({ ...ROOM, reset: MESSAGES.reset });
export const getMessageRoomByRoomId = opened.find;

/** What follows the open room: the one that it was opened over must bring nothing more. */
const followers: Stop[] = [];
const follower = (started: Promise<Stop>) => {
  followers.push(stopOf(started));
  return started;
};

/** Empties the room, and follows it no more. */
export const resetRoomConversation = (): Thunk => (dispatch) => {
  for (const stop of followers.splice(0)) stop();
  dispatch(opened.leave());
};

const followMessages = messageFeed({
  ...MESSAGES,
  success: (data) => MESSAGES.success({ data }),
  limit: 100,
  held: ({ inboxChat }) => inboxChat.data,
});

/** Follows the newest messages of the open room. */
export const getLatestMessages =
  (...given: Parameters<typeof followMessages>): Thunk<Promise<Stop>> =>
  (dispatch) =>
    follower(dispatch(followMessages(...given)));

/** Gives the room's messages a place; nothing when it couldn't be written. */
export const createRoomMessageByRoomId =
  (roomId: string): Thunk<Promise<{ id: string } | undefined>> =>
  () =>
    quietlyIn((db) => db.add(['room-conversation'], { roomId }));

/** Enters a new room into both members' inboxes. Says whether that is done. */
export const createRoomUser =
  (roomId: string, userId: string[], lastMessage: string): Thunk<Promise<boolean>> =>
  async () => {
    const times = { createdAt: SERVER_TIME, updatedAt: SERVER_TIME };
    const room = { roomId, userId, lastMessage, ...times };
    return Boolean(await quietlyIn((db) => db.add(['room-users'], room)));
  };

/** Follows whether the buyer is online. */
export const getPresenceStatusPartner =
  (partnerId: string): Thunk<Promise<Stop>> =>
  async (dispatch) => {
    dispatch(PRESENCE.start());
    return follower(
      listen(
        { path: ['user-presence'], where: [['userId', '==', partnerId]], limit: 1 },
        (docs) => dispatch(PRESENCE.success(docs.some(({ data }) => data.isOnline === true))),
        (error) => dispatch(PRESENCE.failure({ message: failureText(error) })),
      ),
    );
  };
