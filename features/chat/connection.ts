import type { CloudApp } from '../../platform/cloud.types';
import { UserError } from '../../platform/userError';

/** The chat's database, sign-in and files, once the seller is signed in to them. */
export async function chatCloud(): Promise<CloudApp> {
  throw new UserError('Chat belum tersedia.');
}
