/** A phone's own keyboard handling does this. */
export function answerPageKeys() {}
