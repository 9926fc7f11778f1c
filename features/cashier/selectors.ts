/*
 * Reads the cashier's part of the state for its screens: the cart, the buyer and the list of
 * sales.
 */
import type { AppState } from '../../core/state/appState';

export { selectLinesOf } from '../../components/cashier/sale';

export const selectCart = (state: AppState) => state.vornaKasir.productSelected;
export const selectBuyer = (state: AppState) => state.vornaKasir.buyer;
export const selectSales = (state: AppState) => state.vornaKasir.list_product;
export const selectSalesSummary = (state: AppState) => state.vornaKasir.orders;
export const selectSalesPaginator = (state: AppState) => state.vornaKasir.paginator;
/**
 * Takes the product first and the state second. A product without an entry in the cart counts as
 * 0.
 */
export const selectQuantityOf =
  (product_id: string) =>
  ({ vornaKasir }: AppState) =>
    vornaKasir.productSelected.find((entry) => entry.product_id === product_id)?.quantity ?? 0;
