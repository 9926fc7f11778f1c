import { expo } from '../../app.json';
import type { AppInfo } from './appInfo.types';

export const appInfo: AppInfo = {
  version: expo.version,
  updateLabel: async () => undefined,
  // A page has no store: its server always offers what is newest.
  hasStoreUpdate: async () => true,
  reload: () => location.reload(),
};
