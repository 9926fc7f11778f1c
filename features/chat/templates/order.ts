import type { ShortcutMessage } from '../types';

/** As the seller has put them. */
export const reorderTemplatesByOrder = (templates: readonly ShortcutMessage[]) =>
  [...templates].sort((one, other) => (one.order ?? 0) - (other.order ?? 0));
