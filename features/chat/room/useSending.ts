import { useState } from 'react';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useNewest } from '../../../core/state/useNewest';
import { showToast } from '../../../foundation/notices';
import { sendFirestoreMessage, uploadFileMessage } from '../actions';
import type { ChatFile, ChatLocation, OutgoingChatMessage } from '../types';
import { newDraft, unsent, type Draft } from './draft';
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
  const isCardShown = useNewest(useAppSelector(({ inboxChat }) => inboxChat.isShowCard));
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  const buyer = (sellerId && partnerOf(item, sellerId)) || item.roomId || item.url || '';
  const [draft] = useState(() => unsent.get(buyer) ?? newDraft());
  const [isProductSent, setProductSent] = useState(false);
  const { remember, enter } = useEntering();

  /** Why the message hasn't gone; nothing when it has. */
  async function post({ text, quote }: Draft, extra: () => Promise<Extra | string>) {
    const room = await find();
    if (!room) return FAILED;
    const more = await extra();
    if (typeof more === 'string') return more;
    remember(room, text);
    const { roomId, messageCollectionId, seller, partner } = room;
    let failure: string | undefined;
    await dispatch(
      sendFirestoreMessage(
        {
          ...more,
          room: { roomId, messageCollectionId },
          message: text,
          userId: seller.id,
          receiverId: partner,
          replyQuote: quote,
          user: seller,
        },
        (result, message) => {
          if (result === 'success') void enter();
          else failure = message || FAILED;
        },
      ),
    );
    return failure;
  }

  async function send(extra: () => Promise<Extra | string>): Promise<boolean> {
    const sent = draft.get();
    if (sent.isSending) return false;
    if (sent.text.length > LONGEST) {
      draft.set({ error: 'Message is too long' });
      return false;
    }
    draft.set({ isSending: true });
    unsent.set(buyer, draft);
    const failure = await post(sent, extra);
    if (failure === undefined) unsent.delete(buyer);
    draft.set({ isSending: false, ...(failure === undefined && without(sent, draft.get())) });
    if (failure === undefined) onSent();
    else showToast({ message: failure, type: 'normal', duration: 2000 });
    return failure === undefined;
  }

  async function sendText() {
    const productId = item.product?.id;
    const products = productId && !isProductSent && isCardShown() ? [productId] : null;
    const isSent = await send(async () => ({ ...NOTHING, products }));
    if (isSent) setProductSent(true);
  }

  const sendFile = (file: ChatFile) =>
    send(async () => {
      const address = await uploadFileMessage(file, file.type);
      if (!address) return 'File gagal diunggah, silakan coba lagi.';
      const kind = file.type.includes('image') ? 'image' : 'document';
      return { ...NOTHING, [kind]: address };
    });

  return {
    draft,
    isProductSent,
    onSend: () => {
      const { file } = draft.get();
      void (file ? sendFile(file) : sendText());
    },
    sendLocation: (location: ChatLocation) => void send(async () => ({ ...NOTHING, location })),
  };
}

/** What the seller has added while the message was on its way stays. */
function without(sent: Draft, now: Draft): Partial<Draft> {
  return {
    text: now.text.startsWith(sent.text) ? now.text.slice(sent.text.length) : now.text,
    file: now.file === sent.file ? null : now.file,
    quote: now.quote === sent.quote ? null : now.quote,
  };
}
