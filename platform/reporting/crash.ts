/*
 * Records lines, users and crashes as reports; crash() here leaves the page running.
 */
import type { Crash } from './reporting.types';
import { keepReport } from './reports';

export const crash: Crash = {
  log: (line) => keepReport('crash', line),
  setUser: async (id, attributes) => keepReport('crash', 'user', { id, ...attributes }),
  crash: () => keepReport('crash', 'crash'),
};
