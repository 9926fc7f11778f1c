import { config } from '../../../platform/app/config';
import { path } from '../../../services/http/path';
import type { Id } from '../../../services/types/shared';

type Page = 'invoice' | 'po' | 'proforma' | 'sj' | 'view';

/** The marketplace's own page of an order's document. */
export const documentPage = (page: Page, invoice: Id) =>
  config('BASE_URL_SELLER') + path`/document/${page}/${invoice}`;
