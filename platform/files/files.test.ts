/*
 * Tests how files are picked, kept, sent, saved and opened, on a simulated device. Each test first
 * gives openDevice the files that its pickers will hand out, then calls the methods and checks
 * their results or what the device has recorded.
 */
import { fileOf, openDevice } from '../../testing/device';
import { files } from './files';
import { toFormData } from './form';
import { media } from './media';

test('a kept file is sent with its form, and a forgotten one fails with a text for the seller', async () => {
  openDevice([fileOf('ktp 1.jpg', 'image/jpeg', 20)]);
  const [photo] = (await media.gallery()) ?? [];
  const uri = await files.keep(photo ?? { uri: '' });
  const part = { uri, name: 'ktp.jpg', type: 'image/jpeg' };

  const form = new Map(
    (await toFormData([['identity', part]])) as unknown as Iterable<[string, File]>,
  );
  expect(form.get('identity')).toMatchObject({ name: 'ktp.jpg', type: 'image/jpeg', size: 20 });

  // The part still holds the forgotten file's address, so building the form again has to fail.
  await files.forget(uri);
  await expect(toFormData([['identity', part]])).rejects.toThrow('File tidak ditemukan');
});

test('the gallery gives no more than asked for, and nothing when the seller backs out', async () => {
  const photos = ['a', 'b', 'c'].map((name) => fileOf(`${name}.png`, 'image/png'));
  // One list for each pick, in order: the gallery twice, then the camera, whose empty list means
  // backing out.
  openDevice(photos, photos, []);
  expect(await media.gallery({ limit: 2 })).toHaveLength(2);
  // A limit of 0 is no limit, so all three photos come.
  expect(await media.gallery({ limit: 0 })).toHaveLength(3);
  expect(await media.camera()).toBeNull();
});

// Each row has a name and what it is saved as. Slashes turn into dashes, so '../../rahasia.pdf'
// stays one name, and '..' alone becomes '-'.
test.each([
  ['../../rahasia.pdf', '..-..-rahasia.pdf'],
  ['Surat Jalan 1/2: "a" <b> |c|?*', 'Surat Jalan 1-2- -a- -b- -c---'],
  ['Nota [lunas].pdf', 'Nota -lunas-.pdf'],
  ['..', '-'],
])('the name %s leads to no other folder', async (name, saved) => {
  const device = openDevice([fileOf('a.pdf', 'application/pdf')]);
  const [picked] = (await files.pick({ types: ['pdf'] })) ?? [];
  await files.toDownloads(picked?.uri ?? '', name);
  expect(device.saved[0]?.name).toBe(saved);
});

test('a file opens outside the app, once for a double press', async () => {
  const device = openDevice([fileOf('nota.pdf', 'application/pdf')]);
  const [picked] = (await files.pick({ types: ['pdf'] })) ?? [];
  const uri = picked?.uri ?? '';
  // The second call starts before the first has ended, as in a double press.
  await Promise.all([files.openExternal(uri), files.openExternal(uri)]);
  expect(device.opened).toEqual([uri]);
});

test('a certificate has its type though the device knows none', async () => {
  // The first file comes without a type, so its ending must tell, even in capitals. The second
  // keeps the type it came with.
  const device = openDevice([fileOf('Pajak.P12', '')], [fileOf('foto.webp', 'image/webp')]);
  const [certificate] = (await files.pick({ types: ['any'] })) ?? [];
  const [photo] = (await files.pick({ types: ['any'] })) ?? [];
  expect([certificate?.type, photo?.type]).toEqual(['application/x-pkcs12', 'image/webp']);
  expect(device.asked[0]?.accept).toBe('*/*');
});
