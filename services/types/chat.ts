/** What the chat's requests carry. */

/** A quick reply that the seller has prepared. */
export type ShortcutMessage = { id?: string; order?: number; template?: string };

export type ChatLocation = { latitude: number; longitude: number; address?: string };

/** The message that another one answers. */
export type ReplyQuote = {
  author?: ChatAuthor;
  id?: string;
  /** As it was shown, so deciphered. */
  message?: string;
  type?: string;
  image?: string | null;
  document?: string | null;
  products?: string[] | null;
};

export type ChatAuthor = { id?: string; name?: string };

export type SendMessageBody = {
  message: string;
  messageCollectionId?: string;
  roomId?: string;
  sender: ChatAuthor;
  receiver: { id?: string; role: 'buyer' };
  /** At most one of these four is set; the text goes with it. */
  products: string[] | null;
  image: string | null;
  document: string | null;
  location: ChatLocation | null;
  replyQuote: ReplyQuote | null;
  encryptable: true;
};

/** Asks for a PDF of what was written between two dates. */
export type TranscriptRequest = {
  sender: { userId?: string; name?: string };
  receiver: { userId?: string; name?: string };
  startDate: Date;
  endDate: Date;
  /** The room's id. */
  messageChatId?: string;
};
