/*
 * Lets a phone reach the marketplace by messages alone. A question names a function by its path,
 * and the value or the error is posted back under the question's id. `receive` is put over the
 * marketplace's own entries: it makes a request to the cloud's servers or the marketplace's app,
 * depending on the address. An answer that goes on is returned at once with a stream number, and
 * its bytes follow through the same `post`.
 */
import type { Marketplace } from '../../sandbox/marketplace.ts';
import { cloudServers, isCloud } from './cloud/servers.ts';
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
  post: (part: StreamPart) => void,
) {
  for await (const bytes of body) post({ stream, bytes });
  post({ stream });
}

type Servers = Pick<Marketplace['app'], 'request'>;

/** The phone's way to the servers. */
async function receive(
  servers: Servers,
  { method, url, headers, body }: Sent,
  post: (part: StreamPart) => void,
): Promise<Received> {
  const sent = new Headers(headers);
  // A form's content type must name the boundary between its parts, which is chosen only when the
  // form is encoded. One brought along from the phone would keep that from being set.
  if (Array.isArray(body)) sent.delete('content-type');
  const answer = await servers.request(url, {
    method,
    headers: sent,
    body: Array.isArray(body) ? formOf(body) : (body as BodyInit | undefined),
  });
  const received = { status: answer.status, headers: [...answer.headers] };
  const goesOn =
    answer.headers.get('content-type')?.startsWith('text/event-stream') ||
    answer.headers.get('transfer-encoding') === 'chunked';
  if (!goesOn || !answer.body)
    return { ...received, bytes: new Uint8Array(await answer.arrayBuffer()) };
  const stream = ++streams;
  // Not awaited, so the answer can leave while its body still runs. A part without `bytes` marks
  // the end.
  void follow(stream, answer.body, post);
  return { ...received, bytes: new Uint8Array(), stream };
}

/** Calls one of the marketplace's functions. */
function call(market: object, path: string[], args: unknown[]) {
  const name = path.at(-1) ?? '';
  // Walks to the object that holds the function, so that it runs with its own `this`: `['a', 'b']`
  // calls `b` on `market.a`.
  const owner = path.slice(0, -1).reduce<object>((from, key) => Reflect.get(from, key), market);
  return Reflect.get(owner, name).apply(owner, args);
}

/** Answers what a phone asks, of the marketplace's servers and a road of its functions. */
export function answering(
  market: Marketplace,
  post: (message: Answer | StreamPart) => void,
  tells: boolean,
) {
  const cloud = cloudServers(market);
  const all = {
    ...market,
    async receive(sent: Sent) {
      const answer = await receive(isCloud(sent.url) ? cloud : market.app, sent, post);
      if (tells) console.log(`  ${answer.status} ${sent.method} ${sent.url}`);
      return answer;
    },
  };
  return async ({ id, path, args }: Question) => {
    try {
      post({ id, value: await call(all, path, args) });
    } catch (error) {
      post({ id, error: String(error) });
    }
  };
}
