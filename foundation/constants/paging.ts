/**
 * How a paged list loads: RESET starts again at page 1, DISABLED repeats the page last fetched,
 * SHOWN all pages up to that one, and no kind at all is the next page.
 */
export const PAGINATE_TYPE = { RESET: 'RESET', DISABLED: 'DISABLED', SHOWN: 'SHOWN' } as const;
export type PaginateType = (typeof PAGINATE_TYPE)[keyof typeof PAGINATE_TYPE];
