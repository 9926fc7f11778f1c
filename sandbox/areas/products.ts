/*
 * Lists, adds, edits, publishes and deletes the seller's products, and keeps favorites and survey
 * answers. The lists pass through `wanted` for filtering and `rowsOf` for the short form, the
 * favorite mark and paging. Changes to one product start from `productOf`, which gives the stored
 * object itself, so writing to it is enough to save it. `publish` keeps the flag, the status and
 * the reason in step.
 */
import type { Context } from 'hono';
import { input } from '../input.ts';
import type { Api, Env, Marketplace } from '../marketplace.ts';
import { readProduct } from '../productForm.ts';
import { contains, notFound, ok, page, refuse } from '../reply.ts';
import { PRODUCT_STATUS } from '../seed/productStatuses.ts';
import type { Product } from '../seed/products.ts';
import type { ProductListItem } from '../seed/types.ts';

/** What the seller offers, and the survey that follows a new product. */
export function products(api: Api, market: Marketplace) {
  // The list alone is asked for with a capital V.
  api.get('/V2/seller/product', (c) => {
    const query = c.req.query();
    const found = c.var.account.products.filter(wanted(query));
    // The counter's selection is made before paging, so its price order runs across pages.
    return ok(c, rowsOf(c, query.is_vorna_kasir === 'true' ? forCounter(found) : found));
  });

  api.get('/products-favorite', (c) => {
    const { products, favorites } = c.var.account;
    const isMarked = ({ _id }: Product) => favorites.includes(_id);
    // Favorites come in the order of the product list, not in the order they were marked.
    return ok(c, rowsOf(c, products.filter(isMarked).filter(wanted(c.req.query()))));
  });

  api.post('/products-favorite', async (c) => {
    const { product_id } = await input(c, { product_id: 'text' });
    const { account } = c.var;
    const others = account.favorites.filter((id) => id !== product_id);
    // One request both marks and unmarks. With favorites a and b, sending a leaves b; sending c
    // gives c, a, b. The list getting shorter is the sign that the product was marked before.
    const isMarked = others.length < account.favorites.length;
    account.favorites = isMarked ? others : [product_id, ...others];
    return ok(c);
  });

  api.get('/seller/product/summary', (c) => {
    const { products } = c.var.account;
    const tabs = Object.values(PRODUCT_STATUS).map(({ id, name }) => {
      // A status without products still gets its tab, with a count of 0.
      const count = products.filter(({ status }) => status.id === id).length;
      return { id, name, count };
    });
    return ok(c, [{ id: 1, name: 'Semua', count: products.length }, ...tabs]);
  });

  api.get('/v2/seller/product/detail/:id', (c) => ok(c, productOf(c)));

  api.post('/v2/seller/product', async (c) => {
    // The form is read before the list is touched, so a failed read adds nothing.
    const sent = await readProduct(c, market);
    const _id = `product-${crypto.randomUUID()}`;
    const state = { publish: true, status: PRODUCT_STATUS.active, unpublish_reason: '', sold: 0 };
    // New products go to the front. The sent values are spread last and would win over a default
    // of the same name.
    c.var.account.products.unshift({ _id, ...state, ...sent });
    return ok(c, { _id }, 'Produk berhasil ditambahkan');
  });

  api.patch('/v2/seller/product/:id', async (c) => {
    const product = productOf(c);
    // The product is changed in place, so the list keeps the same object and its position. Fields
    // that `readProduct` doesn't return stay as they were.
    Object.assign(product, await readProduct(c, market, product));
    // What the admins asked for is done.
    if (product.status.id === PRODUCT_STATUS.revision.id) publish(product, true);
    return ok(c, null, 'Produk berhasil diperbarui');
  });

  api.put('/seller/product/publish/:id', async (c) => {
    const sent = await input(c, { publish: 'boolean', unpublish_reason: 'text?' });
    const product = productOf(c);
    // This comes before `publish`, which would overwrite the blocked status with active or
    // inactive.
    if (product.status.id === PRODUCT_STATUS.blocked.id) return refuse(c, 'Produk ini diblokir');
    publish(product, sent.publish);
    return ok(c);
  });

  // True as soon as one survey answer has been stored.
  api.get('/seller/product/get-nps', (c) => ok(c, { status: c.var.account.surveys.length > 0 }));

  api.post('/seller/product/create-nps', async (c) => {
    const { rating, suggestion } = await input(c, { rating: 'number', suggestion: 'text?' });
    c.var.account.surveys.push({ rating, suggestion });
    return ok(c, { status: true });
  });

  api.delete('/seller/product/:id', (c) => {
    const { account } = c.var;
    const gone = productOf(c);
    // The comparison is by object, which works because `productOf` returns the very item in the
    // list.
    account.products = account.products.filter((product) => product !== gone);
    return ok(c, null, 'Produk berhasil dihapus');
  });
}

/**
 * The result is used unchecked, so `notFound` must not return.
 */
const productOf = (c: Context<Env>): Product =>
  c.var.account.products.find(({ _id }) => _id === c.req.param('id')) ?? notFound('Produk');

/**
 * The flag and the status say the same thing twice and have to change together. Any earlier reason
 * is cleared in both directions.
 */
function publish(product: Product, isPublished: boolean) {
  product.publish = isPublished;
  product.status = isPublished ? PRODUCT_STATUS.active : PRODUCT_STATUS.inactive;
  product.unpublish_reason = '';
}

type Filters = { status?: string; keyword?: string; category?: string; product_type?: string };

/**
 * Takes the query first and returns the test for one product, ready for `filter`. A filter that is
 * missing or empty lets everything through. Ids are compared as text because query values are
 * strings.
 */
const wanted =
  ({ status, keyword, category, product_type }: Filters) =>
  (product: Product) =>
    (!status || String(product.status.id) === status) &&
    (!product_type || String(product.product_type) === product_type) &&
    contains(product.name, keyword) &&
    isInCategories(product, category);

/** `ids` names a category of each level, down to the one that is meant: "A,B". */
export function isInCategories({ category }: Product, ids = '') {
  // Every id named must occur among the product's levels, at whichever level. For a product under
  // A, B and C, "A,B" matches and "A,D" doesn't. Without ids the list to test is empty and the
  // product matches.
  const path = Object.values(category ?? {}).map((level) => level?._id);
  return ids
    .split(',')
    .filter(Boolean)
    .every((id) => path.includes(id));
}

/** What can be handed over at once, small things first. */
const forCounter = (products: Product[]) =>
  products
    .filter(
      ({ status, product_type }) => status.id === PRODUCT_STATUS.active.id && product_type === 1,
    )
    .toSorted((a, b) => a.price_before_ppn - b.price_before_ppn);

/**
 * The mark is worked out from the account at each request; it isn't stored on the product.
 */
function rowsOf(c: Context<Env>, products: Product[]) {
  const { favorites } = c.var.account;
  const rows = products.map((product) => {
    return { ...rowOf(product), is_favorite: favorites.includes(product._id) };
  });
  return page(c, 'products', rows);
}

function rowOf(product: Product): ProductListItem {
  const { _id, name, price_before_ppn, product_type, stock, always_ready_stock } = product;
  const { shipping_insurance, status, category, assets } = product;
  // The first image among the assets stands for the product; without one the text is empty.
  const product_image = assets?.find(({ type }) => type === 'image')?.asset_ref ?? '';
  const price = price_before_ppn;
  const shown = { _id, name, product_image, price_before_ppn, price, product_type, stock };
  return { ...shown, always_ready_stock, shipping_insurance, status, category };
}
