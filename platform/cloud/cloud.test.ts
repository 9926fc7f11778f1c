import { initializeApp } from 'firebase/app';
import { disableNetwork, getDocsFromCache, getFirestore } from 'firebase/firestore';
import { openMarketplace } from '../../testing/marketplace';
import { until } from '../../testing/until';
import { config } from '../app/config';
import { holdFile } from '../files/heldFiles';
import { wait } from '../timing/wait';
import {
  type CloudApp,
  type CloudDb,
  type CloudUser,
  type Doc,
  type Query,
  SERVER_TIME,
} from './cloud.types';
import { cloudApps as realApps } from './firebaseCloud';
import { createDb } from './firebaseDb';
import { cloudApps } from './marketCloud/apps';

/**
 * Part of every app name made here. `create` throws for a name that is taken, and no test gives
 * one back, so the number only rises.
 */
let count = 0;

/** The stand-in's app, its marketplace, and the token with which the seller signs in. */
async function openStandIn() {
  const market = openMarketplace();
  const headers = { authorization: `Bearer ${market.signIn()}` };
  const answer = await market.app.request('/api/firebase-chat-custom-token', { headers });
  const { data } = (await answer.json()) as { data: { token: string } };
  return { market, token: data.token, ...cloudApps.create(`test ${++count}`, {}) };
}

/**
 * For tests that aren't about the sign-in itself; the database refuses to read before it.
 */
async function signedIn() {
  const cloud = await openStandIn();
  await cloud.auth.signIn(cloud.token);
  return cloud;
}

/** The real client answers from its memory when it may not use the network. */
async function realClient(): Promise<CloudDb> {
  // The project's name is made up, which does no harm as long as the network is switched off
  // before the first query.
  const db = getFirestore(initializeApp({ projectId: 'test' }, `test ${++count}`));
  await disableNetwork(db);
  // `createDb` reads from the server by default, which would fail here, so `get` is pointed at the
  // cache.
  return createDb(db, getDocsFromCache);
}

/** Listens, and keeps what it is told. */
function listen(db: CloudDb, query: Query) {
  // Each delivery is kept as an entry of its own, so a test can tell one delivery with no records,
  // [[]], from no delivery at all, [].
  const [results, failures]: [Doc[][], Error[]] = [[], []];
  const stop = db.listen(
    query,
    (docs) => results.push(docs),
    (error) => failures.push(error),
  );
  return { results, failures, stop };
}

const path = ['room-conversation'];

describe.each([
  ['the stand-in', async () => (await signedIn()).db],
  ['the real client', realClient],
])('%s', (_name, open) => {
  test('the first delivery comes later, also when it is empty', async () => {
    const { results, stop } = listen(await open(), { path: ['nothing'] });
    // Checked without a wait in between: a delivery from inside `listen` would already be in the
    // list.
    expect(results).toEqual([]);
    await until(() => results.length > 0);
    expect(results).toEqual([[]]);
    stop();
  });

  test('an own write shows at once where it fits, and to nobody who has stopped', async () => {
    const db = await open();
    const one = { members: ['a'], name: 'One', at: SERVER_TIME };
    const fitting = listen(db, { path, where: [['members', 'array-contains', 'a']] });
    const other = listen(db, { path, where: [['name', '==', 'Other']] });
    await until(() => fitting.results.length > 0 && other.results.length > 0);
    // Not awaited, since without a network the real client's promise stays open until the server
    // confirms the write.
    void db.add(path, one);
    await until(() => fitting.results.length > 1);
    // Entry 0 is the empty first delivery and entry 1 the own write, whose time is still null
    // because no server has set it.
    expect(fitting.results[1]).toEqual([{ id: expect.any(String), data: { ...one, at: null } }]);
    expect(other.results).toEqual([[]]);

    fitting.stop();
    const before = fitting.results.length;
    // This record fits both queries: its members still hold 'a' and its name is now 'Other'. Once
    // `other` has heard of it, a listener that was still attached for `fitting` would have heard
    // too.
    void db.add(path, { ...one, name: 'Other' });
    await until(() => other.results.length > 1);
    expect(fitting.results).toHaveLength(before);
    other.stop();
  });

  test('several records change at once', async () => {
    const db = await open();
    const { results, stop } = listen(db, { path, where: [['test', '==', 'several']] });
    for (const name of ['a', 'b', 'c']) void db.add(path, { name, test: 'several' });
    await until(() => results.at(-1)?.length === 3);
    const before = results.length;
    // 'b' is left out, so the test also shows that only the named records change.
    const changed = results.at(-1)?.filter(({ data }) => data.name !== 'b') ?? [];
    const ids = changed.map(({ id }) => id);
    void db.updateAll(path, ids, { read: true });
    await until(() => results.length > before);
    // Looks at the very next delivery and not at the latest: both records must be changed in it
    // already, with no state between where only one is.
    const read = results[before]?.filter(({ data }) => data.read).map(({ id }) => id);
    expect(read?.toSorted()).toEqual(ids.toSorted());
    stop();
  });

  // The expected keys belong to the three records below. 'a' has no `read`, so a search for false
  // finds 'b' alone. 'b' has no `at`, so `newestBy` leaves it out and gives 'c' before 'a'; with a
  // limit of 1 only 'c' remains.
  test.each<[Omit<Query, 'path'>, string[]]>([
    [{ where: [['read', '==', false]] }, ['b']],
    [{ where: [['name', 'in', ['x', 'z']]] }, ['a', 'c']],
    [{ newestBy: 'at' }, ['c', 'a']],
    [{ newestBy: 'at', limit: 1 }, ['c']],
  ])('%j finds %j', async (query, keys) => {
    const db = await open();
    const isTest = ['test', '==', 'query'] as const;
    const records = [
      { key: 'a', name: 'x', at: new Date('2027-01-01') },
      { key: 'b', name: 'y', read: false },
      { key: 'c', name: 'z', at: new Date('2027-01-02'), read: true },
    ];
    const adding = records.map((record) => db.add(path, { ...record, test: 'query' }));
    // Without the network the real client never says that they are stored.
    await Promise.race([Promise.all(adding), wait(200)]);
    // The added condition keeps the search to the records of this test. `where` comes after
    // `...query` in the call below, or the case's own conditions would replace the joined list.
    const where: Query['where'] = [[...isTest], ...(query.where ?? [])];
    const found = (await db.get({ path, ...query, where })).map(({ data }) => data.key);
    // Without `newestBy` the records come by their generated ids, so only the set of keys can be
    // compared, not their order.
    expect(query.newestBy ? found : found.toSorted()).toEqual(keys);
  });
});

test.each([
  ['the stand-in', cloudApps],
  ['the real client', realApps],
])('%s: a name is taken once, and tells later that nobody is signed in', async (_name, apps) => {
  const name = `test ${++count}`;
  const options = { projectId: 'test', apiKey: 'test', storageBucket: 'test' };
  const app = apps.create(name, options);
  expect(apps.find(name)).toBe(app);
  expect(() => apps.create(name, options)).toThrow('exists');
  const users: unknown[] = [];
  const stop = app.auth.onChange((user) => users.push(user));
  // The callback may not run inside `onChange`; the null for "nobody" follows later, and just
  // once.
  expect(users).toEqual([]);
  await until(() => users.length > 0);
  expect(users).toEqual([null]);
  stop();
});

/** A project of the real cloud, where the settings name one and `CLOUD_TOKEN` signs a seller in. */
async function openProject(): Promise<CloudApp & { token: string }> {
  const app = realApps.create(`test ${++count}`, {
    projectId: config('FIREBASE_CORE_PROJECT_ID'),
    apiKey: config('FIREBASE_CORE_API_KEY'),
  });
  // The '' is only there for the type: this project joins the list below only when the variable
  // has a text.
  return { token: process.env.CLOUD_TOKEN ?? '', ...app };
}
const projects: [string, () => Promise<CloudApp & { token: string }>][] = [
  ['the stand-in', openStandIn],
];
if (process.env.CLOUD_TOKEN) projects.push(['the real project', openProject]);

describe.each(projects)('%s', (_name, open) => {
  test('the sign-in is told, and nothing is read before it or after its end', async () => {
    const { auth, db, token } = await open();
    const users: (CloudUser | null)[] = [];
    const stop = auth.onChange((user) => users.push(user));
    expect(users).toEqual([]);
    await expect(db.get({ path })).rejects.toThrow('permission');
    // A failed sign-in must not count as a change. If it did, the list of users at the end would
    // hold a further entry.
    await expect(auth.signIn('another')).rejects.toThrow();
    const { user } = await auth.signIn(token);
    const mine: Query['where'] = [['userId', 'array-contains', user.uid]];
    const rooms = listen(db, { path: ['room-users'], where: mine });
    await until(() => rooms.results.length > 0);
    await auth.signOut();
    // Signing out ends a running listener with an error, which arrives through its `fail`
    // callback.
    await until(() => rooms.failures.length > 0);
    // The first null is the state at the time of subscribing, the second comes from signing out.
    expect(users).toEqual([null, user, null]);
    stop();
  });

  test('a write gets the time of the server; one that is refused changes nothing', async () => {
    const { auth, db, token } = await open();
    await auth.signIn(token);
    // A real project keeps the records of earlier runs, so the time in the id keeps them out of
    // this query.
    const roomId = `test ${Date.now()}`;
    const { results, stop } = listen(db, { path, where: [['roomId', '==', roomId]] });
    await until(() => results.length > 0);
    const { id } = await db.add(path, { roomId, at: SERVER_TIME });
    await until(() => results.length > 2);
    const stored = { id, data: { roomId, at: expect.any(Date) } };
    // Three deliveries: nothing yet, the own write with its time still null, and the same record
    // once the server has set the time.
    expect(results).toEqual([[], [{ id, data: { roomId, at: null } }], [stored]]);
    await expect(db.update([...path, 'no such record'], { roomId })).rejects.toThrow();
    // The refused update must not cause a fourth delivery, not even one with the same content.
    expect(results).toHaveLength(3);
    stop();
  });
});

test('a change that is refused is taken back', async () => {
  const { db, market } = await signedIn();
  const { results, stop } = listen(db, { path, where: [['roomId', '==', 'new']] });
  const { id } = await db.add(path, { roomId: 'new' });
  await until(() => results.at(-1)?.length === 1);
  // From here on the marketplace answers a change of a record with the refusal 'No', while the
  // record added above stays stored.
  market.control.route({ method: 'PATCH', path: '/cloud/records/*', refuse: 'No' });
  const changing = db.update([...path, id], { read: true });
  // The update isn't awaited yet, so this sees the change shown ahead of the answer. After the
  // refusal the record must be back without `read`.
  expect(results.at(-1)).toEqual([{ id, data: { roomId: 'new', read: true } }]);
  await expect(changing).rejects.toThrow('No');
  expect(results.at(-1)).toEqual([{ id, data: { roomId: 'new' } }]);
  stop();
});

test('a thousand changes are written in one request and heard with a few', async () => {
  const { db, market } = await signedIn();
  const ids = Array.from({ length: 1000 }, (_, at) => `message-${at}`);
  // Written straight into the marketplace, so the client under test sends nothing for them.
  for (const id of ids) market.cloud.set([...path, id], { roomId: 'full' });
  const { results, stop } = listen(db, { path, where: [['roomId', '==', 'full']] });
  await until(() => results.length > 0);
  expect(results[0]).toHaveLength(1000);
  // Forgets what signing in and the first delivery asked for, so that the counts below cover only
  // the two rounds of changes.
  market.control.clearRequests();
  await db.updateAll(path, ids, { read: true });
  await until(() => results.at(-1)?.every(({ data }) => data.read === true) ?? false);
  // This round happens on the server's side, as a thousand separate changes. The client may not
  // ask once for each: fewer than ten requests must do for both rounds.
  for (const id of ids) market.cloud.set([...path, id], { seen: true });
  await until(() => results.at(-1)?.every(({ data }) => data.seen === true) ?? false);
  const asked = market.control.requests().map(({ method }) => method);
  expect(asked.filter((method) => method === 'PATCH')).toHaveLength(1);
  expect(asked.length).toBeLessThan(10);
  stop();
});

test('a file is stored under an address of its own', async () => {
  const { files, market } = await signedIn();
  // The file is made without a type, so the one expected below has to come from the `type` given
  // to `upload`.
  const uri = holdFile(new File(['isi'], 'nota.pdf'));
  const address = await files.upload('documents/nota.pdf-m4vzhmo0', {
    uri,
    type: 'application/pdf',
  });
  const stored = market.state.files[address.replace('https://files.umkm.example/', '')];
  expect(stored?.type).toBe('application/pdf');
  expect(new TextDecoder().decode(stored?.bytes)).toBe('isi');
});

test('after a break everything that has changed arrives', async () => {
  const { db, market } = await signedIn();
  const { results, stop } = listen(db, { path: ['user-presence'] });
  await until(() => results.length > 0);
  market.act.cloudBreaks();
  market.act.buyerComes('rina');
  // Kept as a promise, because the write can't finish during the break; it is awaited after the
  // cloud has returned.
  const writing = db.add(path, { roomId: 'written meanwhile' });
  // Leaves time for a delivery that shouldn't come, since the check below would otherwise pass too
  // early to mean much.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(results).toEqual([[]]);
  market.act.cloudReturns();
  await until(() => results.length > 1);
  // The buyer's arrival was missed during the break, so it must be caught up in the first delivery
  // after it.
  expect(results[1]).toMatchObject([{ data: { userId: 'buyer-rina', isOnline: true } }]);
  const { id } = await writing;
  expect(market.cloud.one(...path, id)).toEqual({ roomId: 'written meanwhile' });
  stop();
});
