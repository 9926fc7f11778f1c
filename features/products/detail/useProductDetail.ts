import { useEffect, useEffectEvent } from 'react';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useGetService } from '../../../core/state/useGetService';
import { showSnackbar } from '../../../foundation/notices';
import { COMPANY } from '../../../services/company';
import { REVIEWS } from '../../../services/reviews';
import { detailProduct, resetState } from '../actions';

/** For what the page can do without. */
const tellFailure = (text: string) =>
  showSnackbar({ text, duration: 'long', action: { text: 'Tutup' } });

/** What the product's page shows, apart from the reviews. */
export function useProductDetail(id: string | undefined) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ detailReducer }) => detailReducer.data);
  const failure = useAppSelector(({ detailReducer: { isError, message } }) =>
    isError ? (message ?? '') : undefined,
  );
  const rating = useGetService(REVIEWS.getDetailReview);
  const dashboard = useGetService(COMPANY.getDashboard);

  const open = useEffectEvent(() => {
    dispatch(resetState());
    void dispatch(detailProduct(id));
    rating.service(id).catch(tellFailure);
    if (FEATURE_FLAG.API_GET_DASHBOARD) dashboard.service().catch(tellFailure);
  });
  useEffect(() => open(), []);

  return {
    // The store keeps the product of the last visit until this one is asked for.
    product: held && (held._id ?? id) === id ? held : undefined,
    failure,
    reload: () => void dispatch(detailProduct(id)),
    /** The average of its reviews. */
    rating: rating.state.data.average ?? 0,
    figures: dashboard.state.data.analysis_performance,
  };
}
