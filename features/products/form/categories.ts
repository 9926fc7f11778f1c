import type { CategoryChoice } from '../../../core/navigation/params';
import type { CategoryRecommendation, ProductDetail } from '../../../services/types/product';
import type { ProductSubmission } from '../types';

/**
 * The chosen category of each level. A recommendation knows its whole path: it is chosen at each of
 * its levels.
 */
export type CategoryPath = readonly (CategoryChoice | null | undefined)[];

/** A level that the stored product lacks counts as chosen: the seller isn't asked for it. */
export function storedPath({ category = {} }: ProductDetail): CategoryPath {
  const { parent, child, grand_child } = category;
  return [parent, child, grand_child].map((level) => ({ value: level?._id, label: level?.name }));
}

export const recommendedPath = (found: CategoryRecommendation): CategoryPath => [
  found,
  found.child_id ? found : null,
  found,
];

export const idsOf = ([first, second, third]: CategoryPath) => ({
  parent: first?.value ?? first?.parent_id,
  child: second?.value ?? second?.child_id,
  last: third?.value ?? third?.id,
});

/** The ids under which the marketplace files the product. */
export function categoryIds(path: CategoryPath): ProductSubmission['prodCat'] {
  const { parent, child, last } = idsOf(path);
  return child
    ? { id: parent, id_child: child, id_grand_child: last }
    : { id: parent, id_child: last, id_grand_child: null };
}

/** The name of each level, as far as there is one. */
export const namesOf = ([first, second, third]: CategoryPath) => [
  first?.parent_name || first?.label,
  second?.child_name || second?.label,
  third?.name || third?.label,
];

/** The path as the seller reads it, '' before one is chosen. */
export const categoryText = (path: CategoryPath): string =>
  path[0] ? namesOf(path).filter(Boolean).join(' / ') : '';
