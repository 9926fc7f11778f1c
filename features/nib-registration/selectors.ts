import type { AppState } from '../../core/state/appState';

/** The request of the seller's application, with the application as `data`. */
export const selectNib = (state: AppState) => state.registerNib.nib;

export const selectNibStatus = (state: AppState) => state.registerNib.nib.data.status;

export const selectRegions = (state: AppState) => state.registerNib.address;
export const selectKbli = (state: AppState) => state.registerNib.kbli;

export const selectIsSendingNib = ({ registerNib: { create, update } }: AppState) =>
  create.isLoading || update.isLoading;
