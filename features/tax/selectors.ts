import type { AppState } from '../../core/state/appState';

/** e-Faktur is for sellers registered for VAT whom the remote list lets in. */
export function selectMayUseEfaktur({ core, tax }: AppState): boolean {
  const { seller } = core.userData;
  const admitted = tax.whitelist_efaktur.data;
  const isAdmitted = admitted.includes('all') || admitted.includes(seller?._id ?? '');
  return isAdmitted && Boolean(seller?.pkp_status);
}
