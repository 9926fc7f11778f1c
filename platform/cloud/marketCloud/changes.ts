/*
 * Holds one streamed request open and turns its lines into calls of the handlers. onStart comes
 * once the answer's body is there, onChange for each line that names a collection. When a read
 * ends, fails or is refused, the next begins after RETRY_MS, until the returned function is
 * called.
 */
import { besideApi } from '../../app/config';
import { streamFetch } from '../streamFetch';

export const RETRY_MS = 1000;

type Handlers = {
  /** After each start: what changed before it is unknown. */
  onStart(): void;
  onChange(collection: string): void;
};

/** Reports which collections change, over one connection. After a break it starts again. */
export function watchChanges(token: string, { onStart, onChange }: Handlers) {
  let isOver = false;
  let stopReading: (() => Promise<void>) | undefined;

  async function read() {
    const headers = { authorization: `Bearer ${token}` };
    const { ok, body } = await streamFetch(besideApi('/cloud/changes'), { headers });
    if (!ok || !body) return;
    const reader = body.getReader();
    stopReading = () => reader.cancel();
    // The end may have come while the request was under way, when there was no reader yet to
    // cancel.
    if (isOver) return stopReading();
    onStart();
    const decoder = new TextDecoder();
    let text = '';
    for (;;) {
      const { done, value } = await reader.read();
      if (done || isOver) return;
      const lines = (text + decoder.decode(value)).split('\n');
      // A chunk can end inside a line: of 'data: a\nda' the rest 'da' waits for the next chunk.
      text = lines.pop() ?? '';
      for (const line of lines) if (line.startsWith('data: ')) onChange(line.slice(6));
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
