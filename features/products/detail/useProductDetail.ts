import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useOnLoss, useOnOpen } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useGetService } from '../../../core/state/useGetService';
import { showClosable } from '../../../foundation/notices';
import { COMPANY } from '../../../services/company';
import { REVIEWS } from '../../../services/reviews';
import { detailProduct, resetState } from '../actions';

/** What the product's page shows, apart from the reviews. */
export function useProductDetail(id: string | undefined) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ detailReducer }) => detailReducer.data);
  const isLoading = useAppSelector(({ detailReducer }) => detailReducer.isLoading);
  const failure = useAppSelector(({ detailReducer: { isError, message } }) =>
    isError ? (message ?? '') : undefined,
  );
  const rating = useGetService(REVIEWS.getDetailReview);
  const dashboard = useGetService(COMPANY.getDashboard);

  useOnOpen(() => {
    dispatch(resetState());
    void dispatch(detailProduct(id));
    // The page can do without these.
    rating.service(id).catch(showClosable);
    if (FEATURE_FLAG.API_GET_DASHBOARD) dashboard.service().catch(showClosable);
  });
  const reload = () => void dispatch(detailProduct(id));
  // The store keeps the product of the last visit until this one is asked for.
  const product = held && (held._id ?? id) === id ? held : undefined;
  useOnLoss(product !== undefined, isLoading, reload);

  return {
    product,
    failure,
    reload,
    /** The average of its reviews. */
    rating: rating.state.data.average ?? 0,
    figures: dashboard.state.data.analysis_performance,
  };
}
