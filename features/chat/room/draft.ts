import { onSignOut } from '../../../core/session/onSignOut';
import { viewStore, type ViewStore } from '../../../core/state/viewStore';
import type { ChatFile, ReplyQuote } from '../types';

/** What the seller is about to send. */
export type Draft = {
  text: string;
  /** Under the field; it goes as soon as the text changes. */
  error: string;
  file: ChatFile | null;
  /** The message that is answered. */
  quote: ReplyQuote | null;
  isSending: boolean;
};

export type DraftStore = ViewStore<Draft>;

/**
 * By the buyer, the drafts that were sent and haven't arrived. The seller may have left the room by
 * the time that one fails, and finds it there again.
 */
export const unsent = new Map<string, DraftStore>();
onSignOut(() => unsent.clear());

export const newDraft = (): DraftStore =>
  viewStore<Draft>({ text: '', error: '', file: null, quote: null, isSending: false });
