import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { Values } from '../../foundation/form/formReducer';
import type { FormOf } from '../../foundation/form/formState';
import type { PickedFile } from '../../platform/files/files';
import type { FilePart } from '../../platform/files/form';
import type { LegalityDocument, NibEntry } from '../../services/types/document';
import type { Option, ORGANIZATION_TYPES } from './form/choices';
import type { HELD } from './form/draft';
import type { FIELDS } from './form/fields';
import type { LookupState } from './lookupCases';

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

export type CompleteState = LookupState & {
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

  isLoadingComplete: boolean;
  isSuccessComplete: boolean;
  isErrorComplete: boolean;

  isLoadingDraft: boolean;
  isErrorDraft: boolean;
  isSuccessSaveDraft: boolean;
  draftStatus: number | null;

  document: LegalityDocument[] | null;
};

/** A document's photo: one that the seller chose, or one that the server keeps, without a size. */
export type ChosenFile = FilePart & { size?: number };

/** Everything that the seller enters in the wizard. */
export type CompletionForm = FormOf<typeof FIELDS>;
export type CompletionValues = Values<CompletionForm>;

/** A text of the draft, with what its check said. */
export type DraftText = {
  label: string;
  value: string;
  message: string;
  error: boolean;
  required: boolean;
  /** Its name in messages, where the label is too long for them. */
  nameForm?: string;
};

export type DraftChoice = Record<string, Option & { selected: boolean }>;

/** What the seller has entered, as it waits on the device for him to go on. */
export type CompletionDraft = {
  hasNib?: { nohave: boolean; have: boolean };
  formNib?: { nib?: DraftText };
  formDoc?: Partial<Record<'companyName' | 'ktpInfo' | 'npwpInfo' | 'nibInfo', DraftText>>;
  formAddress?: Partial<Record<'address' | 'phoneCompany', DraftText>>;
} & { [Name in 'organizationType' | 'companyType' | 'companyStatus']?: DraftChoice } & {
  [Name in (typeof HELD)[number]]?: CompletionForm[Name]['value'];
};

type EnteredDocument = { number: string; photo?: PickedFile };

/** What a seller has entered outside the wizard; empty texts where there is nothing. */
export type EnteredDocuments = Record<'ktp' | 'npwp' | 'nib', EnteredDocument> & {
  entity?: keyof typeof ORGANIZATION_TYPES;
};
