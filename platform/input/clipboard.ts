/** Puts a text on the system's clipboard; rejects when the system refuses. */
export const clipboard = {
  copy: async (text: string): Promise<void> => navigator.clipboard.writeText(text),
};
