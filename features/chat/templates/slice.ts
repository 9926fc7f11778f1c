/*
 * Holds the loaded templates together with the progress of each request on them. The cases are
 * generated from the keys of TEMPLATE_CHAT, so an operation added there gets its flags and its
 * three cases here without further code.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { ShortcutMessage } from '../../../services/types/chat';
import { TEMPLATE_CHAT } from './actionTypes';

type Operation = keyof typeof TEMPLATE_CHAT;
/**
 * Builds names such as "isLoadingPostMultipleData": three flags for each of the five operations,
 * fifteen in all.
 */
type Flag = `is${'Loading' | 'Success' | 'Error'}${Operation}Data`;

type TemplateChatState = Record<Flag, boolean> & {
  /** The text of the last failure. */
  message: string;
  chatTemplateData: ShortcutMessage[];
};

declare module '../../../core/state/appState' {
  interface AppState {
    templateChat: TemplateChatState;
  }
}

/**
 * Writes all three flags of an operation at once, so at most one of them is true. Without "now"
 * all are false.
 */
const flags = (of: Operation, now?: 'Loading' | 'Success' | 'Error') =>
  ({
    [`isLoading${of}Data`]: now === 'Loading',
    [`isSuccess${of}Data`]: now === 'Success',
    [`isError${of}Data`]: now === 'Error',
  }) as Pick<TemplateChatState, Flag>;

const OPERATIONS = Object.keys(TEMPLATE_CHAT) as Operation[];

const initial: TemplateChatState = {
  ...(Object.assign({}, ...OPERATIONS.map((of) => flags(of))) as Record<Flag, boolean>),
  // The screen opens on its loading rows.
  isLoadingGetData: true,
  message: '',
  chatTemplateData: [],
};

export const templateChatReducer = createReducer(initial, (on) => {
  for (const of of OPERATIONS) {
    const { start, success, failure } = TEMPLATE_CHAT[of];
    // What was loaded before a change no longer holds.
    const stale = of === 'Get' ? {} : flags('Get');
    // For a change, this clears the flags of Get but leaves chatTemplateData, so the old rows
    // remain until a new load succeeds.
    on.addCase(start.type, (state) => ({
      ...state,
      ...stale,
      ...flags(of, 'Loading'),
      message: '',
    }));
    // Only Get has a payload worth keeping; what the other operations return is not stored.
    on.addCase(success.type, (state, { payload }: ReturnType<typeof success>) => ({
      ...state,
      ...flags(of, 'Success'),
      message: '',
      ...(of === 'Get' && { chatTemplateData: payload as ShortcutMessage[] }),
    }));
    on.addCase(failure.type, (state, { payload }: ReturnType<typeof failure>) => ({
      ...state,
      ...flags(of, 'Error'),
      message: payload.message ?? '',
    }));
  }
});
