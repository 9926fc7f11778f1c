/*
 * Plays the chat cloud's sign-in, record and file services for its real client. Sign-in turns a
 * marketplace token into an ID token. Records travel over a line made of two requests: posts carry
 * what the client says into the database, and an open GET streams the answers from the line's
 * channel. Uploaded files stay in memory, apart from the marketplace's records.
 */
import { Hono } from 'hono';
import type { Marketplace } from '../../../sandbox/marketplace.ts';
import { Channel, chunk } from './channel.ts';
import { createDatabase, type Message } from './database.ts';

/** Whether the chat's cloud answers at this address, and not the marketplace. */
export const isCloud = (url: string) => /^https:\/\/[a-z]+\.googleapis\.com\//.test(url);

/** Where the cloud project keeps its files. */
export const BUCKET = 'made-up.example';

const HOUR = 3600;
const coded = (part: object) => btoa(JSON.stringify(part));

/** The cloud that keeps the chat, as its real client asks for it. The marketplace has its records. */
export function cloudServers({ state, cloud }: Marketplace) {
  const servers = new Hono();
  const database = createDatabase(cloud);
  const lines = new Map<string, { channel: Channel; hear(message: Message): void; end(): void }>();

  // Serves two calls, told apart by the body: an ID token is looked up for its user, while a
  // custom token is exchanged for an ID token that lasts an hour.
  servers.post('/v1/:call{accounts:.+}', async (c) => {
    const { token = '', idToken } = await c.req.json<{ token?: string; idToken?: string }>();
    if (idToken) {
      const [, claims = ''] = idToken.split('.');
      return c.json({ users: [{ localId: JSON.parse(atob(claims)).sub }] });
    }
    const user = state.cloud.users[token];
    if (!user) return c.json({ error: { code: 400, message: 'INVALID_CUSTOM_TOKEN' } }, 400);
    const now = Math.floor(Date.now() / 1000);
    const claims = { sub: user, user_id: user, iat: now, exp: now + HOUR };
    const signedIn = [coded({ alg: 'RS256' }), coded(claims), 'signature'].join('.');
    return c.json({ idToken: signedIn, refreshToken: 'refresh', expiresIn: String(HOUR) });
  });

  servers.post('/google.firestore.v1.Firestore/:call/channel', async (c) => {
    const form = new URLSearchParams(await c.req.text());
    let line = lines.get(c.req.query('SID') ?? '');
    const isNew = !line;
    if (!line) {
      const channel = new Channel();
      // The client puts its headers into the form, one to a line. They are read only when the line
      // opens, so the right to read stays as it was then.
      const mayRead = /^authorization:bearer ./im.test(form.get('headers') ?? '');
      const isListening = c.req.param('call') === 'Listen';
      const { send } = channel;
      line = { channel, ...(isListening ? database.listen(send, mayRead) : database.write(send)) };
      lines.set(channel.id, line);
    }
    // Messages are numbered from 0, as req0___data__ and req1___data__; the first gap ends them.
    // Answers given meanwhile are kept in the channel, even if no GET is open yet.
    for (let count = 0; form.has(`req${count}___data__`); count += 1) {
      line.hear(JSON.parse(form.get(`req${count}___data__`) ?? ''));
    }
    const { id, last } = line.channel;
    // A new line tells its id, which comes back as SID. Later posts tell the number of the last
    // answer: after three it is [1,3,0], sent with its length 7 before it.
    return c.text(chunk(isNew ? [[0, ['c', id, '', 8, 12, 30_000]]] : [1, last, 0]));
  });
  servers.get('/google.firestore.v1.Firestore/:call/channel', (c) => {
    const { SID = '', AID, TYPE } = c.req.query();
    const line = lines.get(SID);
    if (!line) return c.text('Unknown SID', 400);
    if (TYPE !== 'terminate') {
      // AID is the last answer the client heard. With 3 heard of 5, the fourth and fifth come
      // again.
      return c.body(line.channel.follow(Number(AID)), 200, { 'transfer-encoding': 'chunked' });
    }
    // Stops the line's source first, so that nothing more is sent once the stream is closed.
    line.end();
    line.channel.end();
    lines.delete(SID);
    return c.text('');
  });

  const files = new Map<string, { type: string; bytes: Uint8Array<ArrayBuffer> }>();
  const about = (name: string) => ({ name, bucket: BUCKET, downloadTokens: 'token' });

  servers.post(`/v0/b/${BUCKET}/o`, async (c) => {
    if (!c.req.header('authorization')) return c.json({ error: { code: 403 } }, 403);
    const name = c.req.query('name') ?? '';
    files.set(name, lastPart(new Uint8Array(await c.req.arrayBuffer())));
    return c.json(about(name));
  });
  servers.get(`/v0/b/${BUCKET}/o/:name`, (c) => {
    const name = c.req.param('name');
    const file = files.get(name);
    if (!file) return c.json({ error: { code: 404 } }, 404);
    if (c.req.query('alt') !== 'media') return c.json(about(name));
    return c.body(file.bytes, 200, { 'content-type': file.type });
  });

  return servers;
}

/** Of a form whose first part tells about the file, and whose last one is the file. */
function lastPart(form: Uint8Array<ArrayBuffer>) {
  // One character for each byte, so that positions found in the text also hold for the bytes.
  const text = new TextDecoder('latin1').decode(form);
  const [boundary = ''] = text.split('\r\n', 1);
  // Looks past the boundary that opens the form, to the one before the second part. The 4 skips
  // the line breaks that end that part's headers.
  const head = text.indexOf(boundary, boundary.length);
  const start = text.indexOf('\r\n\r\n', head) + 4;
  const type = /content-type: (.*)/i.exec(text.slice(head, start))?.[1]?.trim() ?? '';
  return { type, bytes: form.slice(start, text.lastIndexOf(`\r\n${boundary}--`)) };
}
