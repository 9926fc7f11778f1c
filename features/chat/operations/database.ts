import type { CloudDb, Query } from '../../../platform/cloud.types';
import { chatCloud } from '../connection';

export const conversationsOf = (roomId: string): Query => ({
  path: ['room-conversation'],
  where: [['roomId', '==', roomId]],
});

export const messagesIn = (messageCollectionId: string) => [
  'room-conversation',
  messageCollectionId,
  'messages',
];

/** For what nobody waits for: a failure gives nothing, and nobody hears of it. */
export async function quietlyIn<Result>(
  run: (db: CloudDb) => Promise<Result>,
): Promise<Result | undefined> {
  try {
    const { db } = await chatCloud();
    return await run(db);
  } catch {
    return undefined;
  }
}
