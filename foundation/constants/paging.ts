/**
 * How a paged list loads: RESET starts again at page 1, DISABLED repeats the page last fetched,
 * and no kind at all is the next page.
 */
export const PAGINATE_TYPE = { RESET: 'RESET', DISABLED: 'DISABLED' } as const;

/** A further kind: repeats all pages up to the one last fetched. */
export const SHOWN_PAGES = 'SHOWN';

export type PaginateType = (typeof PAGINATE_TYPE)[keyof typeof PAGINATE_TYPE] | typeof SHOWN_PAGES;
