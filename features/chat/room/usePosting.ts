import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { sessionCheck } from '../../../core/state/sessionCheck';
import { useLatest } from '../../../core/state/useLatest';
import { useViewStore } from '../../../core/state/viewStore';
import { wait } from '../../../foundation/wait';
import { postMessage, uploadFileMessage } from '../actions';
import { NO_MESSAGES } from '../roomSlice';
import type { ChatMessage, OutgoingChatMessage } from '../types';
import { hasArrived, type Posted } from './arrival';
import { without, type Content, type DraftStore } from './draft';
import type { OpenRoom, RoomItem } from './room';
import { useEntering } from './useEntering';

export const FAILED = 'Pesan gagal dikirim, silakan coba lagi.';

/** How long the room may take to show a message that the marketplace has written into it. */
const FEED_MS = 2000;
const LOOK_MS = 200;

type Extra = Pick<OutgoingChatMessage, 'products' | 'image' | 'document' | 'location'>;
const NOTHING: Extra = { products: null, image: null, document: null, location: null };

export type Posting = {
  item: RoomItem;
  /** The room's, once they have come. */
  messages: ChatMessage[];
  /** Gives the room once it is found, nothing when it can't be. */
  find: () => Promise<OpenRoom | undefined>;
  onSent: () => void;
};

/** What goes with the text, or why it can't. A product goes with a text alone. */
async function extraOf(
  { file, location }: Content,
  productId: () => string | undefined,
): Promise<Extra | string> {
  if (location) return { ...NOTHING, location };
  if (!file) {
    const id = productId();
    return { ...NOTHING, products: id ? [id] : null };
  }
  const address = await uploadFileMessage(file, file.type);
  if (!address) return 'File gagal diunggah, silakan coba lagi.';
  const kind = file.type.includes('image') ? 'image' : 'document';
  return { ...NOTHING, [kind]: address };
}

const messageOf = (content: Content, extra: Extra, room: OpenRoom): OutgoingChatMessage => ({
  ...extra,
  room: { roomId: room.roomId, messageCollectionId: room.messageCollectionId },
  message: content.text,
  userId: room.seller.id,
  receiverId: room.partner,
  replyQuote: content.quote,
  user: room.seller,
});

/** Posts one message to the room, and finds out whether it has arrived when the answer gets lost. */
export function usePosting(draft: DraftStore, { item, messages, find, onSent }: Posting) {
  const dispatch = useAppDispatch();
  const isCardShown = useLatest(useAppSelector(({ inboxChat }) => inboxChat.isShowCard));
  const latestMessages = useLatest(messages);
  const isSending = useViewStore(draft, (now) => now.isSending);
  const [sentProduct, setSentProduct] = useState<string>();
  const product = item.product?.id && item.product.id !== sentProduct ? item.product : undefined;
  const { remember, enter } = useEntering(messages.length > 0);

  function finish({ content, message }: Posted) {
    draft.set({ posted: null, ...without(content, draft.get()) });
    if (message.products) setSentProduct(message.products[0]);
    void enter();
    onSent();
  }

  /** Whether the last message is there although its answer got lost: a second press would double it. */
  async function isThere() {
    const { posted } = draft.get();
    if (!posted || !(await dispatch(hasArrived(posted)))) return false;
    if (draft.get().posted === posted) finish(posted);
    return true;
  }

  async function isComing() {
    for (let waited = 0; waited < FEED_MS; waited += LOOK_MS) {
      if (await isThere()) return true;
      await wait(LOOK_MS);
    }
    return isThere();
  }

  const onFeed = useEffectEvent(isThere);
  useEffect(() => {
    const look = async () => onFeed();
    if (!isSending && messages !== NO_MESSAGES) void look();
  }, [messages, isSending]);

  /** Why the message hasn't gone; nothing when it has. */
  async function post(content: Content): Promise<string | undefined> {
    const isSameSession = sessionCheck();
    const room = await find();
    const extra = room && (await extraOf(content, () => (isCardShown() ? product?.id : undefined)));
    if (!isSameSession()) return undefined;
    if (!extra) return FAILED;
    if (typeof extra === 'string') return extra;
    const message = messageOf(content, extra, room);
    const posted = { content, message, before: latestMessages() };
    draft.set({ posted });
    remember(room, content.text);
    const outcome = await dispatch(postMessage(message));
    if (outcome.ok) finish(posted);
    if (outcome.ok || outcome.end === 'outdated') return undefined;
    const hasCome = await (outcome.end === 'unanswered' ? isComing() : isThere());
    return hasCome || !isSameSession() ? undefined : outcome.message || FAILED;
  }

  return { product, post };
}
