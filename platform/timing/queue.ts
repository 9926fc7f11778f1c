/** Runs one thing after the other, in the order in which they were asked for. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Answer>(run: () => Promise<Answer>): Promise<Answer> => {
    const answer = last.then(run, run);
    last = answer;
    return answer;
  };
}

/** A phone shows one question at a time; a second one it answers with "no" by itself. */
export const inQueue = createQueue();
