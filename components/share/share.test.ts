/*
 * Checks the link and the message built from one product, whose id has slashes that must be
 * escaped.
 */
import { productLink, productMessage } from './shareText';

test('a shared product has its price, its store and its page in the shop', () => {
  const product = {
    _id: 'p1/../x',
    name: 'Kopi Bubuk 1 Kg',
    price_before_ppn: 85_000,
    seller: { name: 'Toko Sari' },
  };
  expect(productLink(product)).toMatch(/\/product\/kopi-bubuk-1-kg\/p1%2F\.\.%2Fx$/);
  // The sentence has its own `Toko` before the store's name, hence the word twice.
  expect(productMessage(product)).toBe(
    'Hai! Temukan Kopi Bubuk 1 Kg seharga Rp. 85.000 di Toko Toko Sari. Dapatkan sekarang juga di VornaUMKM! \n',
  );
});
