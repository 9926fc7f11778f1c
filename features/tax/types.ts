import type { FetchStatus, RequestRecord } from '../../core/state/requestState';
import type {
  EfakturNpwp,
  NsfpStatusCount,
  NsfpStatusGroup,
  Sertel,
} from '../../services/types/tax';

export type SortOption = { active: boolean; title: string };

/** The tax service's data of the seller, with what its file is. */
export type SellerNpwp = EfakturNpwp & { fileType?: 'PDF' | 'Image' | ''; fileName?: string };

type Request = FetchStatus & { message: string };

/** Electronic tax invoices (e-Faktur) and their serial numbers (NSFP). */
export type TaxState = {
  addNsfp: Request;
  deleteNsfp: Request;
  cancelNsfp: Request;
  deactivate: Request;
  download: Request;
  /** The certificate that signs the invoices. */
  sertel: RequestRecord<Sertel>;
  status: RequestRecord<NsfpStatusCount[]> & { isOutOfStock: boolean };
  npwp: RequestRecord<SellerNpwp>;
  /** The code with which the buyer agrees to a cancellation. */
  voucher: RequestRecord<string>;
  search: RequestRecord<NsfpStatusGroup[]>;
  /** The number list's sorting, by its place in `filterList`; -1 for none. */
  filterNsfp: { index: number; prevIndex: number; isLoading: boolean };
  filterList: SortOption[];
  /** The sellers who may use e-Faktur; "all" means everybody. */
  whitelist_efaktur: { isSuccess: boolean; isError: boolean; message: string; data: string[] };
};

/** Called with how a request has ended. */
export type Callback<Data = never> = (report: {
  success: boolean;
  message?: string;
  data?: Data;
}) => void;
