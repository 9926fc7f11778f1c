/*
 * Keeps the filters of the rated products and the state of the two sheets that set them. Choices
 * wait in `stars` and `path`, and reach the list when `filter` is called with the one field that
 * changed. The keyword has no such step and goes to `filter` on each change.
 */
import { useState } from 'react';
import type { Category } from '../../../components/categories/CategoryFields';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../../core/state/appState';
import { REVIEWS } from '../../../services/reviews';
import type { ProductRating } from '../../../services/types/review';
import { getCountUnreadNotif } from '../../notifications/actions';
import { useFilteredList } from '../useFilteredList';

type Search = { keyword: string; rating: number | undefined; category_id: string };

const NONE: Category[] = [];

/** The rated products, and the two sheets that filter them. */
export function useReviews() {
  const dispatch = useAppDispatch();
  const { filters, filter, list } = useFilteredList<Search, ProductRating>({
    load: REVIEWS.getAllReviews,
  });
  // One state for both sheets, so at most one is open.
  const [open, setOpen] = useState<'rating' | 'category'>();
  const [stars, setStars] = useState<number>();
  const [path, setPath] = useState(NONE);
  // The path last applied, to which leaving the sheet returns.
  const [applied, setApplied] = useState(NONE);
  const close = () => setOpen(undefined);
  // Sets the choice as well, so that a reset also clears the mark in the sheet.
  const applyStars = (rating: number | undefined) => {
    setStars(rating);
    close();
    filter({ rating });
  };
  useOnArrival(() => void dispatch(getCountUnreadNotif()));
  return {
    list,
    keyword: filters.keyword ?? '',
    isSearched: Object.values(filters).some(Boolean),
    search: (keyword: string) => filter({ keyword }),
    rating: {
      isOpen: open === 'rating',
      /** `undefined` means all. */
      applied: filters.rating,
      /** Closing the sheet keeps the choice for its next opening. */
      choice: stars,
      choose: setStars,
      open: () => setOpen('rating'),
      close,
      apply: () => applyStars(stars),
      reset: () => applyStars(undefined),
    },
    category: {
      isOpen: open === 'category',
      path,
      choose: setPath,
      open: () => setOpen('category'),
      // Unlike the reset of the rating, this neither closes the sheet nor filters; that waits for
      // `apply`.
      reset: () => setPath(NONE),
      dismiss() {
        setPath(applied);
        close();
      },
      apply() {
        setApplied(path);
        close();
        // Entries without a value drop out. Values a, b and c give "a,b,c", and an empty path
        // gives "".
        filter({ category_id: path.flatMap(({ value }) => value ?? []).join(',') });
      },
    },
  };
}

export type Reviews = ReturnType<typeof useReviews>;
