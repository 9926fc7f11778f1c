/*
 * Feeds loseAnswers the changes to products: saving a new one, adding a photo, unpublishing and
 * deleting, and besides them a survey. openForm leads into the product form with or without an id,
 * and openNew builds on it by filling in the fields. Saving takes the two presses in SAVE, while
 * SAVED accepts the wording for new and changed products alike.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { setWalkthroughCore } from '../../core/session/profile';
import { fileOf, openDevice } from '../device';
import { fillInProduct } from '../fillInProduct';
import { openApp } from '../openApp';
import { settle } from '../time';
import { loseAnswers } from './lostAnswer';

/**
 * Has to equal the _id of a product in the market, since the write paths, the form and the count
 * of its photos all depend on it.
 */
const SHIRT = 'product-kemeja-batik';
const SAVE = ['Simpan', 'Ya, Sudah Sesuai'];
const SAVED = /^Produk berhasil (dimasukan|ditambahkan|diperbarui)/;
const FORM = '/v2/seller/product';

/**
 * Without an id the form opens for a new product, with one for the product that has it.
 */
async function openForm(id?: string) {
  const app = await openApp('gateProduct', { signedIn: true });
  // The store and the picture are prepared before navigating, so the form finds both in place when
  // it opens.
  app.store.dispatch(setWalkthroughCore('preOrder', true));
  openDevice([fileOf('kopi.png', 'image/png')]);
  await act(async () => nav.navigate('addProduct', { id }));
  // Returns only once the name field is there, so callers can type at once.
  await app.waitFor('Nama Produk');
  return app;
}

async function openNew() {
  const app = await openForm();
  await fillInProduct(app);
  return app;
}

loseAnswers([
  {
    name: 'a new product is saved',
    write: { method: 'POST', path: FORM },
    open: openNew,
    press: SAVE,
    // Retypes the price and leaves the other fields as fillInProduct set them.
    correct: (app) => app.type(/^Harga Satuan/, '12500'),
    truth: SAVED,
  },
  {
    name: 'a product gets another photo',
    write: { method: 'PATCH', path: `${FORM}/${SHIRT}` },
    async open() {
      const app = await openForm(SHIRT);
      const shirt = app.market.account().products.find(({ _id }) => _id === SHIRT);
      // The free slot is numbered one above the photos present: with 2 of them "Foto 3" is
      // pressed, and "Foto 4" appears once the picture is in. A product without assets counts as
      // 0.
      const count = shirt?.assets?.length ?? 0;
      await app.press(`Foto ${count + 1}`);
      await app.press('Galeri');
      await app.waitFor(`Foto ${count + 2}`);
      return app;
    },
    press: SAVE,
    // He picked the wrong one.
    async correct(app) {
      // Lined up anew, so the next pick yields another picture than the kopi.png from openForm.
      openDevice([fileOf('teh.png', 'image/png')]);
      // The newest photo has the last delete button, which comes first in the reversed copy.
      // getAllByLabelText throws if there is none, so the condition does not hide a missing
      // button.
      const [newest] = screen.getAllByLabelText('Hapus foto').toReversed();
      if (newest) await userEvent.press(newest);
      // The slot's number is left open, which spares counting the photos again after the removal.
      await app.press(/^Foto \d+$/);
      await app.press('Galeri');
      await settle(600);
    },
    truth: SAVED,
  },
  {
    name: 'a product is taken off the shop',
    write: { method: 'PUT', path: `/seller/product/publish/${SHIRT}` },
    // Wrapped to bind the id; openForm by itself would open the form for a new product.
    open: () => openForm(SHIRT),
    press: ['Unpublish'],
    truth: 'Berhasil menyimpan produk',
  },
  {
    name: 'a product is deleted',
    write: { method: 'DELETE', path: `/seller/product/${SHIRT}` },
    async open() {
      const app = await openApp('productList', { signedIn: true });
      // Brings up the question, which press then answers with "Yakin".
      await app.press('Hapus Produk');
      return app;
    },
    press: ['Yakin'],
    truth: 'Produk berhasil dihapus',
  },
  {
    name: 'a survey is sent',
    write: { method: 'POST', path: '/seller/product/create-nps' },
    async open() {
      // The rating comes in as a param, so just the two texts are left to type.
      const app = await openApp('feedback', { signedIn: true, params: { rate: 9 } });
      await app.type('Tulis alasan Anda di sini', 'Mudah dipakai');
      await app.type('Mohon ceritakan saran Anda di sini', 'Tambah pilihan kurir');
      return app;
    },
    press: ['Selesai'],
    // Changes the second text; the rating and the reason stay the same.
    correct: (app) => app.type('Mohon ceritakan saran Anda di sini', 'Tambah pilihan bank'),
    truth: 'Terimakasih sudah mengisi survey',
  },
]);
