import type { EfakturNpwp } from '../../services/types/tax';

export type SortOption = { active: boolean; title: string };

/** The tax service's data of the seller, with what its file is. */
export type SellerNpwp = EfakturNpwp & { fileType?: 'PDF' | 'Image' | ''; fileName?: string };

/** Called with how a request has ended. */
export type Callback<Data = never> = (report: {
  success: boolean;
  message?: string;
  data?: Data;
}) => void;
