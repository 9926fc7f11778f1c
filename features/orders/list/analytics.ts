import { analyticsLog } from '../../../core/reporting/analytics';
import { filterAnalyticsKey } from '../../../foundation/constants/orders';
import { formatDate } from '../../../foundation/dates';
import type { FilterChoice } from '../types';

const SEARCHED: Readonly<Record<string, string>> = { vso: 'so', po: 'po', bt: 'bast' };

/** Tells which kind of number the seller has searched for. */
export function analyticsLogSearchTrx(keyword: string) {
  const kind = SEARCHED[keyword.toLowerCase().split('-')[0] ?? ''];
  if (kind) analyticsLog(`search_pesanan_${kind}`);
}

/** A query's key with its value, which may name several things. */
export function analyticsFilterTrx(key: string, value: string | number) {
  const words = filterAnalyticsKey[key];
  if (!words) return;
  for (const part of String(value).split(',')) {
    const word = words.value ? words.value[part] : part;
    if (word) analyticsLog(`transaksi_filter_${words.key}_${word}`);
  }
}

function logChoice({ title = '', param }: FilterChoice) {
  const isAll = title.toLowerCase().includes('semua');
  for (const [key, value] of Object.entries(param)) {
    const group = filterAnalyticsKey[key]?.key;
    if (!isAll) analyticsFilterTrx(key, value);
    else if (group) analyticsLog(`transaksi_filter_${group}_semua`);
  }
}

const dayOf = (date: string | number | undefined) => formatDate(date ?? new Date(), 'DDMMYY');

/** What a list of orders is asked for. */
export function logOrderQuery(keyword: string, choices: readonly FilterChoice[]) {
  if (keyword) analyticsLogSearchTrx(keyword);
  for (const choice of choices) logChoice(choice);
  const { date_start, date_end } = paramsOf(choices);
  if (date_start ?? date_end) {
    const range = { start_date: dayOf(date_start), end_date: dayOf(date_end) };
    analyticsLog('transaksi_filter_tanggal', range);
  }
}

/** What the choices of the filter add to a query. */
export const paramsOf = (choices: readonly FilterChoice[]): FilterChoice['param'] =>
  Object.assign({}, ...choices.map(({ param }) => param));

const OPENED: Readonly<Record<number, string>> = {
  5: 'diproses',
  7: 'diterima',
  8: 'baru',
  21: 'pembayaran_terverifikasi',
  36: 'menunggu_diambil',
  37: 'siap_dikirim',
  38: 'dalam_pengiriman',
};

/** An order of this status was opened. */
export function setAnalyticsLogByStatus(status: number | undefined) {
  const name = OPENED[status ?? 0];
  if (name) analyticsLog(`detail_transaksi_pesanan_${name}`);
}
