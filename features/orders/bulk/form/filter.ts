/**
 * Holds the choice made in the filter sheet, offers its product types and turns it into request
 * fields, leaving out those not set.
 */
export type BulkFilter = {
  /**
   * Null sends no product type, 'all' sends '1,2'.
   */
  product_type: 'all' | 1 | 2 | null;
  shipping_agency_name: readonly string[];
};

export const initialFilter: BulkFilter = { product_type: null, shipping_agency_name: [] };

export const filterEntries = {
  product_type: [
    { id: 'all', title: 'Semua Produk' },
    { id: 1, title: 'Barang' },
    { id: 2, title: 'Jasa' },
  ],
} as const;

/** As the list's request takes it. */
export const filterQuery = ({ product_type, shipping_agency_name }: BulkFilter) => ({
  ...(product_type && { product_type: product_type === 'all' ? '1,2' : product_type }),
  ...(shipping_agency_name.length > 0 && {
    shipping_agency_name: shipping_agency_name.join(','),
  }),
});
