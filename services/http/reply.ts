/** The body of every answer of the marketplace. The server may leave out any field. */
export type ApiResponse<Data = unknown> = {
  meta?: { code?: number; message?: string; success?: boolean; status?: number };
  data?: Data;
};

/**
 * The body of an answer: empty, a list, or a record with an envelope's fields or with those that the
 * request answers without one. Anything else comes from a gateway in between, as its page or
 * `{ message: 'Service Unavailable' }`: whatever its status, the marketplace has answered nothing.
 */
export function bodyOf<Body>({ data }: { data: Body }, fields: readonly string[] = []): Body {
  if (!data || isAnswer(data, ['meta', 'data', ...fields])) return data;
  const error = new Error('Request failed with a page in place of the answer');
  // With a status, unlike a broken line's: somebody has answered.
  throw Object.assign(error, { isAxiosError: true, status: 500 });
}

function isAnswer(body: unknown, fields: readonly string[]) {
  if (typeof body !== 'object' || body === null) return false;
  const names = Object.keys(body);
  return Array.isArray(body) || names.length === 0 || names.some((name) => fields.includes(name));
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
