/** A phone keeps the caret's place by itself. */
export const useCaret = (_text: string) => undefined;
