import { useState } from 'react';
import { reportError } from '../../../core/reporting/crash';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { showToast } from '../../../foundation/notices';
import type { ChatLocation } from '../types';
import { draftFor } from './draft';
import { partnerOf } from './room';
import { FAILED, usePosting, type Posting } from './usePosting';

const LONGEST = 499;

/** What the seller is writing, and how it is sent. */
export function useSending(posting: Posting) {
  const { item } = posting;
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  const [draft] = useState(() => draftFor([sellerId && partnerOf(item, sellerId), item.roomId]));
  const { product, post } = usePosting(draft, posting);

  async function send() {
    const { text, quote, location, file, ...now } = draft.get();
    if (now.isSending || !(text || location || file)) return;
    if (text.length > LONGEST) {
      draft.set({ error: 'Message is too long' });
      return;
    }
    draft.set({ isSending: true, sentText: text });
    // One message takes one of them along: the file waits for the next.
    const request = post({ text, quote, location, file: location ? null : file });
    // The draft outlives the screen: whatever is thrown must not lock the field for this buyer.
    const failure = await request.catch((error: unknown) => {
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
