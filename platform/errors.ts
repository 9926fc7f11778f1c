/*
 * Hands both calls to keepReport under 'errors', with the call's own name.
 */
import { keepReport } from './reports';
import type { Errors } from './reporting.types';

export const errors: Errors = {
  init: (options) => keepReport('errors', 'init', options),
  report: (error) => keepReport('errors', 'report', error),
};
