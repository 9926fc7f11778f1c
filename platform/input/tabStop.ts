/**
 * The Tab key stops at one row of a group, the chosen one; the arrow keys lead to the others.
 */
export const tabStop = (isStop: boolean) => ({ tabIndex: isStop ? 0 : -1 }) as const;
