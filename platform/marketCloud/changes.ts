/*
 * Keeps a streamed request open and reports the rest of each line that starts with `data: ` as the
 * name of a changed collection. When a read ends or fails, another follows after RETRY_MS, until
 * the returned function is called.
 */
import { besideApi } from '../config';
import { streamFetch } from '../streamFetch';

export const RETRY_MS = 1000;

type Hear = {
  /** After each beginning: what changed before it is unknown. */
  begun(): void;
  changed(collection: string): void;
};

/** One connection that tells which collections change. After a break it begins again. */
export function hearChanges(token: string, hear: Hear) {
  let isOver = false;
  let stopReading: (() => Promise<void>) | undefined;

  async function read() {
    const headers = { authorization: `Bearer ${token}` };
    const { ok, body } = await streamFetch(besideApi('/cloud/changes'), { headers });
    if (!ok || !body) return;
    const reader = body.getReader();
    stopReading = () => reader.cancel();
    // The stop may have come while the request was under way, when there was no reader to cancel
    // yet.
    if (isOver) return stopReading();
    hear.begun();
    const decoder = new TextDecoder();
    let text = '';
    for (;;) {
      const { done, value } = await reader.read();
      if (done || isOver) return;
      const lines = (text + decoder.decode(value)).split('\n');
      // The last piece may be half a line, so it waits for the next chunk.
      text = lines.pop() ?? '';
      for (const line of lines) if (line.startsWith('data: ')) hear.changed(line.slice(6));
    }
  }

  const go = async () => {
    await read().catch(() => undefined);
    if (!isOver) setTimeout(go, RETRY_MS);
  };
  void go();
  return () => {
    isOver = true;
    stopReading?.().catch(() => undefined);
  };
}
