/*
 * Asks the platform for a permission and gives callers one fixed answer.
 */
import { permissions, type PermissionKind } from '../platform/app/permissions';

/** "Granted" means that the seller has answered, not what. */
async function ask(kind: PermissionKind): Promise<'Granted'> {
  // The result is dropped, but a rejection still reaches the caller.
  await permissions.ask(kind);
  return 'Granted';
}

export const requestStoragePermission = () => ask('readFiles');
export const requestWriteStoragePermission = () => ask('writeFiles');
export const requestCameraPermission = () => ask('camera');
export const requestLocationPermission = () => ask('location');
