/*
 * Says where conversations and their messages lie, and runs database work whose failure becomes
 * undefined.
 */
import type { CloudDb, Query } from '../../../platform/cloud/cloud.types';
import { firestore } from '../connection';

export const conversationsOf = (roomId: string): Query => ({
  path: ['room-conversation'],
  where: [['roomId', '==', roomId]],
});

export const messagesIn = (messageCollectionId: string) => [
  'room-conversation',
  messageCollectionId,
  'messages',
];

/** For what nobody waits for: a failure gives nothing, and isn't reported. */
export async function quietlyIn<Result>(
  run: (db: CloudDb) => Promise<Result>,
): Promise<Result | undefined> {
  try {
    const db = await firestore().firestoreConnection();
    // Without `await`, a rejection of `run` would slip past the `catch` and reach the caller.
    return await run(db);
  } catch {
    return undefined;
  }
}
