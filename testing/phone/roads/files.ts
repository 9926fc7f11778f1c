import { deepEqual, equal, ok } from 'node:assert/strict';
import { isAndroid } from '../device.ts';
import { controls, later, press, see, signIn, type } from '../hands.ts';
import { market } from '../market.ts';
import { downloading, downloads } from '../native/blobUtil.ts';
import { permitted } from '../native/device.ts';
import { stored } from '../native/fileStore.ts';
import { shown } from '../native/files.ts';
import { picks } from '../native/pickers.ts';

/** Sends what is attached, and gives what the buyer can then open. */
async function sent(kind: 'image' | 'document') {
  await press('Kirim');
  await later(2000);
  const messages = await market.control.requests('/chat-core/send-message');
  const address = String(messages.at(-1)?.body[kind]);
  const url = address.replace('https://files.umkm.example', '/files');
  const { status, headers, bytes } = await market.receive({ method: 'GET', url, headers: [] });
  equal(status, 200, `${address} can't be opened`);
  return { type: new Map(headers).get('content-type'), size: bytes.length };
}

/** Files leave the phone whole, whatever they are called, and the seller finds those that come. */
export async function road() {
  await signIn();
  await press(/^Chat/);
  await press(/^Rina/);
  picks.document.name = 'Faktur [lunas] café 1.pdf';
  await press('Lampirkan file');
  await press('Dokumen');
  const document = await sent('document');
  equal(document.type, 'application/pdf');
  ok(document.size > 10_000, `only ${document.size} bytes arrived`);
  // The real cloud's client fetches the copy by its address, and finds none that is in code.
  const copies = [...stored.keys()].filter((uri) => uri.includes('/kept/'));
  deepEqual(copies.map(decodeURIComponent), copies);

  picks.photo.bytes = 9_000_000;
  await press('Lampirkan file');
  await press('Galeri');
  const photo = await sent('image');
  equal(photo.type, 'image/jpeg');
  ok(photo.size > 1_000_000 && photo.size < 5_000_000, `${photo.size} bytes arrived`);

  picks.isUnreadable = true;
  await press('Lampirkan file');
  await press('Galeri');
  await see('IMG 1.jpg tidak dapat dibaca. Pilih gambar JPG atau PNG.');
  picks.isUnreadable = false;
  picks.isCameraRefused = true;
  await press('Kamera');
  await see('Kamera belum diizinkan. Izinkan di Pengaturan ponsel, menu Vorna UMKM.');
  // It may be clear in places, which a JPEG would have in black.
  picks.photo.mimeType = 'image/webp';
  await press('Galeri');
  equal((await sent('image')).type, 'image/png');

  controls().open('store-decoration');
  await press('Banner Toko');
  await press('Tap untuk unggah gambar');
  await press('Galeri');
  await press('Simpan');
  await press('Simpan');
  await see('Banner berhasil disimpan.');

  // The stored CV is sent again with the change, whatever it is called.
  const [member] = (await market.account()).registers.human_resources;
  const resume = 'files.umkm.example/seed/CV Rina [2] 100%.pdf';
  await market.control.route({
    method: 'GET',
    path: '/seller/human-resource',
    data: { human_resources: [{ ...member, resume }] },
  });
  controls().open('companySdm');
  await press('Lihat Detail');
  await press('Ubah SDM');
  await type('Pengalaman Bekerja', '13');
  await press('Simpan');
  await see('SDM telah diubah.');

  for (const name of ['Surat Jalan.pdf', 'Proforma Invoice [2].pdf']) {
    const link = `files.umkm.example/seed/${name}`;
    controls().open('previewDocument', { link, withDownload: true });
    await see(/^\/cache\/.*pdf$/);
    await press('Simpan PDF');
    if (isAndroid) await see('File berhasil disimpan di Folder Download');
    await later(1000);
    downloading.isOld = true;
    permitted.clear();
  }
  if (!isAndroid) return equal(shown.length, 2);
  const saved = [...downloads()].map(([name, { length }]) => [name, length > 0]);
  deepEqual(saved, [
    ['Surat Jalan.pdf', true],
    ['Proforma Invoice -2-.pdf', true],
  ]);
}
