/**
 * Stands in for a screen that isn't built yet with a page that says so. Whoever builds the real
 * thing replaces the one line that calls this.
 */
export const unbuilt = (name: string) => ({
  screen: async () => (await import('./features')).unbuiltPage(name),
});
