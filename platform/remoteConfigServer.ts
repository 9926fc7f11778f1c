type Load = (timeoutMs: number) => Promise<Record<string, string>>;

async function loadFromPage(timeoutMs: number): Promise<Record<string, string>> {
  const answer = await fetch('/remote-config', { signal: AbortSignal.timeout(timeoutMs) });
  if (!answer.ok) throw new Error(`Remote configuration answers ${answer.status}`);
  return answer.json();
}

/** Where a browser's remote configuration comes from and what it last said. */
export const remote = {
  load: loadFromPage as Load,
  values: {} as Record<string, string>,
  loadedAt: Number.NEGATIVE_INFINITY,
};

/** Answers in the server's place, from a clean start: tests have no page to ask. */
export function answerRemoteConfig(load: Load) {
  Object.assign(remote, { load, values: {}, loadedAt: Number.NEGATIVE_INFINITY });
}
