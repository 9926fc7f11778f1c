import type { ApiResponse } from '../../services/http/reply';

type Meta = NonNullable<ApiResponse['meta']>;

/** Says from a reply's envelope whether the marketplace has refused the request. */
export type RefusalCheck = (meta: Meta) => boolean;

/** 202 and 400 are the marketplace's refusals, unless it says success all the same. */
export const isRefused: RefusalCheck = ({ success, code }) =>
  success === false || code === 400 || (code === 202 && !success);

/** For what the admins review: there 202 means that it is saved and waits for them. */
export const isRefusedUnlessPending: RefusalCheck = (meta) => meta.code !== 202 && isRefused(meta);

export const lacksSuccess: RefusalCheck = ({ success }) => !success;
export const lacksCode200: RefusalCheck = ({ code }) => code !== 200;
/** For what only the code 200 and no other sign of a refusal makes a success. */
export const lacksPlainSuccess: RefusalCheck = (meta) => lacksCode200(meta) || isRefused(meta);
export const neverRefused: RefusalCheck = () => false;
