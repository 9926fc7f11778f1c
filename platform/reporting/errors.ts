/*
 * Keeps the start options and the reported errors in the reports list.
 */
import type { Errors } from './reporting.types';
import { keepReport } from './reports';

export const errors: Errors = {
  init: (options) => keepReport('errors', 'init', options),
  report: (error) => keepReport('errors', 'report', error),
};
