/** The approval tabs of registers and documents; 0 is the tab of all records. */
export type ApprovalTab = 0 | 1 | 2 | 3;

export const APPROVAL_TABS = [
  { key: 'all', title: 'Semua', status: 0 },
  { key: 'review', title: 'Direview', status: 1 },
  { key: 'approve', title: 'Disetujui', status: 2 },
  { key: 'reject', title: 'Ditolak', status: 3 },
] as const satisfies { key: string; title: string; status: ApprovalTab }[];
