import type { Paginator } from '../http/reply';
import type { Named } from './shared';

export type ProductListItem = {
  _id?: string;
  name?: string;
  /** Host and path, without a scheme; '' for none. */
  product_image?: string;
  price?: number;
  price_before_ppn?: number;
  /** 1 goods, 2 service. */
  product_type?: number;
  stock?: number;
  always_ready_stock?: boolean;
  shipping_insurance?: boolean;
  status?: { id?: number; name?: string };
  category?: Record<string, Named | undefined>;
  is_favorite?: boolean;
};
export type ProductList = { products?: ProductListItem[]; paginator?: Paginator };

/** A tab of the product list. The one with `id` 1 has all products. */
export type ProductSummaryEntry = { id?: number; name?: string; count?: number };

export type ProductAsset = {
  type?: 'image' | 'video' | 'product_file' | (string & {});
  /** Host and path, without a scheme. */
  asset_ref?: string;
  originalname?: string;
};

export type TempoPrice = { tier?: string; price_before_ppn?: number; is_active?: boolean };

export type ProductDetail = {
  _id?: string;
  name?: string;
  description?: string;
  brand?: string;
  /** 1 goods, 2 service. */
  product_type?: number;
  category?: { parent?: Named; child?: Named; grand_child?: Named };
  price_before_ppn?: number;
  price_after_ppn?: number;
  product_with_ppn?: boolean;
  is_discount?: boolean;
  price_before_discount?: number;
  use_tempo?: boolean;
  variants?: { tempo_prices?: TempoPrice[]; [field: string]: unknown }[];
  pph?: string;
  stock?: number;
  always_ready_stock?: boolean;
  unit?: string;
  min_purchase?: number;
  weight?: number;
  weight_volume?: number;
  weight_unit?: 'kg' | 'gram';
  length?: number;
  width?: number;
  height?: number;
  free_shipping_cost?: boolean;
  shipping_insurance?: boolean;
  pre_order?: boolean;
  pre_order_duration?: number;
  pdn?: boolean;
  tkdn_type?: number;
  tkdn_value?: number;
  tkdn_ref?: string;
  assets?: ProductAsset[];
  publish?: boolean;
  /** `id` 4: sent back for revision. */
  status?: { id?: number; name?: string };
  unpublish_reason?: string;
  sold?: number;
};

export type ProductCategory = Named & {
  slug?: string;
  /** Search results carry the levels above them. */
  parent_data?: Named & { parent_data?: Named };
};
export type ProductCategories = { categories?: ProductCategory[]; paginator?: Paginator };

/** A category path that fits a product's name; a path of two levels has no `child_`. */
export type CategoryRecommendation = {
  rank?: number;
  parent_id?: string;
  parent_name?: string;
  child_id?: string;
  child_name?: string;
  id?: string;
  name?: string;
};
