/*
 * Boils a certificate down to the stage the activation page works from: a few flags, the matching
 * texts and a picture. stageOf does the reading of the certificate, and pictureOf works from its
 * result alone.
 */
import type { ImageSourcePropType } from 'react-native';
import {
  IllustrationGeneralDocument,
  IllustrationGeneralSuccess,
  IllustrationGeneralWarning,
} from '../../../foundation/illustrations';
import { hasMembers } from '../../../foundation/values';
import type { Sertel } from '../../../services/types/tax';
import { TEXT_INFO } from '../texts';

/** How far a seller without an active certificate is. A withdrawal may begin at any point. */
export function stageOf(certificate: Sertel) {
  const { status_efaktur } = certificate;
  const isEmpty = !hasMembers(certificate);
  const isRevoked = Boolean(certificate.revoke_data);
  const isWaiting = status_efaktur === 'WAITING';
  const isRejected = status_efaktur === 'REJECTED';
  const progress = isWaiting ? 'waiting' : isRejected ? 'rejected' : 'deactivate';
  // A withdrawal outranks the rest: a REJECTED certificate with revoke_data gets the revoke_data
  // texts, though isRejected stays true. Any status other than WAITING or REJECTED falls to
  // "deactivate".
  const key = isRevoked ? 'revoke_data' : isEmpty ? 'empty_certificate' : progress;
  return { isEmpty, isWaiting, isRejected, isRevoked, info: TEXT_INFO[key] };
}

export type Stage = ReturnType<typeof stageOf>;

export function pictureOf(stage: Stage): ImageSourcePropType | undefined {
  const { isEmpty, isWaiting, isRejected, isRevoked } = stage;
  // No picture for these two, but a rejected certificate under withdrawal goes on and gets the
  // document.
  if (isEmpty || (isRejected && !isRevoked)) return undefined;
  if (isWaiting) return IllustrationGeneralSuccess;
  return isRevoked ? IllustrationGeneralDocument : IllustrationGeneralWarning;
}
