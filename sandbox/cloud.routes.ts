/*
 * Serves the cloud's records, changes and files over HTTP. Apart from `/sign-in`, which takes its
 * token from the body, each route first has `caller` turn the bearer token into a user. Writes go
 * through `cloud.set`, which tells the open `/changes` streams the name of the collection; a
 * client then reads the records again. What a read returns is narrowed by `mayRead`.
 */
import { type Context, Hono } from 'hono';
import type { Doc, Fields } from '../platform/cloud/cloud.types.ts';
import { renewRoom } from './chatRoom.ts';
import { keepFile } from './files.ts';
import { input } from './input.ts';
import type { Env, Marketplace } from './marketplace.ts';
import { applyRules, broken, logRequests } from './middleware.ts';
import { Refusal } from './reply.ts';

/** The service that keeps the chat's records and files; a custom token is the sign-in to it. */
export function cloudRoutes(market: Marketplace) {
  const { cloud } = market;
  const routes = new Hono<Env>();
  routes.use(logRequests(market), applyRules(market), async (_c, next) => {
    // Checked on each request, so it stops new ones only. Streams that are already open are ended
    // by `breakOff` through their `end`.
    if (market.state.cloud.isBroken) throw broken;
    await next();
  });

  const userOf = (token?: string) => {
    const user = token && market.state.cloud.users[token];
    if (!user) throw new Refusal('Missing or insufficient permissions', 401);
    return user;
  };
  const caller = (c: Context) => userOf(c.req.header('authorization')?.replace(/^Bearer /, ''));

  routes.post('/sign-in', async (c) => {
    const { token } = await input(c, { token: 'text' });
    return c.json({ uid: userOf(token) });
  });

  // A line for each change, with the collection that has it; what it holds now is asked for.
  routes.get('/changes', (c) => {
    caller(c);
    const encoder = new TextEncoder();
    let stop: (() => void) | undefined;
    const events = new ReadableStream<Uint8Array>({
      start(stream) {
        const tell = (line: string) => stream.enqueue(encoder.encode(`${line}\n\n`));
        // Stops the watch before closing, because a later change would otherwise write to a closed
        // stream, which throws.
        const end = () => {
          stop?.();
          stream.close();
        };
        stop = cloud.watch({ change: (collection) => tell(`data: ${collection}`), end });
        // A line that begins with a colon is a comment in an event stream, and clients skip it. It
        // goes out after the watch is set, so whoever has received it hears the changes that
        // follow.
        tell(': open');
      },
      cancel: () => stop?.(),
    });
    return c.body(events, 200, { 'content-type': 'text/event-stream' });
  });

  routes.get('/records/*', (c) => {
    const [user, collection] = [caller(c), pathIn(c)];
    const asked = Object.entries(c.req.query());
    // Query values are text and compared strictly, so a field that holds a number or boolean never
    // matches. Without a query the whole collection passes on to `mayRead`.
    const found = cloud
      .all(...collection)
      .filter(({ data }) => asked.every(([field, value]) => data[field] === value));
    return c.json(found.filter((doc) => mayRead(user, collection, doc)));
  });
  routes.put('/records/*', async (c) => {
    caller(c);
    const path = pathIn(c);
    // A path of two parts, such as `room-users/abc`, names a top-level record; a message's path
    // has four and is refused below.
    const fields = await c.req.json<Fields>();
    // The marketplace writes the messages.
    if (path.length > 2) throw new Refusal('Missing or insufficient permissions', 422);
    cloud.set(path, fields);
    // The room's preview is renewed before the answer is read, so the answer already shows the
    // newest message.
    if (path[0] === 'room-users') renewRoom(cloud, String(fields.roomId));
    return c.json([{ id: path.at(-1), data: cloud.one(...path) }]);
  });
  // Changes the named records of a collection alike: all of them or none.
  routes.patch('/records/*', async (c) => {
    caller(c);
    const collection = pathIn(c);
    const { ids, change } = await c.req.json<{ ids: string[]; change: Fields }>();
    const paths = ids.map((id) => [...collection, id]);
    // All ids are looked up before the first write, so one unknown id leaves every record as it
    // was. An empty list passes and answers with an empty list.
    if (!paths.every((path) => cloud.one(...path))) {
      throw new Refusal('No document to update', 422);
    }
    for (const path of paths) cloud.set(path, change);
    return c.json(ids.map((id) => ({ id, data: cloud.one(...collection, id) })));
  });

  routes.post('/files', async (c) => {
    caller(c);
    const { file, name, type } = await input(c, { file: 'file', name: 'text', type: 'text?' });
    const named = new File([file], name, { type });
    // `keepFile` gives host and path without a scheme, so it is added here.
    return c.json({ address: `https://${await keepFile(market, named)}` });
  });

  /** A room is its members' alone. One whose record is still to come belongs to who opens it. */
  function mayRead(user: string, collection: string[], { data }: Doc) {
    const [first = '', conversation] = collection;
    if (first === 'user-presence') return true;
    // A message carries no room of its own here: for `room-conversation/abc/messages` the room is
    // read from the record `abc`. For a top-level collection it is the record's own `roomId`.
    const { roomId } = conversation ? (cloud.one(first, conversation) ?? {}) : data;
    const rooms = cloud.all('room-users').filter((room) => room.data.roomId === roomId);
    return rooms.length === 0 || rooms.some((room) => membersOf(room).includes(user));
  }

  return routes;
}

/**
 * Splits before decoding, so that an encoded slash stays within its id.
 */
const pathIn = (c: Context) =>
  c.req.path.replace('/cloud/records/', '').split('/').map(decodeURIComponent);

const membersOf = ({ data }: Doc): unknown[] => (Array.isArray(data.userId) ? data.userId : []);
