import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { Paginator } from '../../services/http/reply';
import type { LegalityDocument, NibEntry } from '../../services/types/document';

/** An area of the marketplace: a district, labelled with its province and city. */
export type AreaOption = ChooseItem & {
  label: string;
  value: AreaValue;
};

export type AreaValue = {
  district_id: string;
  province_id: string;
  city_id: string;
  zipcodes: readonly string[];
};

/** "init" and "search" replace a list with its first page, "loadmore" appends the next one. */
export type LoadType = 'init' | 'search' | 'loadmore';

/** The seller's status after the last draft that the server saved; 8 asks for the company's data. */
export type DraftStatus = number | null | undefined;

export type CompleteState = {
  /** Of the licence number's check. The lookups write `isSuccess` too. */
  isLoading: boolean;
  isSuccess: boolean;
  isError: boolean;
  /** The text of the last failure of any request of this slice. */
  message: string;
  /** The last check found the number. */
  nib: boolean;
  /** What the business register knows of the company. */
  data: NibEntry[] | Record<string, never>;

  businessFields: ChooseItem[];
  isLoadingBusinessFields: boolean;
  isErrorBusinessFields: boolean;
  paginatorFields: Paginator | null;

  businessActivities: ChooseItem[];
  isLoadingBusinessActivities: boolean;
  isErrorBusinessActivities: boolean;
  paginatorActivities: Paginator | null;

  BUMNDatas: ChooseItem[];
  isLoadingBUMNDatas: boolean;
  isErrorBUMN: boolean;
  paginatorBUMN: Paginator | null;

  OrganizationDatas: ChooseItem[];
  isLoadingOrganizationDatas: boolean;
  isErrorOrganization: boolean;
  paginatorOrganization: Paginator | null;

  areaData: AreaOption[];
  isLoadingAreaData: boolean;
  isErrorArea: boolean;
  paginatorArea: Paginator | null;

  isLoadingComplete: boolean;
  isSuccessComplete: boolean;
  isErrorComplete: boolean;

  isLoadingDraft: boolean;
  isErrorDraft: boolean;
  isSuccessSaveDraft: boolean;
  draftStatus: number | null;

  document: LegalityDocument[] | null;
};
