import type { setCategoriesData } from '../../foundation/lists';
import type { PickedFile } from '../../platform/files/files';
import type { ProductAsset, ProductCategory } from '../../services/types/product';

/** "init" and "search" load the first page, "loadmore" the one behind those that are there. */
export type LoadType = 'init' | 'search' | 'loadmore';

/** With a `keyword` all levels are searched. */
export type CategoryQuery = {
  keyword?: string;
  /** 1 goods, 2 services. */
  type_product?: 1 | 2;
};

/** A category as pickers take it: `value` is its id, `label` its name. */
export type CategoryRow = ReturnType<typeof setCategoriesData<ProductCategory>>[number];

/** A photo, video or file of the form: picked just now, or kept by the marketplace. */
export type ProductMedia = PickedFile & ProductAsset & { isEdit?: 1 };
export type ProductMediaList = { assets: ProductMedia[] };

type Choice = { checked: boolean };

/** Goods or a service. */
export type ProductType = { stuff: Choice; service: Choice };

/** One price of a product that is paid later; `tier` is the term in days. */
export type TempoPriceEntry = {
  tier: string;
  price_before_ppn: number;
  is_active: boolean;
  is_custom_price: boolean;
};

/** What the form hands over when the seller saves. */
export type ProductSubmission = {
  /** 1 goods, 2 service. */
  type: 1 | 2;
  prodName: string;
  prodDesc: string;
  prodCat: { id?: string; id_child?: string; id_grand_child?: string | null };
  prodPrice: number;
  is_discount: boolean;
  price_before_discount: number;
  /** VAT comes on top of the price. */
  prodTax: boolean;
  /** Always in stock. */
  prodReady: boolean;
  /** Left out where it stays as the marketplace has it. */
  prodStock?: number;
  typeTkdn: { certThird: Choice; mindset?: Choice; notKnown: Choice };
  /** Only a certificate that was picked just now. */
  tkdnImage?: PickedFile;
  pdn: boolean;
  tkdnVal: number;
  /** The withheld income tax, '' for none. */
  taxProd: string;
  prodUnit: string;
  prodWeight: number;
  prodLength: number;
  prodWidth: number;
  prodHeight: number;
  weightUnit: 'kg' | 'gram';
  freeShip: boolean;
  variants: Record<string, unknown>[];
  useTempo: boolean;
  insurance: { mustInsurance: Choice; optionalInsurance: Choice };
  prodMinOrder: number;
  brand: string;
  prodImage?: ProductMediaList | null;
  productFile?: ProductMediaList | null;
  video?: ProductMediaList | null;
  pre_order: boolean;
  pre_order_duration: string;
  delAssets: ProductMedia[];
};
