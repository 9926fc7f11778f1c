import type { ApiResponse } from '../../services/http/reply';

type Meta = NonNullable<ApiResponse['meta']>;

/** Says from a reply's envelope whether the marketplace has refused the request. */
export type Verdict = (meta: Meta) => boolean;

/** 202 and 400 are the marketplace's refusals, unless it says success all the same. */
export const isRefused: Verdict = ({ success, code }) =>
  success === false || code === 400 || (code === 202 && !success);

/** For what the admins review: there 202 means that it is saved and waits for them. */
export const isRefusedUnlessPending: Verdict = (meta) => meta.code !== 202 && isRefused(meta);

export const lacksSuccess: Verdict = ({ success }) => !success;
export const lacksCode200: Verdict = ({ code }) => code !== 200;
/** For what only the code 200 and no other sign of a refusal makes a success. */
export const lacksPlainSuccess: Verdict = (meta) => lacksCode200(meta) || isRefused(meta);
export const neverRefused: Verdict = () => false;
