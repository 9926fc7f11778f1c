/** The one variant of a product that has prices for credit; `tempo_prices` is added to it. */
export const INITIAL_STATE_VARIANTS = {
  wholesale_prices: [],
  term_prices: [],
  size: '',
  color: '',
  sku: '',
  price_before_ppn: 0,
  stock: 0,
  image_url: '',
  custom_attributes: '',
  is_default: true,
  is_active: true,
};
