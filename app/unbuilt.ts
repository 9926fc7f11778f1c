import type { UnknownAction } from '@reduxjs/toolkit';

const EMPTY: Record<string, never> = {};

/**
 * Stands in for what isn't built yet: as a screen a page that says so, as a slice an empty record.
 * Whoever builds the real thing replaces the one line that calls this.
 */
export const unbuilt = (name: string) => ({
  screen: async () => (await import('./features')).unbuiltPage(name),
  reducer: (state = EMPTY, _action: UnknownAction) => state,
});
