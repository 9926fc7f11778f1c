/*
 * Connects the rating card and its explanation to the store. Both get the same seller rating, so
 * they cannot disagree; the card also takes the product rating, and the modal the financing
 * documents.
 */
import { useState } from 'react';
import { ModalDetailRatingToko } from '../../../components/dashboard/ModalDetailRatingToko';
import { useNav } from '../../../core/navigation/navigation';
import { selectUser } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { RatingSeller } from '../sections/RatingSeller';
import { selectFinancingDocuments, selectSellerRating, selectSummaryRating } from '../selectors';

/** The rating card and the summary behind its info icon. */
export function StoreRating() {
  const nav = useNav();
  const user = useAppSelector(selectUser);
  const rating = useAppSelector(selectSellerRating);
  const productRating = useAppSelector(selectSummaryRating);
  const document = useAppSelector(selectFinancingDocuments);
  // Kept here because the card opens the modal and the modal closes itself, and this is the parent
  // of both. The modal stays mounted and is only told whether to show.
  const [isExplained, setExplained] = useState(false);
  return (
    <>
      <RatingSeller
        navigation={nav}
        seller={user}
        ratingSeller={rating}
        summaryRating={productRating}
        openModal={() => setExplained(true)}
      />
      <ModalDetailRatingToko
        isVisible={isExplained}
        onClose={() => setExplained(false)}
        data={rating}
        document={document}
      />
    </>
  );
}
