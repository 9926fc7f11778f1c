/** The seed's dates count from today, so that deadlines and periods always make sense. */
const at = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

export const daysAgo = (days: number) => at(-days);
export const daysAhead = (days: number) => at(days);
