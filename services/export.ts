/*
 * Asks the marketplace to export orders and reads the history of exports; the two calls share no
 * state here.
 */
import { api, type Answer } from './http/api';
import type { ExportHistory, ExportOrdersRequest } from './types/export';
import type { Query } from './types/shared';

export const EXPORT = {
  postExportOrders: (body: ExportOrdersRequest): Answer => api.post('/seller/export/orders', body),
  getExportHistory: (params?: Query): Answer<ExportHistory> =>
    api.get('/seller/export', { params }),
};
