import type { Permissions } from './permissions.types';

export type { PermissionKind } from './permissions.types';

/** A browser asks by itself when a page uses the camera or the position. */
export const permissions: Permissions = { ask: async () => {} };
