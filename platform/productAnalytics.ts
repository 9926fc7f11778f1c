/*
 * Hands each tracked event to `keepReport` under the name productAnalytics.
 */
import { keepReport } from './reports';
import type { ProductAnalytics } from './reporting.types';

export const productAnalytics: ProductAnalytics = {
  track: async (name, properties) => keepReport('productAnalytics', name, properties),
};
