/*
 * Serves lookups in the fixed category list, a category recommendation and a check for forbidden
 * words. The list and the search filter that list by parent, type and keyword, then cut the
 * matches down to plain rows or rows with their chain of parents. The recommendation scores the
 * lowest categories against the words in the path and the account's own products, and turns the
 * best into ranked paths. Nothing here changes the account.
 */
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { contains, ok, page, refuse } from '../reply.ts';
import { CATEGORIES, categoryOf, type Category } from '../seed/categories.ts';
import type { Product } from '../seed/products.ts';
import type { CategoryRecommendation, ProductCategory } from '../seed/types.ts';

const FORBIDDEN = ['judi', 'togel', 'narkoba', 'ganja', 'senjata api', 'bajakan'];

/** The tree of categories, and what a product's name says. */
export function categories(api: Api) {
  api.get('/category', (c) => {
    const { parent_id, type_product } = c.req.query();
    // A missing parent counts as empty text on both sides, so a request without parent_id gets the
    // top level.
    const level = CATEGORIES.filter(
      (one) => (one.parent_id ?? '') === (parent_id ?? '') && isOf(one, type_product),
    );
    return ok(c, page(c, 'categories', level.map(rowOf)));
  });

  api.get('/category/all', (c) => {
    const { keyword, parent_id, type_product } = c.req.query();
    // Here a missing parent_id lifts the filter instead, so the keyword searches the categories of
    // every level.
    const found = CATEGORIES.filter(
      (one) =>
        contains(one.name, keyword) &&
        isOf(one, type_product) &&
        (!parent_id || one.parent_id === parent_id),
    );
    return ok(c, page(c, 'categories', found.map(withParents)));
  });

  api.get('/category/recommended/:words/', (c) => {
    const words = c.req.param('words').toLowerCase().split(' ');
    // A category that another one names as its parent is dropped, so just the ends of the tree are
    // scored.
    const fitting = CATEGORIES.filter((one) => isOf(one, c.req.query('type')))
      .filter(({ _id }) => !CATEGORIES.some(({ parent_id }) => parent_id === _id))
      .map((category) => ({ category, hits: hitsOf(category, words, c.var.account.products) }))
      .filter(({ hits }) => hits > 0)
      .toSorted((a, b) => b.hits - a.hits);
    return ok(
      c,
      fitting.slice(0, 3).flatMap(({ category }, index) => pathsOf(category, index)),
    );
  });

  api.post('/recommendation/bad-words/checker', async (c) => {
    const { keyword } = await input(c, { keyword: 'list' });
    // The entries are joined first, so "senjata" and "api" sent one after the other still form
    // "senjata api".
    const isForbidden = FORBIDDEN.some((word) => contains(keyword.join(' '), word));
    return isForbidden ? refuse(c, 'Terdeteksi kata terlarang') : ok(c);
  });
}

const isOf = ({ type_product }: Category, type?: string) => !type || type === String(type_product);

const rowOf = ({ _id, name, slug }: Category): ProductCategory => ({ _id, name, slug });

function withParents(category: Category): ProductCategory {
  // The recursion ends at a category whose parent isn't found; that one gets no parent_data.
  const above = categoryOf(category.parent_id);
  return { ...rowOf(category), ...(above && { parent_data: withParents(above) }) };
}

/** How many of the words are in the category's name and in those of the products that it holds. */
function hitsOf({ _id, name }: Category, words: string[], products: Product[]) {
  const inside = products.filter(({ category }) => category?.grand_child?._id === _id);
  const texts = [name, ...inside.map((product) => product.name)].join(' ').toLowerCase().split(' ');
  // Whole words are compared, so part of a word is no hit. A word asked for twice counts twice.
  return words.filter((word) => texts.includes(word)).length;
}

/** The path to a category, and behind the best one also the path that ends a level above it. */
function pathsOf(category: Category, index: number): CategoryRecommendation[] {
  const child = categoryOf(category.parent_id);
  const parent = categoryOf(child?.parent_id);
  // The best category gets ranks 1 and 2, the next 3 and the third 5; rank 4 stays free because
  // the shorter path is given for index 0 alone.
  const rank = index * 2 + 1;
  const { _id: id, name } = category;
  // A category without a parent yields no path, and one directly below the top yields a single
  // path without child fields.
  if (!child) return [];
  if (!parent) return [{ rank, parent_id: child._id, parent_name: child.name, id, name }];
  const first = { parent_id: parent._id, parent_name: parent.name };
  const whole = { ...first, rank, child_id: child._id, child_name: child.name, id, name };
  const short = { ...first, rank: rank + 1, id: child._id, name: child.name };
  return index === 0 ? [whole, short] : [whole];
}
