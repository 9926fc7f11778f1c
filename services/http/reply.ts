/** The body of every answer of the marketplace. The server may leave out any field. */
export type ApiResponse<Data = unknown> = {
  meta?: { code?: number; message?: string; success?: boolean; status?: number };
  data?: Data;
};

/**
 * The body of an answer, empty or a record. Anything else is the page of a gateway in between: whatever
 * its status, the marketplace has answered nothing.
 */
export function bodyOf<Body>({ data }: { data: Body }): Body {
  if (!data || typeof data === 'object') return data;
  const error = new Error('Request failed with a page in place of the answer');
  throw Object.assign(error, { isAxiosError: true });
}

export type Paginator = {
  limit?: number;
  itemCount?: number;
  page?: number;
  pageCount?: number;
  hasPrevPage?: boolean;
  hasNextPage?: boolean;
  prevPage?: number | null;
  nextPage?: number | null;
};
