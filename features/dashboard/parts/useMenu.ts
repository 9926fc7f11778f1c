/*
 * Builds the dashboard's shortcuts as plain data: a label, an icon and a handler that navigates.
 * The list is put together again at each render from the feature flags, the platform, the seller's
 * tax status, the caller's hasFundAccess and the e-sign record kept on the device. Entries whose
 * condition fails are filtered out at the end, so callers get just what may be shown, in the order
 * written here.
 */
import { useState, type ComponentType } from 'react';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useNav } from '../../../core/navigation/navigation';
import type { RouteKey } from '../../../core/navigation/params';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { getCachedData, VAR_STORAGE } from '../../../foundation/deviceStorage';
import {
  IconDocumentOrder,
  IconEmptyWalletPrimary,
  IconFileTextDashboard,
  IconLawDashboard,
  IconLayoutDashboard,
  IconMoneyDashboard,
  IconReceiptEdit,
  IconShoppingBagDashboard,
  IconStarDashboard,
  IconWalletPrimary,
} from '../../../foundation/icons';
import { os } from '../../../platform/app/os';

export type MenuEntry = {
  label: string;
  Icon: ComponentType;
  open: () => void;
  isShown?: boolean;
};

export const FUND_DISBURSEMENT = 'Pencairan Dana';

/** The shortcuts that this seller has. */
export function useMenu(hasFundAccess: boolean): MenuEntry[] {
  const nav = useNav();
  const hasTaxInvoices = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  const esign = useEsignRecord();
  // Until the record has been read, or when none is kept, status is undefined and a tap leads to
  // 'esign'.
  const openEsign = () =>
    esign.status ? nav.navigate('esign-list', { dataPrivyId: esign.data }) : nav.navigate('esign');

  // Returns a handler instead of navigating, so building the list during render moves nowhere.
  const to = (screen: RouteKey) => () => nav.navigate(screen);

  const entries: MenuEntry[] = [
    { label: 'Produk', Icon: IconShoppingBagDashboard, open: to('gateProduct') },
    { label: 'Ulasan', Icon: IconStarDashboard, open: to('review') },
    { label: 'Bantuan Hukum', Icon: IconLawDashboard, open: to('legal-aid') },
    { label: 'Dekorasi Toko', Icon: IconLayoutDashboard, open: to('store-decoration') },
    { label: 'Pendaftaran NIB', Icon: IconFileTextDashboard, open: to('register-nib') },
    {
      label: 'Pinjaman',
      Icon: IconMoneyDashboard,
      open: () => nav.openTab('Pinjaman'),
      isShown: os === 'android',
    },
    {
      label: 'Saldo Pendapatan',
      Icon: IconWalletPrimary,
      open: to('income-balance-detail'),
      isShown: FEATURE_FLAG.SHOW_INCOME_BALANCE && hasFundAccess,
    },
    {
      label: FUND_DISBURSEMENT,
      Icon: IconEmptyWalletPrimary,
      open: to('fund-disbursement'),
      isShown: FEATURE_FLAG.FUND_DISBURSEMENT && hasFundAccess,
    },
    {
      label: 'E-Sign & E-Meterai',
      Icon: IconDocumentOrder,
      open: openEsign,
      isShown: FEATURE_FLAG.ESIGN_EMATERAI,
    },
    {
      label: 'E-Faktur',
      Icon: IconReceiptEdit,
      open: to('tax-invoice'),
      isShown: hasTaxInvoices,
    },
  ];
  // A missing isShown counts as true through the default, so unconditional entries can leave it
  // out.
  return entries.filter(({ isShown = true }) => isShown);
}

/** The seller's account at the signing service, which the e-sign screens keep on the device. */
type EsignRecord = { status?: boolean; data?: unknown };

function useEsignRecord(): EsignRecord {
  const [record, setRecord] = useState<EsignRecord>({});
  // Reading on focus, not just once, picks up a record that an e-sign screen has written in the
  // meantime.
  useOnFocus(() => {
    // A stored JSON null becomes an empty record, since reading status from null would throw in
    // openEsign.
    const onSuccess = (text: string) => setRecord(JSON.parse(text) ?? {});
    void getCachedData({ key: VAR_STORAGE.ESIGN, onSuccess });
  });
  return record;
}
