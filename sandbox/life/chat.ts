/*
 * Finds the rooms where the seller wrote last, and has the buyer there reply.
 */
import { chatUser, newestIn } from '../chatRoom.ts';
import type { Habit } from './live.ts';

/** Buyers come online, read what the seller has written, and answer. */
export const chat: Habit = (market, account) => {
  const { cloud, act } = market;
  const seller = chatUser(account).id;
  return cloud.all('room-users').flatMap(({ data: { roomId, userId } }) => {
    const members = userId as string[];
    const buyer = members.find((id) => id !== seller);
    const newest = newestIn(cloud, String(roomId));
    // The store holds the rooms of other sellers too, hence the check on membership. After the
    // reply the newest message is the buyer's, so the room stops waiting.
    if (!buyer || !members.includes(seller) || newest?.data.userId !== seller) return [];
    const answer = () => {
      act.buyerComes(buyer);
      act.buyerReads(buyer, account.user.email);
      act.buyerWrites(buyer, 'Baik, terima kasih atas informasinya.', account.user.email);
    };
    return [{ what: newest.id, answer }];
  });
};
