import type { UnknownAction } from '@reduxjs/toolkit';
import { onSignOut } from '../../../core/session/onSignOut';
import type { AppState, Thunk } from '../../../core/state/appState';
import { joinRows } from '../../../core/state/joinRows';
import { loadGuard } from '../../../core/state/loadGuard';
import type { SendActions } from '../../../core/state/send';
import { noop } from '../../../foundation/values';
import type { Stop } from '../../../platform/cloud/cloud.types';
import { failureText } from '../cloudApp';
import { firestore } from '../connection';
import type { ChatMessage, RoomConversationRef } from '../types';
import { conversationsOf, messagesIn } from './database';
import { listen } from './listen';

type Lookup = SendActions<RoomConversationRef> & { reset(): UnknownAction };

/** Finds where the messages of one open room are. Only the latest call writes it into the store. */
export function roomLookup(actions: Lookup) {
  const lookups = loadGuard();
  onSignOut(lookups.end);
  return {
    /** Gives nothing when it can't be known. */
    find:
      (roomId: string): Thunk<Promise<RoomConversationRef | undefined>> =>
      async (dispatch) => {
        const isOpen = lookups.begin();
        dispatch(actions.start());
        try {
          const db = await firestore().firestoreConnection();
          const found = await db.get(conversationsOf(roomId));
          const room = { roomId, messageCollectionId: found.at(-1)?.id ?? '' };
          if (isOpen()) dispatch(actions.success(room));
          return room;
        } catch (error) {
          if (isOpen()) dispatch(actions.failure({ message: failureText(error) }));
          return undefined;
        }
      },
    /** Empties the room; what is still being looked up for it no longer counts. */
    leave: (): Thunk => (dispatch) => {
      lookups.end();
      dispatch(actions.reset());
    },
  };
}

type Feed = SendActions<ChatMessage[]> & {
  /** How many of the newest messages it holds. */
  limit: number;
  held: (state: AppState) => ChatMessage[];
};

/** Follows the newest messages of a room; `onEnd` is called when no more will come. */
export const messageFeed =
  ({ limit, held, ...actions }: Feed) =>
  (messageCollectionId: string, onEnd = noop): Thunk<Promise<Stop>> =>
  async (dispatch, getState) => {
    let hasCome = false;
    dispatch(actions.start());
    return listen(
      { path: messagesIn(messageCollectionId), newestBy: 'timestamp', limit },
      (docs) => {
        hasCome = true;
        const messages = docs.map(({ id, data }): ChatMessage => ({ ...data, id }));
        // Those that say the same as before stay the same records, so that no bubble is rendered
        // again.
        dispatch(actions.success([...joinRows(held(getState()), messages, { isMore: false })]));
      },
      (error) => {
        // What has come stays.
        if (!hasCome) dispatch(actions.failure({ message: failureText(error) }));
        onEnd();
      },
    );
  };
