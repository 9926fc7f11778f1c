/** The body of every answer of the marketplace. The server may leave out any field. */
export type ApiResponse<Data = unknown> = {
  meta?: { code?: number; message?: string; success?: boolean; status?: number };
  data?: Data;
};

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
