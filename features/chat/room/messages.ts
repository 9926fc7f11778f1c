import type { ChatMessage, ReplyQuote } from '../types';

export type MessageRow = { id: string; message: ChatMessage; older: ChatMessage | undefined };

const rows = new WeakMap<ChatMessage, MessageRow>();

/** Each message with the one before it. A row that says the same as before stays the same record. */
export const rowsOf = (messages: readonly ChatMessage[]) =>
  messages.map((message, index) => {
    const older = messages[index + 1];
    const known = rows.get(message);
    if (known && known.older === older) return known;
    const row = { id: message.id, message, older };
    rows.set(message, row);
    return row;
  });

/** What an answer carries of the message that it answers; `message` is its text as it reads. */
export const quoteOf = ({ item, message }: { item: ChatMessage; message: string }): ReplyQuote => ({
  author: { id: item.user?.id ?? item.userId, name: item.user?.name ?? '' },
  id: item.id,
  message,
  type: item.type ?? item.messageType,
  image: item.image,
  document: item.document,
  products: item.products,
});
