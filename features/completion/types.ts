import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { PickedFile } from '../../platform/files';
import type { FilePart } from '../../platform/form';
import type { Paginator } from '../../services/http/reply';
import type { LegalityDocument, NibEntry } from '../../services/types/document';

/** An area of the marketplace: a district, labelled with its province and city. */
export type AreaOption = ChooseItem & {
  label: string;
  value: AreaValue;
};

type AreaValue = {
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

/** A field of the wizard. `error` and `message` are what the last check said of its value. */
export type CompletionField = {
  label: string;
  value: string;
  message: string;
  required: boolean;
  error: boolean;
  /** The field's name in its messages, where the label is too long for them. */
  nameForm?: string;
};

export type ChoiceOption = { label: string; value?: number; desc?: string; selected: boolean };

/** A document's photo: one that the seller chose, or one that the server keeps, without a size. */
export type ChosenFile = FilePart & { size?: number };

/** Everything that the seller enters in the wizard. */
export type CompletionForm = {
  hasNib: { nohave: boolean; have: boolean };
  /** The business register knows the licence number. */
  accepted: boolean;
  /** The number to check, and the tax number beside it. */
  formNib: Record<'nib' | 'npwp', CompletionField>;
  formDoc: Record<'companyName' | 'ktpInfo' | 'npwpInfo' | 'nibInfo', CompletionField>;
  ktpImage: ChosenFile | null;
  npwpImage: ChosenFile | null;
  nibImage: ChosenFile | null;
  /** Until when the licence is valid. */
  selDate: string;
  isNIBLifetime: boolean;
  organizationType: Record<'pt' | 'cv' | 'other', ChoiceOption>;
  companyType: Record<'micro' | 'small' | 'medium' | 'big', ChoiceOption>;
  companyStatus: Record<'nonpkp' | 'pkp', ChoiceOption>;
  selOrgActivity: ChooseItem | null;
  selBumn: ChooseItem[];
  selOrg: ChooseItem[];
  /** Province and postal code are held in `selArea` and `selZipcode`. */
  formAddress: Record<'address' | 'province' | 'zipCode' | 'phoneCompany', CompletionField>;
  selArea: AreaOption | null;
  selZipcode: ChooseItem | null;
  /** Which page shows: false the documents, true the company's profile. */
  steps: boolean;
};

type Answer = CompletionForm['hasNib'];

/** The form as it waits on the device for the seller to go on. */
export type CompletionDraft = CompletionForm & Record<'hasPph22' | 'hasPph23' | 'hasPph24', Answer>;

type EnteredDocument = { number: string; photo?: PickedFile };

/** What a seller has entered outside the wizard; empty texts where there is nothing. */
export type EnteredDocuments = Record<'ktp' | 'npwp' | 'nib', EnteredDocument> & {
  entity?: keyof CompletionForm['organizationType'];
};
