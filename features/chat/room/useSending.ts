import { useEffect, useEffectEvent, useState } from 'react';
import { reportError } from '../../../core/reporting/crash';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { sessionCheck } from '../../../core/state/sessionCheck';
import { useLatest } from '../../../core/state/useLatest';
import { useViewStore } from '../../../core/state/viewStore';
import { showToast } from '../../../foundation/notices';
import { sendFirestoreMessage, uploadFileMessage } from '../actions';
import { NO_MESSAGES } from '../roomSlice';
import type { ChatLocation, OutgoingChatMessage } from '../types';
import { hasArrived, type Posted } from './arrival';
import { draftFor, without, type Content } from './draft';
import { partnerOf, type OpenRoom, type RoomItem } from './room';
import { useEntering } from './useEntering';

const LONGEST = 499;
const FAILED = 'Pesan gagal dikirim, silakan coba lagi.';

type Extra = Pick<OutgoingChatMessage, 'products' | 'image' | 'document' | 'location'>;
const NOTHING: Extra = { products: null, image: null, document: null, location: null };

type Sending = {
  item: RoomItem;
  /** Gives the room once it is found, nothing when it can't be. */
  find: () => Promise<OpenRoom | undefined>;
  onSent: () => void;
};

/** What the seller is writing, and the way of it to the other side. */
export function useSending({ item, find, onSent }: Sending) {
  const dispatch = useAppDispatch();
  const isCardShown = useLatest(useAppSelector(({ inboxChat }) => inboxChat.isShowCard));
  const messages = useAppSelector(({ inboxChat }) => inboxChat.data);
  const held = useLatest(messages);
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  const [draft] = useState(() =>
    draftFor([sellerId && partnerOf(item, sellerId), item.roomId, item.url]),
  );
  const isSending = useViewStore(draft, (now) => now.isSending);
  const [sentProduct, setSentProduct] = useState<string>();
  const product = item.product?.id && item.product.id !== sentProduct ? item.product : undefined;
  const { remember, enter } = useEntering();

  /** What goes with the text, or why it can't. */
  async function extraOf({ file, location }: Content): Promise<Extra | string> {
    if (location) return { ...NOTHING, location };
    if (!file) return { ...NOTHING, products: product?.id && isCardShown() ? [product.id] : null };
    const address = await uploadFileMessage(file, file.type);
    if (!address) return 'File gagal diunggah, silakan coba lagi.';
    const kind = file.type.includes('image') ? 'image' : 'document';
    return { ...NOTHING, [kind]: address };
  }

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

  /** Why the message hasn't gone; nothing when it has. */
  async function post(content: Content): Promise<string | undefined> {
    const isSameSession = sessionCheck();
    const room = await find();
    const extra = room && (await extraOf(content));
    if (!isSameSession()) return undefined;
    if (!extra) return FAILED;
    if (typeof extra === 'string') return extra;
    const { roomId, messageCollectionId, seller, partner } = room;
    const message: OutgoingChatMessage = {
      ...extra,
      room: { roomId, messageCollectionId },
      message: content.text,
      userId: seller.id,
      receiverId: partner,
      replyQuote: content.quote,
      user: seller,
    };
    const posted = { content, message, before: held() };
    draft.set({ posted });
    remember(room, content.text);
    let failure: string | undefined;
    await dispatch(
      sendFirestoreMessage(message, (result, reason) => {
        if (result === 'success') finish(posted);
        else failure = reason || FAILED;
      }),
    );
    return failure && (await isThere()) ? undefined : failure;
  }

  const onFeed = useEffectEvent(isThere);
  useEffect(() => {
    const look = async () => onFeed();
    if (!isSending && messages !== NO_MESSAGES) void look();
  }, [messages, isSending]);

  async function send() {
    const { text, quote, location, file, ...now } = draft.get();
    if (now.isSending || !(text || location || file)) return;
    if (text.length > LONGEST) {
      draft.set({ error: 'Message is too long' });
      return;
    }
    draft.set({ isSending: true });
    // One message takes one of them along: the file waits for the next.
    const posting = post({ text, quote, location, file: location ? null : file });
    // The draft outlives the screen: whatever is thrown must not lock the field for this buyer.
    const failure = await posting.catch((error: unknown) => {
      reportError(error);
      return FAILED;
    });
    draft.set({ isSending: false });
    if (failure) showToast({ message: failure, type: 'normal', duration: 2000 });
  }

  return {
    draft,
    /** What the next text takes along. */
    product,
    onSend: () => void send(),
    sendLocation: (location: ChatLocation) => {
      draft.set({ location });
      void send();
    },
  };
}
