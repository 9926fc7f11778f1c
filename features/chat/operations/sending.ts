import type { Thunk } from '../../../core/state/appState';
import { neverRefused } from '../../../core/state/refusals';
import { ask, send, type SendActions } from '../../../core/state/send';
import { noop } from '../../../foundation/values';
import { files, safeFileName } from '../../../platform/files/files';
import { CHAT } from '../../../services';
import type { ApiResponse } from '../../../services/http/reply';
import { FIRESTORE_SEND_MESSAGE_STATUS, FIRESTORE_SHORTCUT_MESSAGE } from '../actionTypes';
import { storage } from '../connection';
import type { ChatFile, OutgoingChatMessage, SendMessageBody, TranscriptRequest } from '../types';
import { uid } from './rooms';

type SendCallback = (result: 'success' | 'error', message?: string) => void;

/** Hands a message to the marketplace, which writes it into the room. */
const post = (actions: SendActions<{ data: unknown }>, message: OutgoingChatMessage) =>
  send(actions, () => CHAT.sendMessage(bodyOf(message)), {
    success: (reply) => ({ data: reply }),
    failure: (text) => ({ message: text }),
  });

export const postMessage = (message: OutgoingChatMessage) =>
  post(FIRESTORE_SEND_MESSAGE_STATUS, message);

/**
 * The same with a callback. With "error" it gets why; a session that has ended meanwhile calls
 * nothing.
 */
export const messageSender =
  (actions: SendActions<{ data: unknown }>) =>
  (message: OutgoingChatMessage, callback: SendCallback = noop): Thunk<Promise<unknown>> =>
  async (dispatch) => {
    const outcome = await dispatch(post(actions, message));
    if (outcome.ok) {
      callback('success');
      return outcome.reply;
    }
    if (outcome.end !== 'outdated') callback('error', outcome.message);
    return undefined;
  };

export const sendFirestoreMessage = messageSender(FIRESTORE_SEND_MESSAGE_STATUS);

function bodyOf({ room, user, receiverId, ...message }: OutgoingChatMessage): SendMessageBody {
  return {
    message: message.message,
    messageCollectionId: room.messageCollectionId,
    roomId: room.roomId,
    sender: user,
    receiver: { id: receiverId, role: 'buyer' },
    products: message.products,
    image: message.image,
    document: message.document,
    location: message.location,
    replyQuote: message.replyQuote,
    encryptable: true,
  };
}

/** Stores a picked file for the room and gives its address, nothing when that has failed. */
export async function uploadFileMessage(
  file: ChatFile,
  mimeType = file.type,
): Promise<string | undefined> {
  const folder = mimeType.includes('image') ? 'images' : 'documents';
  let kept = '';
  try {
    const store = await storage().storageConnection();
    // The picker's address of a PDF may be gone before all of it is sent.
    if (file.type.includes('pdf')) kept = await files.keep(file);
    const uri = kept ? await files.locate(kept) : file.uri;
    const path = `${folder}/${safeFileName(file.name)}-${uid()}`;
    return await store.upload(path, { uri, type: mimeType });
  } catch {
    return undefined;
  } finally {
    if (kept) files.forget(kept).catch(noop);
  }
}

/** The quick replies that the composer offers. */
export const getShortcutMessage = () =>
  send(FIRESTORE_SHORTCUT_MESSAGE, CHAT.getShortcutMessage, {
    success: ({ data }) => (Array.isArray(data) ? { data } : undefined),
    failure: (message) => ({ message }),
  });

type Transcript = ApiResponse<string> & { error?: string; code?: number | string; status?: false };

/** `data` is the address of the PDF. Without `meta` the request itself has failed. */
export async function downloadTranscript(request: TranscriptRequest): Promise<Transcript> {
  const outcome = await ask(() => CHAT.downloadTranscript(request), neverRefused);
  if (outcome.ok) return outcome.reply;
  return { error: outcome.message, code: outcome.code ?? '400', status: false };
}
