/** The three flags of a request; at most one is true. */
export type FetchStatus = { isLoading: boolean; isSuccess: boolean; isError: boolean };

export const STATUS_FETCH = {
  LOADING: { isLoading: true, isSuccess: false, isError: false },
  SUCCESS: { isLoading: false, isSuccess: true, isError: false },
  ERROR: { isLoading: false, isSuccess: false, isError: true },
} as const satisfies Record<string, FetchStatus>;
