/*
 * Checks how the chat's texts are read: product links, quoted messages and product offers, each
 * from a table of inputs and results.
 */
import { detailProduct, handleTextItemReply, linkedProduct } from './texts';

// The search begins at "https:", so the slash in "1/2" doesn't shift the parts: split at slashes,
// the id is part 5, after "kemeja". The query is cut off before that.
test.each([
  ['https://umkm.example/product/kemeja-batik/p-1', 'p-1'],
  ['Ada 1/2 lusin? https://www.umkm.example/product/kemeja/p-1?ref=chat ya', 'p-1'],
  ['http://umkm.example/product/kemeja/p-1', undefined],
  ['https://umkm.example/store/kemeja/p-1', undefined],
  ['https://other.example/product/kemeja/p-1', undefined],
  ['https://umkm.example/product', undefined],
])('"%s" links to the product %s', (text, id) => expect(linkedProduct(text)).toBe(id));

test.each([
  [{ type: 'text', message: 'Halo' }, 'Halo'],
  [{ type: 'image', message: '' }, 'Mengirim gambar'],
  [{ type: 'image', message: 'Ini fotonya' }, 'Ini fotonya'],
  [{ type: 'product' }, 'Mengirim produk'],
  [{ type: 'document' }, 'Mengirim dokumen'],
  [{ type: 'location', message: 'Di sini' }, ''],
])('the quote %j reads "%s"', (quote, line) => expect(handleTextItemReply(quote)).toBe(line));

test.each(['', 'Error during decryption', '{}', '[]', '[null]', '[{"message":"Halo"}]'])(
  'a product offer can’t be read from "%s"',
  (text) => expect(detailProduct(text)).toBeUndefined(),
);
