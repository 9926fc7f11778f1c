import type { FetchStatus } from '../../core/state/requestState';
import type {
  ChatAuthor,
  ChatLocation,
  ReplyQuote,
  SendMessageBody,
  ShortcutMessage,
} from '../../services/types/chat';

export type {
  ChatAuthor,
  ChatLocation,
  ReplyQuote,
  SendMessageBody,
  ShortcutMessage,
  TranscriptRequest,
} from '../../services/types/chat';

/** What a text was enciphered with, in base64; a text without both isn't enciphered. */
export type Decipher = { iv?: string; tag?: string };

/** A room of the inbox. */
export type ChatRoom = {
  roomId: string;
  /** The ids of both members: the seller's company and the buyer. */
  userId: string[];
  lastMessage?: string | null;
  decipher?: Decipher | null;
  createdAt?: Date;
  updatedAt?: Date;
  /** The buyer's name and picture. */
  title?: string;
  avatar?: string;
  count?: number;
};

export type ChatMessage = {
  id: string;
  message?: string | null;
  decipher?: Decipher | null;
  /** Who wrote it; without it the seller did. */
  userId?: string;
  user?: ChatAuthor;
  /** Nothing until the database has set it. */
  timestamp?: Date | null;
  read?: boolean;
  /** "image", "document", "location", "product", "detail_product"; anything else is a text. */
  type?: string;
  /** What older messages have in place of `type`. */
  messageType?: string;
  image?: string | null;
  document?: string | null;
  products?: string[] | null;
  location?: ChatLocation | null;
  replyQuote?: ReplyQuote | null;
};

/** Where a room's messages are; without `messageCollectionId` it has no place for them yet. */
export type RoomConversationRef = { roomId?: string; messageCollectionId?: string };

/** A message as the room hands it over. At most one of the four kinds of extras is set. */
export type OutgoingChatMessage = Pick<
  SendMessageBody,
  'message' | 'products' | 'image' | 'document' | 'location' | 'replyQuote'
> & {
  room: RoomConversationRef;
  userId?: string;
  receiverId?: string;
  type?: 'text' | 'product' | 'image' | 'document' | 'location';
  user: ChatAuthor;
  isBlocked?: boolean;
};

/** A picture or file that the seller has picked. */
export type ChatFile = {
  uri: string;
  name: string;
  /** Its MIME type. */
  type: string;
  size?: number;
  fileName?: string;
  fileSize?: number;
  mimeType?: string;
};

export type InboxState = FetchStatus & {
  message: string;
  user: unknown;
  /** Deciphers the messages: in hex, "" when the sign-in brought none, null before it. */
  privateKey: string | null;
  ready: boolean;
  data: ChatRoom[];
  /** The badge of the Chat tab. */
  unreadCount: number | string;
};

/** The open room. Its lookup, messages and sends and the quick replies share the flags. */
export type InboxChatState = FetchStatus & {
  message: string;
  channel: null;
  /** Whether the composer may show the product of the order that the chat was opened from. */
  isShowCard: boolean;
  query: null;
  /** The newest message comes first. */
  data: ChatMessage[];
  type: string;
  roomConversation: RoomConversationRef;
  shortcustMessage: ShortcutMessage[];
  isPartnerOnline: boolean;
};
