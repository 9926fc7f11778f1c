import { nanoid } from '@reduxjs/toolkit';
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { today } from '../../../components/dates/days';
import type { useNav } from '../../../core/navigation/navigation';
import type { AppState, Dispatch } from '../../../core/state/appState';
import { viewStore } from '../../../core/state/viewStore';
import type { PickedDocument } from '../../../platform/files/files';
import { SIGNATORY_TYPE } from '../texts';

export const noNumbers = () => ({
  /** Tells this form from the next one, whatever is corrected in it. */
  draft: nanoid(),
  /** When the tax office issued the numbers. */
  date: today(),
  /** One number, or a range's first: as `formatNsfp` writes it. */
  startNumber: '',
  endNumber: '',
  /** The seller has ticked that they are right. */
  isChecked: false,
  errorStartNumber: '',
  errorEndNumber: '',
});

export type NewNsfp = ReturnType<typeof noNumbers>;

export const NO_CERTIFICATE = {
  file: undefined as PickedDocument | undefined,
  passphrase: '',
  signatoryType: SIGNATORY_TYPE[0].value as string,
  /** In capitals. */
  signer: '',
  signatoryPosition: '',
  city: { value: '', label: '' } as ChooseItem,
};

const initialState = () => ({
  modalQnA: false,
  modalUpload: false,
  modalAdd: false,
  modalFilter: false,
  modalDeactivate: false,
  modalVerifNpwp: false,
  modalActivate: false,
  modalRevokeData: false,
  newNsfp: noNumbers(),
  /** One number (0) or a range (1), by its place in `NSFP_TAB`. */
  routeIndex: 0,
  disabledNewNsfp: true,
  showConfirmAddNsfp: false,
  showDatePicker: false,
  /** The date picker's value. */
  newDate: today(),
  newCertificate: NO_CERTIFICATE,
  /** Of the upload: first the tax number's data, then the certificate. */
  step: 1,
  /** "update" renews the certificate in use. */
  uploadType: null as 'update' | null,
  /** The certificate is on its way. */
  isLoading: false,
  /** By its place in `STATUS`. */
  statusIndex: 0,
  /** The certificate's card is folded. */
  hideSertel: false,
  /** 1 to 5; 0 for none. */
  walkthroughStep: 0,
  /** By when a new certificate is verified, in milliseconds, and whether that has passed. */
  processDate: null as number | null,
  isLimit: false,
});

export const createView = () => viewStore(initialState());

type TaxView = ReturnType<typeof createView>;

/** What the parts of the e-Faktur screen's logic work with. */
export type TaxScreenTools = {
  view: TaxView;
  dispatch: Dispatch;
  getState: () => AppState;
  nav: ReturnType<typeof useNav>;
};
