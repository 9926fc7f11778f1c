import type { Marketplace } from '../../sandbox/marketplace.ts';
import type { Answer, Question, Received, Sent, StreamPart } from './market.ts';

function formOf(parts: Exclude<Sent['body'], string | Uint8Array | undefined>) {
  const form = new FormData();
  for (const { name, text, bytes, type, file } of parts) {
    if (text !== undefined) form.append(name, text);
    else form.append(name, new File([new Uint8Array(bytes ?? [])], file ?? '', { type }));
  }
  return form;
}

let streams = 0;

async function follow(
  stream: number,
  body: ReadableStream<Uint8Array>,
  tell: (part: StreamPart) => void,
) {
  for await (const bytes of body) tell({ stream, bytes });
  tell({ stream });
}

/** The phone's way to the marketplace, which stands for all servers. */
async function receive(
  market: Marketplace,
  { method, url, headers, body }: Sent,
  tell: (part: StreamPart) => void,
): Promise<Received> {
  const sent = new Headers(headers);
  if (Array.isArray(body)) sent.delete('content-type');
  const answer = await market.app.request(url, {
    method,
    headers: sent,
    body: Array.isArray(body) ? formOf(body) : (body as BodyInit | undefined),
  });
  const heard = { status: answer.status, headers: [...answer.headers] };
  const goesOn = answer.headers.get('content-type')?.startsWith('text/event-stream');
  if (!goesOn || !answer.body)
    return { ...heard, bytes: new Uint8Array(await answer.arrayBuffer()) };
  const stream = ++streams;
  void follow(stream, answer.body, tell);
  return { ...heard, bytes: new Uint8Array(), stream };
}

/** Calls one of the marketplace's functions. */
function call(market: object, path: string[], args: unknown[]) {
  const name = path.at(-1) ?? '';
  const owner = path.slice(0, -1).reduce<object>((from, key) => Reflect.get(from, key), market);
  return Reflect.get(owner, name).apply(owner, args);
}

/** Answers what a phone asks, of the marketplace's servers and a road of its functions. */
export function answering(
  market: Marketplace,
  tell: (message: Answer | StreamPart) => void,
  tells: boolean,
) {
  const all = {
    ...market,
    async receive(sent: Sent) {
      const answer = await receive(market, sent, tell);
      if (tells) console.log(`  ${answer.status} ${sent.method} ${sent.url}`);
      return answer;
    },
  };
  return async ({ id, path, args }: Question) => {
    try {
      tell({ id, value: await call(all, path, args) });
    } catch (error) {
      tell({ id, error: String(error) });
    }
  };
}
