import { onSignOut } from '../../../core/session/onSignOut';
import { viewStore, type ViewStore } from '../../../core/state/viewStore';
import type { ChatFile, ChatLocation, ReplyQuote } from '../types';
import type { Posted } from './arrival';

/** What the seller says with one message. */
export type Content = {
  text: string;
  file: ChatFile | null;
  location: ChatLocation | null;
  /** The message that is answered. */
  quote: ReplyQuote | null;
};

/** What the seller is about to send. */
export type Draft = Content & {
  /** Under the field; it goes as soon as the text changes. */
  error: string;
  isSending: boolean;
  /** What the field still begins with of the last message that went out. */
  sentText: string;
  /** The last message that went out, until it is known to have arrived. */
  posted: Posted | null;
};

export type DraftStore = ViewStore<Draft>;

/** By the ids of the buyer and of the room. */
const drafts = new Map<string, DraftStore>();
onSignOut(() => drafts.clear());

/**
 * The draft for a buyer, which waits while the seller is elsewhere. The buyer may have another room
 * by then, and at the app's start the room alone may be known.
 */
export function draftFor(ids: (string | undefined)[]): DraftStore {
  const known = ids.flatMap((id) => id || []);
  const draft = known.map((id) => drafts.get(id)).find(Boolean) ?? newDraft();
  for (const id of known) drafts.set(id, draft);
  return draft;
}

const newDraft = (): DraftStore =>
  viewStore<Draft>({
    text: '',
    file: null,
    location: null,
    quote: null,
    error: '',
    isSending: false,
    sentText: '',
    posted: null,
  });

export const hasContent = ({ text, file, location, quote }: Content) =>
  Boolean(text || file || location || quote);

/** What takes the place of a sent text is new, however it begins. */
export const typed = (text: string, { sentText }: Draft): Partial<Draft> => ({
  text,
  error: '',
  sentText: text.startsWith(sentText) ? sentText : '',
});

/** What the seller has added while the message was on its way stays. */
export const without = (sent: Content, now: Draft): Partial<Draft> => ({
  text: now.text.slice(now.sentText.length),
  sentText: '',
  file: now.file === sent.file ? null : now.file,
  location: now.location === sent.location ? null : now.location,
  quote: now.quote === sent.quote ? null : now.quote,
});
