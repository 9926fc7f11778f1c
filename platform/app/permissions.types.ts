export type PermissionKind = 'camera' | 'readFiles' | 'writeFiles' | 'location';

export type Permissions = {
  /**
   * Lets the system ask for the permission where it hasn't been decided, and waits for the answer.
   * Whatever that is, the caller goes on: the system itself then allows or refuses.
   */
  ask(kind: PermissionKind): Promise<void>;
};
