/*
 * Drives the app through two failures: the phone's own report that it has no connection, and a web
 * page that can't load. The second leaves the network reported as connected, so the app must offer
 * a retry on the page itself.
 */
import { send } from '../drawing.ts';
import { emit } from '../events.ts';
import { controls, press, see, seeNo, signIn } from '../hands.ts';
import { seen } from '../seen.ts';

const OFFLINE = /^Saat ini Koneksi Anda terputus/;

function setOnline(isConnected: boolean) {
  const type = isConnected ? 'wifi' : 'none';
  emit('netInfo.networkStatusDidChange', { type, isConnected, isInternetReachable: isConnected });
}

/** Loses the connection over a sheet, and then while a page inside the app loads. */
export async function road() {
  await signIn();
  controls().open('addProduct');
  await press('Mengerti');
  await press(/^Satuan /);
  await see('Satuan Berat Produk');
  setOnline(false);
  await see(OFFLINE);
  setOnline(true);
  await see('Anda sudah kembali terhubung.');
  await seeNo(OFFLINE);

  controls().open('loan-webview', { uri: 'https://lender.example/' });
  // The page's address has to show first, so that the web view is drawn by the time it is looked
  // up.
  await see(/^http/);
  const page = [...seen().keys()].find(({ name }) => name.endsWith('WebView'));
  if (page) send(page, 'topLoadingError', { code: -2, description: 'net::ERR_FAILED' });
  await press('Coba Lagi');
  await seeNo('Coba Lagi');
}
