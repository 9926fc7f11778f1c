import { api, type Answer } from './http/api';
import { path } from './http/path';
import type { SendMessageBody, ShortcutMessage, TranscriptRequest } from './types/chat';
import type { Id } from './types/shared';

type Template = Pick<ShortcutMessage, 'order' | 'template'>;

/** What the marketplace does for the chat, whose rooms and messages are in the cloud. */
export const CHAT = {
  getWordCensor: (): Answer<string[]> => api.get('/chat-core/word-censor?active=true'),
  getShortcutMessage: (): Answer<ShortcutMessage[]> => api.get('/chat-core/shortcut-message'),
  postShortcutMessage: (body: Template): Answer => api.post('/chat-core/shortcut-message', body),
  updateShortcutMessage: (id: Id, body: Template): Answer =>
    api.put(path`/chat-core/shortcut-message/${id}`, body),
  deleteShortcutMessage: (id: Id): Answer => api.delete(path`/chat-core/shortcut-message/${id}`),
  /** Answers with the PDF's address. */
  downloadTranscript: (body: TranscriptRequest): Answer<string> =>
    api.post('/chat-core/generate-pdf', body),
  sendMessage: (body: SendMessageBody): Answer => api.post('/chat-core/send-message', body),
  /** Buyers see the company online from the one call to the other. */
  setPresence: (change: 'im-coming' | 'see-you'): Answer =>
    api.post(`/chat-core/presence/${change}`),
};
