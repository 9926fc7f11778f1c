import { equal } from 'node:assert/strict';
import { isAndroid } from '../device.ts';
import { onCommand, send } from '../drawing.ts';
import { back, controls, press, screen, see, seeNo, signIn, type } from '../hands.ts';
import { exits } from '../native/app.ts';
import { seen } from '../seen.ts';

/** Each press closes one thing; the last screen leads out of the app. */
async function backThrough(...screens: string[]) {
  for (const name of screens) {
    await back();
    equal(screen(), name);
  }
  equal(exits.count, 0);
}

async function leave() {
  await back();
  equal(exits.count, 1);
  equal(screen(), 'HomeStack');
  exits.count = 0;
}

/** A lender's page has led on to a second one, and holds what was entered on the first. */
async function backInSite() {
  const asked: string[] = [];
  onCommand((_view, name) => void asked.push(name));
  controls().open('loan-webview', { uri: 'https://lender.example/' });
  await see(/^http/);
  const page = [...seen().keys()].find(({ name }) => name.endsWith('WebView'));
  if (!page) throw new Error('There is no page');
  send(page, 'topLoadingFinish', { url: 'https://lender.example/2', canGoBack: true });
  await back();
  equal(screen(), 'loan-webview');
  equal(asked.at(-1), 'goBack');
  send(page, 'topLoadingFinish', { url: 'https://lender.example/', canGoBack: false });
  await backThrough('HomeStack');
}

/** Walks into tabs, an order and forms, and out again by the back key. */
export async function road() {
  // An iPhone has none.
  if (!isAndroid) return;
  await signIn();
  for (const tab of ['Transaksi', 'Pinjaman', 'Akun']) {
    await press(tab);
    await backThrough('HomeStack');
  }
  await press('Transaksi');
  await press(/^VSO-/);
  await see('Detail Pesanan');
  await backThrough('TransactionStack', 'HomeStack');
  await leave();

  await press(/^Chat/);
  await press(/^Rina/);
  await press('Emoji');
  await see('😀');
  await backThrough('inbox-chat');
  await seeNo('😀');
  await backThrough('InboxStack', 'HomeStack');

  controls().open('set-holiday-date');
  await press('Simpan');
  await see('Ubah Tanggal Libur');
  await backThrough('profile', 'HomeStack');
  await leave();

  await backInSite();

  controls().open('addProduct');
  await press('Mengerti');
  await type('Nama Produk', 'Kopi Arabika 250gr');
  await press(/^Satuan /);
  await see('Satuan Berat Produk');
  await back(2);
  await seeNo('Satuan Berat Produk');
  await see('Kopi Arabika 250gr');
  await backThrough('HomeStack');
  await leave();
}
