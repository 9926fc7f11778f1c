/*
 * Drives the wizard through the whole app against a simulated marketplace. A test opens the app,
 * presses and types by visible labels, and then inspects the screen, the store, the kept files or
 * the requests that the market has recorded. `openGate` starts with a new seller; other tests open
 * as one who already has documents. Drafts mostly enter through `saveDraft`, which spares the
 * typing, and `control.route` makes chosen requests slow, lost or refused. Store changes from
 * outside the screen run inside `act`, so React has rendered them before the next look.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { onNotificationNavigate } from '../../app/push/taps';
import { nav } from '../../core/navigation/navigation';
import { LOGIN_STATE } from '../../core/session/actions';
import { getProfile, saveDraft } from '../../core/session/profile';
import { setLogoutUser } from '../../core/session/signIn';
import { NETWORK_ERROR } from '../../foundation/errors';
import { withValues } from '../../foundation/form/formReducer';
import { files } from '../../platform/files/files';
import { keptFiles } from '../../platform/files/keptFiles';
import { media } from '../../platform/files/media';
import { browserPage } from '../../platform/web/browserPage';
import { newSeed } from '../../sandbox/seed/accounts';
import { fileOf, openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';
import { getDocumentList } from '../documents/actions';
import { checkNib } from './actions';
import { toDraft } from './form/draft';
import { FIELDS } from './form/fields';
import type { CompletionDraft, CompletionForm } from './types';

/**
 * `getBy` throws when no field or more than one has the placeholder, so reading a value also
 * proves that the field is on the screen.
 */
const value = (placeholder: string) => screen.getByPlaceholderText(placeholder).props.value;
const isChosen = (name: string) => screen.queryByRole('radio', { name, checked: true }) !== null;

/** The gate of a new seller, from which the wizard opens as often as wanted. */
async function openGate() {
  const app = await openApp('gate', { signedIn: true, seed: 'new' });
  await app.waitFor('Persiapkan Data');
  return app;
}

async function keptPhoto(name: string) {
  // The device is given one picker answer, which `pick` then takes. `keep` returns the address
  // under which the file is stored, so the draft names a file that can really be read or deleted.
  openDevice([fileOf(name, 'image/jpeg')]);
  const [picked] = (await files.pick({ types: ['images'] })) ?? [];
  const uri = picked ? await files.keep(picked) : '';
  // The size is written here and not read from the file; the test of the handed-in data expects
  // this 10 in `nib_file`.
  return { uri, name, type: 'image/jpeg', size: 10 };
}

/** What a seller has entered who only has to press "Kirim". */
async function wholeDraft() {
  // With `steps` true the draft opens on the second page, where 'Kirim' is. The phone number has
  // no country code: 81234567 goes out as 6281234567.
  const form = withValues<CompletionForm>(FIELDS, {
    steps: true,
    accepted: true,
    hasNib: true,
    isNIBLifetime: true,
    companyName: 'Toko Maju Jaya',
    ktpInfo: '3175070101900001',
    npwpInfo: '101234567890000',
    nibInfo: '1234567890123',
    ktpImage: await keptPhoto('ktp.jpg'),
    npwpImage: await keptPhoto('npwp.jpg'),
    nibImage: await keptPhoto('nib.jpg'),
    organizationType: 'pt',
    companyType: 'micro',
    companyStatus: 'pkp',
    selOrgActivity: { value: 'activity-1', label: 'Perdagangan Besar' },
    address: 'Jl. Melati 1',
    phoneCompany: '81234567',
    selArea: {
      label: 'Jawa Barat, Kota Bandung, Coblong',
      value: {
        district_id: 'kota-bandung-coblong',
        city_id: 'kota-bandung',
        province_id: 'jawa-barat',
        zipcodes: ['40132'],
      },
    },
    selZipcode: { value: '40132', label: '40132' },
  });
  return toDraft(form);
}

test('the documents and entries of one seller never reach the next one', async () => {
  const app = await openApp('gate', { signedIn: true });
  const { market, store } = app;
  market.state.accounts.push(...newSeed());
  await act(async () => {
    // Fills three places from which something could leak: the loaded documents, the register's
    // answer and the saved draft with its photos.
    await store.dispatch(getDocumentList());
    await store.dispatch(checkNib({ nib: '9120304056781' }));
    store.dispatch(saveDraft(await wholeDraft()));
  });
  // The address has to be read before signing out, since the draft that holds it goes then.
  const photo = String((store.getState().core.data as CompletionDraft).ktpImage?.uri);

  await act(async () => store.dispatch(setLogoutUser()));
  await expect(files.read(photo)).rejects.toThrow('File tidak ditemukan');
  const token = market.signIn('siti@rahayu.example');
  await act(async () => store.dispatch(LOGIN_STATE.SUCCESS({ token })));
  await app.press('Selanjutnya');
  await app.press('Tidak');
  expect(value('Masukkan Nama Perusahaan')).toBe('');
  expect(value('Masukkan Nomor KTP')).toBe('');
  expect(value('101234567890000')).toBe('');
  expect(screen.getAllByText('Klik untuk upload gambar')).toHaveLength(2);
});

test('photos leave the device as the seller signs out, also one chosen meanwhile, and no earlier', async () => {
  // Another tab's draft may name it.
  const { uri } = await keptPhoto('ktp.jpg');
  const app = await openGate();
  await act(async () => {
    app.store.dispatch(saveDraft(await wholeDraft()));
    app.store.dispatch(saveDraft({}));
  });
  // One photo kept before the app opened and three from the draft make four. Replacing the draft
  // by an empty one has deleted none.
  expect(await keptFiles.addresses()).toHaveLength(4);
  expect(await keptFiles.addresses()).toContain(uri);

  await app.press('Selanjutnya');
  await app.press('Tidak');
  await app.type('Masukkan Nomor KTP', '3175070101900001');
  // This promise keeps the gallery open across the sign-out: the file arrives once the seller is
  // gone, when the clean-up may already have run.
  const choice = Promise.withResolvers<File[]>();
  Object.assign(browserPage, { chooseFiles: () => choice.promise });
  await app.press('Klik untuk upload gambar');
  await app.press('Galeri');
  await act(async () => app.store.dispatch(setLogoutUser()));
  choice.resolve([fileOf('ktp.jpg', 'image/jpeg')]);
  // Gives the late file time to pass through; an immediate look could find the list empty before
  // it was ever kept.
  await settle(50);
  expect(await keptFiles.addresses()).toEqual([]);
});

test('a draft that is opened again in the same run keeps every answer', async () => {
  const app = await openGate();
  await act(async () => {
    await app.store.dispatch(getDocumentList());
    app.store.dispatch(saveDraft(await wholeDraft()));
  });
  const loads = () => app.market.control.requests('/seller/documents');
  const before = loads().length;
  await app.press('Selanjutnya');
  await app.waitFor('Alamat Perusahaan/Toko');
  // The documents come back, and with them what the server knows.
  await settle(200);
  // Proves that the documents were fetched again on opening; otherwise the kept answers below
  // would say nothing about the merge.
  expect(loads().length).toBeGreaterThan(before);
  expect(value('Masukkan Alamat')).toBe('Jl. Melati 1');
  expect(isChosen('PKP')).toBe(true);
  await app.press('Sebelumnya');
  expect(isChosen('Ya')).toBe(true);
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Maju Jaya');
});

test('a draft from before the last day of a licence was asked for opens on the first page', async () => {
  const app = await openGate();
  // `steps` is still true in this draft. The missing answer outweighs it, or 'Seumur Hidup' would
  // not be there to press.
  const draft = { ...(await wholeDraft()), isNIBLifetime: undefined };
  await act(async () => app.store.dispatch(saveDraft(draft)));
  await app.press('Selanjutnya');
  await app.press('Seumur Hidup');
  await app.press('Selanjutnya');
  await app.press('Kirim');
  await app.waitForRoute('finishComplete');
});

test('a first draft counts no more once the data were handed in on another phone', async () => {
  const app = await openGate();
  await act(async () => app.store.dispatch(saveDraft(await wholeDraft())));
  // Writing the seller into the market's account stands for the hand-in elsewhere; this app learns
  // of it through `getProfile`.
  app.market.account().user.seller = {
    _id: 'seller-1',
    name: 'Toko Sari',
    status: 4,
    flagging: [],
  };
  await act(async () => app.store.dispatch(getProfile()));
  await act(async () => nav.navigate('complete'));
  await app.press('Tidak');
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Sari');
  // The draft had 3175070101900001 here; an empty field shows that it was dropped, not merely
  // overruled by the seller's name.
  expect(value('Masukkan Nomor KTP')).toBe('');

  // What is entered from then on stays.
  await app.type('Masukkan Nomor KTP', '3175070101900009');
  await app.press('Kembali');
  await act(async () => nav.navigate('complete'));
  await app.waitFor('KTP Pemilik Perusahaan');
  expect(value('Masukkan Nomor KTP')).toBe('3175070101900009');
});

test('an open wizard takes over what another tab has stored', async () => {
  const app = await openGate();
  await act(async () => nav.navigate('complete'));
  await app.press('Tidak');
  await app.type('Masukkan Nama Perusahaan', 'Toko Rahayu');
  await app.type('101234567890000', '101234567890000');
  const own = app.store.getState().core.data as CompletionDraft;
  const { formDoc, ktpImage } = await wholeDraft();
  const companyName = formDoc?.companyName;
  // Starts from this wizard's own draft and changes two things, the photo and the name, as if
  // another tab had saved. The tax number stays the same in both, so it must survive.
  const stored = { ...own, ktpImage, formDoc: { ...own.formDoc, companyName } };
  await act(async () => app.store.dispatch(saveDraft(stored)));
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Maju Jaya');
  expect(value('101234567890000')).toBe('101234567890000');
  expect(screen.getAllByText('Klik untuk upload gambar')).toHaveLength(1);

  // It writes nothing of its own accord, and then only what is entered in it.
  expect(app.store.getState().core.data).toBe(stored);
  await app.type('Masukkan Nomor KTP', '3175070101900001');
  // The new number joins the other tab's name and photo: writing back an older copy of the whole
  // form would lose them.
  expect(app.store.getState().core.data).toMatchObject({
    ktpImage,
    formDoc: { companyName, ktpInfo: { value: '3175070101900001' } },
  });
});

test('what the seller types while the documents load stays', async () => {
  const app = await openApp('gate', { signedIn: true });
  await act(async () => app.store.dispatch(getDocumentList()));
  // The wizard asks again on opening, whatever was loaded above; the delay of a second leaves room
  // for typing in between.
  app.market.control.route({ method: 'GET', path: '/seller/documents', delayMs: 1000, times: 2 });
  await act(async () => nav.navigate('complete'));
  await app.press('Tidak');
  await app.type('Masukkan Nama Perusahaan', 'Toko Baru');
  // Still empty, so the name was typed before the reply arrived.
  expect(value('Masukkan Nomor KTP')).toBe('');
  const hasNumber = () => expect(value('Masukkan Nomor KTP')).toMatch(/^\d{16}$/);
  // `waitFor` gives up after one second by default, too soon for a reply that takes that long.
  await waitFor(hasNumber, { timeout: 5000 });
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Baru');
  expect(isChosen('Tidak')).toBe(true);
});

test('a seller who corrects the data before any documents have loaded finds them all the same', async () => {
  const app = await openApp('help', { signedIn: true });
  const rule = { method: 'GET', path: '/seller/documents', withoutData: true, times: 1 };
  app.market.control.route(rule);
  // This load uses up the single reply without data, so the wizard's own request gets the real
  // documents.
  await act(async () => app.store.dispatch(getDocumentList()));
  await act(async () => nav.navigate('complete'));
  await app.waitFor('KTP Pemilik Perusahaan');
  expect(value('Masukkan Nomor KTP')).toMatch(/^\d{16}$/);
});

test('documents that a lost connection kept back come with "Coba Lagi"', async () => {
  const app = await openApp('help', { signedIn: true });
  app.market.control.route({ method: 'GET', path: '/seller/documents', drop: true });
  await act(async () => nav.navigate('complete'));
  await app.press('Tidak');
  await app.type('Masukkan Nama Perusahaan', 'Toko Baru');
  await app.waitFor(/Koneksi Anda terputus/);
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await waitFor(() => expect(value('Masukkan Nomor KTP')).toMatch(/^\d{16}$/));
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Baru');
  expect(app.sees('Coba Lagi')).toBe(false);
});

test('a letter renders one field again', async () => {
  const app = await openGate();
  await app.press('Selanjutnya');
  await app.press('Tidak');
  await app.type('Masukkan Nama Perusahaan', 'Toko');
  const name = screen.getByPlaceholderText('Masukkan Nama Perusahaan');
  const rendered = await rerendersOf(() => userEvent.type(name, 's'));
  // Just these components are compared; others may render unnoticed. The exact list also fails if
  // `FormMain` appears twice.
  const parts = ['App', 'FormMain', 'FormUpload', 'RadioButton', 'Progress', 'HeaderComponent'];
  expect(rendered.filter((part) => parts.includes(part))).toEqual(['FormMain']);
});

test('photos that are gone from the device are asked for again', async () => {
  const app = await openGate();
  const draft = await wholeDraft();
  await files.forget(draft.npwpImage?.uri ?? '');
  await act(async () => app.store.dispatch(saveDraft(draft)));
  await app.press('Selanjutnya');
  await app.waitFor('Foto NPWP');
  expect(screen.getAllByText('Klik untuk upload gambar')).toHaveLength(1);
});

// The purpose joins the id of the account and the field. The last column is the name that
// `npwpImage` must have afterwards.
test.each([
  ['fills the field that it was taken for', 'user-siti npwp', 'npwp.jpg'],
  ['of another seller is dropped', 'user-budi npwp', undefined],
])('a photo that the last run left %s', async (_, purpose, name) => {
  const left = [{ purpose, photo: await keptPhoto('npwp.jpg') }];
  // Hands out the left photo once and then null, as a queue that has run empty.
  Object.assign(media, { left: async () => left.shift() ?? null });
  const app = await openGate();
  // Both photo fields are empty, so a photo that lands in the wrong one would be noticed.
  const draft = { ...(await wholeDraft()), steps: false, ktpImage: null, npwpImage: null };
  await act(async () => app.store.dispatch(saveDraft(draft)));
  await app.press('Selanjutnya');
  await app.waitFor('Foto NPWP');
  await settle(100);
  const { ktpImage, npwpImage } = app.store.getState().core.data as CompletionDraft;
  expect([ktpImage?.name, npwpImage?.name]).toEqual([undefined, name]);
});

test('what a rejected seller has corrected is handed in, though he left in between', async () => {
  openDevice([fileOf('ktp-baru.jpg', 'image/jpeg')]);
  const app = await openApp('payment-status', { signedIn: true });
  const { seller } = app.market.account().user;
  Object.assign(seller ?? {}, { status: 1 });
  app.market.act.adminRejectsCompany();
  // The profile is fetched first, so that the wizard opens knowing of the rejection. Waiting for
  // sixteen digits makes sure that the number is filled in before anything is typed.
  const open = async () => {
    await act(async () => app.store.dispatch(getProfile()));
    await act(async () => nav.navigate('complete'));
    await app.waitFor('KTP Pemilik Perusahaan');
    await waitFor(() => expect(value('Masukkan Nomor KTP')).toMatch(/^\d{16}$/));
  };
  await open();
  await app.type('Masukkan Nomor KTP', '3175070101900009');
  await app.press('Hapus gambar');
  await app.press('Klik untuk upload gambar');
  await app.press('Galeri');
  await settle(100);
  await app.press('Kembali');

  await open();
  // `open` is content with any sixteen digits, the old or the corrected ones; half a second more
  // lets the server's documents arrive, which must not overwrite the correction.
  await settle(500);
  expect(value('Masukkan Nomor KTP')).toBe('3175070101900009');
  // Nothing is deleted before the new ones are there.
  expect(app.market.account().documents[0]?.data?.doc_ref).not.toMatch(/ktp-baru/);
  await app.press('Selanjutnya');
  await app.type('Masukkan Alamat', 'Jl. Melati 1');
  await app.press('Kirim');
  await app.waitForRoute('finishComplete');
  const sent = app.market.control.requests('/seller/complete-profile').at(-1)?.body;
  // Corrected and untouched fields go out together: the name was never typed and comes from what
  // the server had.
  expect(sent).toMatchObject({
    nik: '3175070101900009',
    identity_file: { name: 'ktp-baru.jpg' },
    address: 'Jl. Melati 1',
    company_name: seller?.name,
  });

  // What is handed in is the marketplace's from then on.
  Object.assign(app.market.account().user.seller ?? {}, { address: 'Jl. Mawar 2' });
  app.market.act.adminRejectsCompany();
  await app.press('Ke Dashboard');
  await open();
  await app.press('Selanjutnya');
  // 'Jl. Melati 1' here would mean that the draft had outlived its hand-in.
  expect(value('Masukkan Alamat')).toBe('Jl. Mawar 2');
});

test('a number that the register doesn’t know opens the fields, and no further check takes anything away', async () => {
  const app = await openGate();
  await app.press('Selanjutnya');
  await app.press('Ya');
  await app.type('Masukkan NIB', '1234567890123');
  await app.press('Cek NIB');
  await app.waitFor('NIB tidak Tedaftar');
  expect(app.sees('Dokumen Wajib')).toBe(false);
  await app.press('Ok');
  await app.waitUntilGone('NIB tidak Tedaftar');
  // The number that was checked is carried over into the document field, though the register
  // doesn't know it.
  expect(value('Masukkan Nomor Induk Berusaha (NIB)')).toBe('1234567890123');

  await app.type('Masukkan Nama Perusahaan', 'Toko Sari');
  await app.press('Cek NIB');
  await app.press('Ok');
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Sari');

  await app.type('Masukkan NIB', '9120304056781');
  await app.press('Cek NIB');
  // A known number fills the empty KTP field. The name stays since the seller typed it, while the
  // licence number, carried over by the earlier check, follows the new one.
  await waitFor(() => expect(value('Masukkan Nomor KTP')).toMatch(/^\d{16}$/));
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Sari');
  expect(value('Masukkan Nomor Induk Berusaha (NIB)')).toBe('9120304056781');

  // What the register itself has filled in gives way to another company's.
  const former = value('Masukkan Nomor KTP');
  await app.type('Masukkan NIB', '8120011223344');
  await app.press('Cek NIB');
  // The former number came from the register and was not typed, so the other company's replaces
  // it.
  await waitFor(() => expect(value('Masukkan Nomor KTP')).not.toBe(former));
});

test('a rejected seller who has his number checked again keeps what he has handed in', async () => {
  const app = await openApp('payment-status', { signedIn: true });
  const { documents, user } = app.market.account();
  Object.assign(user.seller ?? {}, { status: 4 });
  const licence = documents.find(({ type }) => type === 'nib_file');
  // Gives the licence on file a number that the register knows, so that the check succeeds and has
  // data to offer.
  Object.assign(licence?.data ?? {}, { doc_number: '9120304056781' });
  await act(async () => app.store.dispatch(getProfile()));
  await act(async () => nav.navigate('complete'));
  await waitFor(() => expect(value('Masukkan NIB')).toBe('9120304056781'));
  await app.press('Cek NIB');
  await settle(500);
  // Makes sure that the check has gone through; without that, unchanged fields would prove
  // nothing.
  expect(app.store.getState().complete.nib).toBe(true);
  expect(value('Masukkan Nama Perusahaan')).toBe(user.seller?.name);
  await app.press('Selanjutnya');
  expect(value('Masukkan Alamat')).toBe(user.seller?.address);
});

test('an answer of the register that comes after "Tidak" changes nothing', async () => {
  const app = await openGate();
  app.market.control.route({ method: 'POST', path: '/check-nib', delayMs: 2000, times: 1 });
  await app.press('Selanjutnya');
  await app.press('Ya');
  await app.type('Masukkan NIB', '9120304056781');
  await app.press('Cek NIB');
  await app.press('Tidak');
  await app.type('Masukkan Nama Perusahaan', 'Toko Sari');
  // Longer than the delay of two seconds, so the late answer has come by now.
  await settle(3000);
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Sari');

  await app.press('Ya');
  // The dropped answer doesn't count as a check: the document fields stay closed until a new one
  // ends.
  expect(app.sees('Dokumen Wajib')).toBe(false);
  await app.type('Masukkan NIB', '912030405');
  // Nine digits bring no complaint while typing, because `setFormValue` tests this number just for
  // being empty; the register judges the rest.
  expect(app.sees(/minimum 13/)).toBe(false);
  await app.press('Cek NIB');
  await app.waitFor('NIB tidak Tedaftar');
});

test.each([
  ['breaks down', { status: 500 }],
  ['refuses without a word', { refuse: '' }],
])('a register that %s is no reason to doubt the number', async (_, rule) => {
  const app = await openGate();
  app.market.control.route({ method: 'POST', path: '/check-nib', ...rule });
  await app.press('Selanjutnya');
  await app.press('Ya');
  await app.type('Masukkan NIB', '9120304056781');
  await app.press('Cek NIB');
  await app.waitFor('Gagal Terhubung dengan sistem');
});

test('photos of another kind or above 5 MB are refused', async () => {
  // Each list answers one pick, in this order. The limit is decimal: 5,000,000 bytes pass and one
  // more is refused.
  const device = openDevice(
    [fileOf('besar.jpg', 'image/jpeg', 5_000_001)],
    [fileOf('pas.jpg', 'image/jpeg', 5_000_000)],
    [fileOf('npwp.pdf', 'application/pdf')],
  );
  const app = await openGate();
  await app.press('Selanjutnya');
  await app.press('Tidak');
  await app.type('Masukkan Nomor KTP', '3175070101900001');
  await app.press('Klik untuk upload gambar');
  await app.press('Galeri');
  await app.waitFor('Ukuran File melebihi 5MB');
  await app.press('Klik untuk upload gambar');
  await app.press('Galeri');
  await app.waitFor('Foto KTP');
  await app.waitUntilGone('Ukuran File melebihi 5MB');

  await app.type('101234567890000', '101234567890000');
  await app.press('Klik untuk upload gambar');
  await app.press('Dokumen');
  await app.waitFor(/Hanya bisa upload file format/);
  expect(device.asked).toHaveLength(3);
  expect(screen.getAllByText('Klik untuk upload gambar')).toHaveLength(1);
});

test('a lost connection leaves the form as it was, and the next press sends it', async () => {
  const app = await openGate();
  await act(async () => app.store.dispatch(saveDraft(await wholeDraft())));
  await app.press('Selanjutnya');
  // Two requests are lost, both before the second 'Kirim', which has to get through.
  app.market.control.route({
    method: 'POST',
    path: '/seller/complete-profile',
    drop: true,
    times: 2,
  });
  await app.press('Kirim');
  const unsure = /^Data perusahaan mungkin sudah terkirim/;
  await app.waitFor(unsure);
  expect(value('Masukkan Alamat')).toBe('Jl. Melati 1');
  // Leaves the wizard for the gate; the draft lets 'Selanjutnya' lead back to the second page with
  // 'Kirim'.
  await act(async () => nav.goBack());
  await app.waitUntilGone(unsure);

  await app.press('Selanjutnya');
  await app.press('Kirim');
  await app.waitUntilGone('Lengkapi Data Perusahaan');
  expect(app.sees(unsure)).toBe(false);
  // Two values are converted on the way: 'pkp' becomes the text 'true', and the phone number gets
  // 62 in front.
  expect(app.market.control.requests('/seller/complete-profile').at(-1)?.body).toMatchObject({
    company_name: 'Toko Maju Jaya',
    pkp_status: 'true',
    nib_file: { name: 'nib.jpg', type: 'image/jpeg', size: 10 },
    company_phone_number: '6281234567',
  });
});

test('data that were taken though the answer got lost leave the form, too', async () => {
  const app = await openGate();
  await act(async () => app.store.dispatch(saveDraft(await wholeDraft())));
  await app.press('Selanjutnya');
  const path = '/seller/complete-profile';
  // With 'after' the market takes the data and just the reply is lost, so the wizard must find out
  // that the hand-in worked.
  app.market.control.route({ method: 'POST', path, drop: 'after', times: 1 });
  await app.press('Kirim');
  await app.waitForRoute('finishComplete');
  expect(app.sees(NETWORK_ERROR.NO_CONNECTION.message)).toBe(false);
});

test('a tapped rejection of the data says why, and the form knows a name corrected since', async () => {
  const app = await openGate();
  await act(async () => app.store.dispatch(saveDraft(await wholeDraft())));
  await app.press('Selanjutnya');
  await app.press('Kirim');
  await app.press('Ke Dashboard');
  await settle(2000);
  app.market.act.adminRejectsCompany('Foto KTP buram');
  // The name changes in the market after the hand-in; the form must show it and not 'Toko Maju
  // Jaya' from the submitted draft.
  Object.assign(app.market.account().user.seller ?? {}, { name: 'Toko Maju Bersama' });
  onNotificationNavigate({ data: { route_mobile: 'complete' } });
  await app.waitFor(/Foto KTP buram/);
  await app.waitFor('Punya Nomor Induk Berusaha (NIB)?');
  expect(value('Masukkan Nama Perusahaan')).toBe('Toko Maju Bersama');
});
