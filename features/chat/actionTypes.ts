/*
 * Defines the Redux actions through which the chat's operations report their progress and results.
 * Reducers recognise them by the type strings, so each string has to stay unique in the store.
 */
import { createAction } from '@reduxjs/toolkit';
import { recordActions, requestActions } from '../../core/state/requestActions';
import type { PartnerProfile } from '../../services/types/user';
import type { ChatMessage, ChatRoom, RoomConversationRef, ShortcutMessage } from './types';

/**
 * `user` is unknown on purpose of the type: readers have to narrow it before use.
 */
type SignedIn = { user?: unknown };
/**
 * Both levels are optional, so a reader has to cope with a token that has no claims or no key
 * among them.
 */
export type TokenClaims = { claims?: { privateKey?: string } };

/** The sign-in to the chat's database; its start carries what the token says. */
export const FIREBASE_AUTH_CUSTOM_TOKEN = recordActions<
  SignedIn,
  { message?: string },
  TokenClaims
>()('FIREBASE_AUTH_CUSTOM_TOKEN');
/** A partner's profile has come, or its request has failed: then there is no payload. */
export const FIRESTORE_INIT_STATUS = recordActions<(PartnerProfile & SignedIn) | undefined>()(
  'FIRESTORE_INIT',
);
export const FIREBASE_GET_INBOX_STATUS = recordActions<{ data: ChatRoom[] }>()(
  'FIREBASE_GET_INBOX',
);
/**
 * There is just a success to dispatch. The count may be text, so convert it before adding or
 * comparing.
 */
export const FIRESTORE_ALL_UNREAD_COUNT = {
  success: createAction<{ count: number | string }>('FIRESTORE_ALL_UNREAD_COUNT_SUCCESS'),
};

export const FIRESTORE_ROOM_ID_STATUS = requestActions<RoomConversationRef>()('FIRESTORE_ROOM_ID');
export const FIRESTORE_ROOM_MESSAGE_STATUS = recordActions<{ data: ChatMessage[] }>()(
  'FIRESTORE_ROOM_MESSAGE',
);
export const FIRESTORE_SEND_MESSAGE_STATUS = requestActions<{ data: unknown }>()(
  'FIRESTORE_SEND_MESSAGE',
);
export const FIRESTORE_SHORTCUT_MESSAGE = requestActions<{ data: ShortcutMessage[] }>()(
  'FIRESTORE_SHORTCUT_MESSAGE',
);
/**
 * The start carries nothing; whether the card shows comes with the success.
 */
export const CLOSE_CARD_STATUS = {
  start: createAction('CLOSE_CARD'),
  success: createAction<{ isShowCard: boolean }>('CLOSE_CARD_SUCCESS'),
};
export const FIRESTORE_PRESENCE_STATUS = requestActions<boolean>()('FIRESTORE_PRESENCE_STATUS');
