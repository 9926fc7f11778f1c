/** Screen readers press only what takes the focus. */
export const tabStop = (_isStop: boolean) => ({});
