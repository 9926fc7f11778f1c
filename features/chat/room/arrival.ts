import type { Thunk } from '../../../core/state/appState';
import { decryptedMessage } from '../../../foundation/decryptedMessage';
import { NO_MESSAGES } from '../roomSlice';
import type { ChatMessage, OutgoingChatMessage } from '../types';
import type { Content } from './draft';

export type Posted = {
  content: Content;
  message: OutgoingChatMessage;
  /** What the room held when it went out. */
  before: ChatMessage[];
};

/** Whether the open room has got the message, whatever became of the answer to it. */
export const hasArrived =
  ({ message, before }: Posted): Thunk<Promise<boolean>> =>
  async (_, getState) => {
    const { inboxChat, inbox } = getState();
    const isOpen =
      inboxChat.roomConversation.messageCollectionId === message.room.messageCollectionId;
    // An older message may say the same: without those from before nobody can know.
    if (!isOpen || before === NO_MESSAGES) return false;
    const known = new Set(before.map(({ id }) => id));
    const added = inboxChat.data.filter((one) => !known.has(one.id) && hasSameExtras(one, message));
    const texts = await Promise.all(added.map((one) => textOf(one, inbox.privateKey)));
    return texts.includes(message.message);
  };

const hasSameExtras = (one: ChatMessage, sent: OutgoingChatMessage) =>
  (!one.userId || one.userId === sent.userId) &&
  (one.image || null) === sent.image &&
  (one.document || null) === sent.document &&
  one.location?.latitude === sent.location?.latitude &&
  one.location?.longitude === sent.location?.longitude;

async function textOf({ message, decipher }: ChatMessage, key: string | null) {
  const { iv, tag } = decipher ?? {};
  return message && iv && tag ? decryptedMessage(message, key, iv, tag) : (message ?? '');
}
