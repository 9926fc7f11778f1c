/*
 * Names the first thing the product still lacks before it can be saved, and leads the seller
 * there. The answer is worked out anew on each render from the fields, the media with their
 * category path, and whether the store holds any third-level categories.
 */
import { useAppSelector } from '../../../core/state/appState';
import { useLatest } from '../../../core/state/useLatest';
import type { Places } from './places';
import { firstMissing } from './saveRule';
import type { ProductFields } from './useProductFields';
import type { MediaForm } from './useProductMedia';

/** The first thing that saving lacks, and the way to it on the page. */
export function useMissing(fields: ProductFields, media: MediaForm, places: Places) {
  const hasThird = useAppSelector(
    ({ addProductReducer }) => addProductReducer.categoryGrand.length > 0,
  );
  const missing = firstMissing(fields, media, media.path, hasThird);
  const latest = useLatest({ fields, missing });
  return {
    missing: missing?.name,
    showMissing() {
      const now = latest();
      if (!now.missing) return;
      // A gap carries either a `place` on the page or a form `group` with one of its fields; the
      // `in` test tells them apart for TypeScript too.
      if ('place' in now.missing) places.show(now.missing.place);
      else now.fields[now.missing.group].show(now.missing.field);
    },
  };
}
