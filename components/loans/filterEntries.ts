import type { SortFilterOption } from './ModalSortFilter';

/** The states of a loan against an invoice. */
export const filterStatusEntries: readonly SortFilterOption[] = [
  { id: 'all', name: 'Semua' },
  { id: 7, name: 'Diproses', description: 'Pengajuan pendanaan sedang diproses' },
  { id: 8, name: 'Diterima', description: 'Pengajuan pendanaan diterima' },
  { id: 9, name: 'Ditolak', description: 'Pengajuan pendanaan ditolak' },
  { id: 10, name: 'Dicairkan', description: 'Pengajuan pendanaan sudah dicairkan' },
  { id: 11, name: 'Lunas', description: 'Pengembalian pengajuan pendanaan sudah dilakukan' },
];

/** Those of a loan against a purchase order. */
export const filterStatusEntriesPo: readonly SortFilterOption[] = [
  { id: 'diterima', name: 'Diterima' },
  { id: 'dicairkan', name: 'Dicairkan' },
  { id: 'lunas', name: 'Lunas' },
];

/** By what the orders that are open for financing are filtered and sorted. */
export const FILTER: Readonly<Record<'PO_FINANCING' | 'SORTING', readonly SortFilterOption[]>> = {
  PO_FINANCING: [
    { name: 'Semua Status' },
    { id: 'pending_buyer', name: 'Menunggu Persetujuan Pembeli' },
    { id: 'pending_financier', name: 'Menunggu Proses Pengajuan' },
    { id: 'rejected_buyer', name: 'Ditolak Pembeli' },
  ],
  SORTING: [
    { id: 'DESC', name: 'Pembayaran Tempo Terlama' },
    { id: 'ASC', name: 'Pembayaran Tempo Tersingkat' },
  ],
};
