/** The approval tabs of registers and documents; 0 is the tab of all records. */
export type ApprovalTab = 0 | 1 | 2 | 3;
