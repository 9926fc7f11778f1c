let last: Promise<unknown> = Promise.resolve();

/** A phone shows one question at a time; a second one it answers with "no" by itself. */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask, ask);
  last = answer;
  return answer;
}
