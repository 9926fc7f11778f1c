/*
 * Keeps each tracked event as a report in the page.
 */
import type { ProductAnalytics } from './reporting.types';
import { keepReport } from './reports';

export const productAnalytics: ProductAnalytics = {
  track: async (name, properties) => keepReport('productAnalytics', name, properties),
};
