/*
 * Sends requests to the marketplace as the app would and checks the answers together with the
 * records, the outbox and the log behind them. All tests share one marketplace, which is reset
 * before each of them, so a test signs in anew and reads its own mails. The later tests use
 * market.control to make routes misbehave, and rely on a rule being used up after one request.
 */
import { asker } from './ask.ts';
import { createMarketplace } from './marketplace.ts';
import { BANNERS } from './seed/dashboard.ts';
import { FINANCERS } from './seed/loans.ts';

const market = createMarketplace();
/**
 * Sends no token by itself; a test that needs one passes the headers from signedIn.
 */
const ask = asker(market, false);
const signedIn = () => ({ authorization: `Bearer ${market.signIn()}` });

beforeEach(() => market.reset());

test('a registration leads over the e-mailed link to a first sign-in', async () => {
  const email = 'dewi@kriya.example';
  const person = { email, name: 'Dewi Lestari', phone_number: '6281200001111', referal: '' };
  expect(await ask('POST', '/register', person)).toMatchObject({ code: 200, data: { email } });
  // The first e-mail got lost.
  expect(await ask('POST', '/register', person)).toMatchObject({ code: 200, data: { email } });
  // Registering again before the activation sends another mail. Only an activated address is
  // refused, as the end of this test shows.
  expect(market.control.outbox()).toHaveLength(2);

  const credentials = { email, password: 'Kriya2026' };
  // The password is right, but an account that isn't activated gets 202 instead of 200.
  expect((await ask('POST', '/login', credentials)).code).toBe(202);

  const token = market.control.outbox()[0]?.token ?? '';
  // Checking doesn't use the token up: it still activates the account below.
  expect((await ask('POST', '/check-activation', { token })).data).toEqual({
    email,
    activated: false,
  });
  expect((await ask('POST', '/activate-account', credentials, { token: 'x' })).code).toBe(400);
  expect((await ask('POST', '/activate-account', credentials, { token })).code).toBe(200);
  expect((await ask('POST', '/check-activation', { token })).data.activated).toBe(true);
  expect((await ask('POST', '/register', person)).message).toBe('Email anda sudah terdaftar.');

  const { data } = await ask('POST', '/login', credentials);
  const authorization = `Bearer ${data.token}`;
  const profile = await ask('GET', '/seller/profile', undefined, { authorization });
  expect(profile.data).toMatchObject({ email, profile: { name: 'Dewi Lestari' } });
  // There is no company yet, and the key is left out rather than null.
  expect(profile.data).not.toHaveProperty('seller');
});

test('a reset link works once', async () => {
  await ask('POST', '/forgot-password', { email: 'budi@majujaya.example' });
  const token = market.control.outbox()[0]?.token ?? '';
  const password = 'Berubah99';
  expect((await ask('POST', '/reset-password', { password }, { token })).code).toBe(201);
  // The first reset has spent the token, though the password is the same.
  expect((await ask('POST', '/reset-password', { password }, { token })).code).toBe(400);
  expect((await ask('POST', '/login', { email: 'budi@majujaya.example', password })).code).toBe(
    200,
  );
});

test('the completed company stands in the profile, its files among the documents', async () => {
  market.reset('new');
  const headers = signedIn();
  // The area found is itself the district. Province and city are taken from the same record, so
  // that the three belong together.
  const area = (await ask('GET', '/areas?keyword=coblong', undefined, headers)).data.areas[0];
  const form = new FormData();
  const texts = {
    company_name: 'CV Rahayu Catering',
    nik: '3273014507850002',
    npwp_no: '823456789012000',
    nib: '',
    business_entity_type: '2',
    company_category: '1',
    pkp_status: 'false',
    business_activity: 'activity-10',
    business_fields: '',
    address: 'Jl. Dago No. 88',
    province: area.province._id,
    city: area.city._id,
    district: area._id,
    zipcode: '40135',
    company_phone_number: '622212345678',
  };
  for (const [name, value] of Object.entries(texts)) form.append(name, value);
  // The same name twice makes a list in the form, and both must arrive.
  form.append('organizations', 'organization-3');
  form.append('organizations', 'organization-4');
  form.append('identity_file', new File(['photo'], 'ktp.png', { type: 'image/png' }));
  expect((await ask('POST', '/seller/complete-profile', form, headers)).code).toBe(200);

  const { data } = await ask('GET', '/seller/profile', undefined, headers);
  // A form carries only text, so 'false' has to come back as a real false.
  expect(data.seller).toMatchObject({ status: 1, name: 'CV Rahayu Catering', pkp_status: false });
  expect(data.seller.organizations).toHaveLength(2);
  const list = (await ask('GET', '/seller/documents', undefined, headers)).data;
  const card = list.find(({ type }: { type: string }) => type === 'identity_file').data;
  expect(card.doc_number).toBe('3273014507850002');
  // The reference names the file host; the app serves the same path under /files.
  const file = await market.app.request(card.doc_ref.replace('files.umkm.example', '/files'));
  expect(await file.text()).toBe('photo');
});

test('every picture and page that the records name is there', async () => {
  const records = JSON.stringify([market.account(), BANNERS, FINANCERS]);
  // Takes what follows the host up to the closing quote: "files.umkm.example/a/b.png" gives
  // "/a/b.png". The set asks for a picture that is named twice only once.
  const paths = new Set(records.match(/(?<=files\.umkm\.example)\/[^"]+/g));
  // Were the pattern to match nothing, the loop would find nothing missing and the test would pass
  // without having checked a file.
  expect(paths.size).toBeGreaterThan(20);
  const missing = [];
  // Misses are collected, so a failure lists all the paths at once.
  for (const path of paths) {
    const file = await market.app.request(`/files${path}`);
    if (!file.ok || (await file.arrayBuffer()).byteLength === 0) missing.push(path);
  }
  expect(missing).toEqual([]);
});

test('nobody reads the seller without a valid token', async () => {
  expect(await ask('GET', '/seller/profile')).toMatchObject({ status: 401, code: 401 });
  const headers = signedIn();
  expect((await ask('GET', '/seller/profile', undefined, headers)).code).toBe(200);
  await ask('POST', '/auth/logout', undefined, headers);
  // The token is the one that worked a moment ago; logging out has ended it.
  expect((await ask('GET', '/seller/profile', undefined, headers)).status).toBe(401);
});

test('a route can refuse, fail, drop out or answer without data, for a while', async () => {
  const headers = signedIn();
  const profile = () => ask('GET', '/seller/profile', undefined, headers);
  // Each rule holds for one matching request, so every call of profile() meets just the rule set
  // before it.
  const rule = { method: 'GET', path: '/seller/:any', times: 1 };

  market.control.route({ ...rule, refuse: 'Sedang sibuk' });
  expect(await profile()).toMatchObject({ status: 200, code: 400, message: 'Sedang sibuk' });
  market.control.route({ ...rule, status: 502 });
  expect(await profile()).toMatchObject({ status: 502, code: 502 });
  market.control.route({ ...rule, drop: true });
  await expect(profile()).rejects.toThrow('Network Error');
  market.control.route({ ...rule, withoutData: true });
  expect(await profile()).toMatchObject({ code: 200, data: undefined });
  market.control.route({ ...rule, data: { seller: { status: 5 }, roles: null } });
  // The given data is merged into the real answer in depth: the status is replaced while the
  // company's name stays, and null replaces the roles.
  expect((await profile()).data).toMatchObject({
    email: 'budi@majujaya.example',
    seller: { status: 5, name: 'PT Maju Jaya Sentosa' },
    roles: null,
  });
  // The last rule is spent, so the route answers as usual again.
  expect((await profile()).data.email).toBe('budi@majujaya.example');
});

test('a refusal has an HTTP status apart from its code; a lost answer leaves the work done', async () => {
  const headers = signedIn();
  const flag = () => ask('PUT', '/seller/profile/flagging', { flagging: 'seen' }, headers);
  const rule = { method: 'PUT', path: '/seller/profile/flagging', times: 1 };
  // The HTTP status is 400 while the code in the body is 900, so a caller can't take one for the
  // other.
  const used = { refuse: 'Voucher habis', code: 900, status: 400, meta: { status: 900 } };
  market.control.route({ ...rule, ...used });
  expect(await flag()).toMatchObject({ status: 400, code: 900, message: 'Voucher habis' });
  // The refusal came instead of the work, so the flag isn't stored.
  expect(market.account().user.seller?.flagging).not.toContain('seen');

  // With 'after' the request is carried out and only its answer is lost. The caller sees a network
  // error although the flag is stored.
  market.control.route({ ...rule, drop: 'after' });
  await expect(flag()).rejects.toThrow('Network Error');
  expect(market.account().user.seller?.flagging).toContain('seen');
});

test('the log shows what was asked, never a secret; an unknown request is named', async () => {
  // Keeps the expected warning out of the test's output and records it for the check below.
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await ask('POST', '/login', { email: 'budi@majujaya.example', password: 'Rahasia123' });
  const unknown = await ask('PUT', '/seller/nowhere', {});
  expect(unknown.message).toContain('PUT /api/seller/nowhere');
  expect(warn).toHaveBeenCalledWith(unknown.message);
  warn.mockRestore();

  const log = market.control.requests();
  expect(log[0]).toMatchObject({
    method: 'POST',
    path: '/login',
    body: { email: 'budi@majujaya.example', password: '***' },
  });
  // Searches the whole log as text, so a password or token would be noticed in whatever field it
  // stood.
  expect(JSON.stringify(log)).not.toMatch(/Rahasia123|Bearer/);
});
