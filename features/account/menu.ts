/*
 * Holds the entries of the account page as data and decides whether the gated ones may open. The
 * page draws one list for each inner array of `MENU` and adds the press itself. For an entry
 * marked `isGated` it asks `mustComplete` first and, on true, sends the seller to complete the
 * data instead.
 */
import type { RouteKey } from '../../core/navigation/params';
import { SELLER_STATUS } from '../../foundation/constants/sellerStatus';
import {
  IconBuilding,
  IconCalendarColored,
  IconCarSend,
  IconClockBlue,
  IconDoc,
  IconExp,
  IconFinace,
  IconKey,
  IconOfflineStore,
  Iconphone,
  IconsettingProfile,
  IconShield,
} from '../../foundation/icons';
import type { Seller } from '../../services/types/user';

/**
 * What an entry needs to be shown, plus where it leads. Without `isGated` it opens for everyone.
 */
type Entry = {
  title: string;
  description?: string;
  Icon: typeof IconBuilding;
  route: RouteKey;
  /** Opens only for a company whose data are complete. */
  isGated?: boolean;
};

/**
 * Both the order of the groups and the order within them are what the seller sees. `route` is
 * typed as a `RouteKey`, so a key that the navigation doesn't know fails to compile.
 */
export const MENU: readonly (readonly Entry[])[] = [
  [
    {
      title: 'Pengaturan Perusahaan',
      description: 'Profil, pemegang saham, & SDM perusahaan',
      Icon: IconBuilding,
      route: 'companySetting',
      isGated: true,
    },
    {
      title: 'Dokumen',
      description: 'Semua dokumen yang perusahaan kamu miliki.',
      Icon: IconDoc,
      route: 'document',
      isGated: true,
    },
    {
      title: 'Pengiriman',
      description: 'Atur jenis pengiriman kamu di sini.',
      Icon: IconCarSend,
      route: 'shipment',
    },
    {
      title: 'Keuangan',
      description: 'Daftar keuangan mulai dari akun bank, neraca, SPT pajak tahunan, dan modal.',
      Icon: IconFinace,
      route: 'finance',
    },
    {
      title: 'Vorna Kasir',
      description: 'Jual barang langsung kepada pembeli di Bazaar atau Toko Anda',
      Icon: IconOfflineStore,
      route: 'vornaKasir',
    },
    {
      title: 'Masa Pembayaran Tempo',
      description: 'Atur masa pembayaran tempo',
      Icon: IconClockBlue,
      route: 'payment-period',
    },
    {
      title: 'Jadwal Operasional Toko',
      description: 'Atur hari libur tokomu.',
      Icon: IconCalendarColored,
      route: 'operational-schedule',
    },
  ],
  [
    {
      title: 'Pengalaman Kerja',
      description: 'Daftar pengalaman kerja staff toko/perusahaan.',
      Icon: IconExp,
      route: 'jobExp',
    },
    {
      title: 'Mesin & Peralatan',
      description: 'Daftar mesin & peralatan yang dimiliki.',
      Icon: IconsettingProfile,
      route: 'tools',
    },
  ],
  [
    { title: 'Atur Kata Sandi', Icon: IconKey, route: 'changePassword' },
    { title: 'Tentang Aplikasi', Icon: Iconphone, route: 'about' },
    { title: 'Syarat & Ketentuan', Icon: IconShield, route: 'term' },
  ],
];

/** Whether the company's data have to be completed or mended before its settings open. */
export function mustComplete(seller: Seller | undefined, draftStatus: number | null): boolean {
  // Without a seller the status is undefined and the result false, so the gate stays open until
  // one is known. A missing `complete` counts as incomplete.
  const { status, complete = false } = seller ?? {};
  const { APPROVED, REJECTED, DRAFT } = SELLER_STATUS;
  // These win over `complete`: a rejected seller is sent on even with complete data, and so is an
  // approved one who has an open draft.
  if (status === REJECTED || status === DRAFT || draftStatus === DRAFT) return true;
  // Completeness matters for an approved seller alone; with another status, such as one that
  // matches none of the three, the settings open.
  return status === APPROVED && !complete;
}
