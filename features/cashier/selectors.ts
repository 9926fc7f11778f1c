import type { AppState } from '../../core/state/appState';

export const selectCart = (state: AppState) => state.vornaKasir.productSelected;
export const selectSales = (state: AppState) => state.vornaKasir.list_product;
export const selectSalesSummary = (state: AppState) => state.vornaKasir.orders;
export const selectSalesPaginator = (state: AppState) => state.vornaKasir.paginator;

/** The lines of this sale: nothing until they are loaded, whatever other sale came before. */
export const selectLinesOf =
  (invoice_number: string | undefined) =>
  ({ vornaKasir: { detailTransaction, detailProduct } }: AppState) =>
    invoice_number !== undefined && detailTransaction?.invoice_number === invoice_number
      ? detailProduct
      : undefined;
