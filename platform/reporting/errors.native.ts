/*
 * Starts Sentry and hands it caught errors, dropping the id it returns.
 */
import { captureException, init } from '@sentry/react-native';
import type { Errors } from './reporting.types';

export const errors: Errors = {
  init: (options) => init(options),
  report: (error) => void captureException(error),
};
