import { later, press, see, signIn } from '../hands.ts';
import { showApp, tap, tapToStart, tray } from '../native/notifications.ts';
import { arrive } from '../pushes.ts';

/** A message about a product that the admins have sent back. */
async function notice() {
  const route_params_mobile = JSON.stringify({ id: 'product-sabun-kriya' });
  const data = { route_mobile: 'addProduct', route_params_mobile };
  arrive({ data, notification: { title: 'Produk perlu direvisi' } });
  await later(500);
  const [first] = tray.splice(0);
  if (!first) throw new Error('The message shows nowhere');
  return first;
}

/** It opens that product, in front, behind another app, and with the app closed. */
export async function road() {
  await signIn();
  for (const isShown of [true, false]) {
    showApp(isShown);
    const message = await notice();
    showApp(true);
    tap(message);
    // The form explains itself once.
    if (isShown) await press('Mengerti');
    await afterRestart();
    await press('Kembali');
    await see('Beranda');
  }
  showApp(false);
  tapToStart(await notice());
}

export async function afterRestart() {
  await see('Ubah Produk');
  await see(/Foto utama buram/);
}
