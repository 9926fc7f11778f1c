import { useState } from 'react';
import { useDelayedReport } from '../../../components/search/useDelayedReport';
import { loadGuard } from '../../../core/state/loadGuard';
import { lacksCode200 } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { useList } from '../../../core/state/useList';
import { OFFLINE } from '../../../services/offline';
import type {
  BuyerVoucher,
  OfflineOrderRequest,
  PromoCheckResult,
} from '../../../services/types/offline';

export type VoucherPickerProps = {
  visible: boolean;
  /** The code that applies already; '' for none. */
  voucher: string;
  /** For whom and for what codes are checked. */
  payload: { buyer_user_id: string; products: OfflineOrderRequest['product_items'] };
  onClose: () => void;
  /** Without a result none applies any more. */
  onSimpanVoucher: (result?: PromoCheckResult) => void;
};

/** What outlives a closed sheet as long as its voucher applies. */
type Choice = { text: string; chosen?: BuyerVoucher; result?: PromoCheckResult };
type Search = Choice & {
  /** The text has just changed, or its code is being checked. */
  isSearching?: boolean;
  /** What the cards are narrowed down to; nothing has been typed without it. */
  searched?: string;
  isSubmitting?: boolean;
  error?: string;
};

/** What the marketplace says of a code, unless no answer came. */
type Checked = PromoCheckResult & { isUnknown?: boolean };

const REST_MS = 1000;
const UNTOUCHED: Search = { text: '' };

export function useVoucherPicker(props: VoucherPickerProps) {
  const { visible, voucher, payload, onSimpanVoucher } = props;
  const { check, stopCheck } = useCodeCheck(payload);
  const [search, setSearch] = useState(UNTOUCHED);
  const [wasVisible, setWasVisible] = useState(visible);
  const put = (change: Partial<Search>) => setSearch((held) => ({ ...held, ...change }));
  /** Another voucher: what was said of the one before says nothing of this one. */
  const begin = (change: Partial<Search>) => {
    stopCheck();
    put({ chosen: undefined, result: undefined, isSubmitting: false, error: '', ...change });
  };
  if (visible !== wasVisible) {
    const { text, chosen, result } = search;
    setWasVisible(visible);
    setSearch(voucher ? { text, chosen, result } : UNTOUCHED);
  }

  const list = useVouchers(visible);
  const known = list.data ?? [];
  const { text, chosen, result, searched = '', isSearching = false } = search;
  const shown = withCode(known, searched);
  /** A whole code that no card has: the marketplace knows whether there is such a voucher. */
  const isUnknown = (typed: string) => isCode(typed) && withCode(known, typed).length === 0;
  const isTypedCode = isUnknown(text);

  const find = async (typed: string) => {
    const isAsked = isUnknown(typed);
    put({ searched: typed, isSearching: isAsked });
    if (!isAsked) return;
    const found = await check(typed);
    if (found) put({ result: found.isUnknown ? undefined : found, isSearching: false });
  };
  useDelayedReport(text, isSearching ? REST_MS : undefined, find);

  const settle = (found: PromoCheckResult) =>
    found.error ? put({ error: found.message ?? '' }) : onSimpanVoucher(found);

  return {
    list,
    shown,
    text,
    chosen,
    error: search.error,
    isSearching,
    isSubmitting: search.isSubmitting ?? false,
    isValidCode: isTypedCode && result !== undefined && !result.error,
    canApply:
      !list.isLoading && !isSearching && (isTypedCode || (Boolean(chosen) && shown.length > 0)),
    type: (typed: string) => begin({ text: typed, isSearching: true }),
    choose(card: BuyerVoucher) {
      const isSame = card.voucher_code === chosen?.voucher_code;
      begin({ text: '', isSearching: false, chosen: isSame ? undefined : card });
    },
    async apply() {
      if (isTypedCode && result) return settle(result);
      put({ isSubmitting: true, error: '' });
      const found = await check(isTypedCode ? text : (chosen?.voucher_code ?? ''));
      if (!found) return;
      put({ isSubmitting: false });
      settle(found);
    },
    close() {
      stopCheck();
      props.onClose();
    },
  };
}

/** Loads the vouchers each time the sheet opens. */
const useVouchers = (isOpen: boolean) =>
  useList({
    load: isOpen ? () => OFFLINE.getVoucher({ page: 1, limit: 50, keyword: '' }) : undefined,
    rows: ({ data }: { data?: BuyerVoucher[]; paginator?: undefined }) => data ?? [],
    refused: lacksCode200,
    idOf: ({ voucher_code }) => voucher_code,
  });

/** Asks about a code. An answer counts until another code is asked about, or until `stopCheck`. */
function useCodeCheck(payload: VoucherPickerProps['payload']) {
  const [guard] = useState(loadGuard);
  return {
    stopCheck: guard.end,
    async check(voucher_code: string): Promise<Checked | undefined> {
      const isLatest = guard.begin();
      const body = { ...payload, voucher_code };
      const outcome = await ask(() => OFFLINE.checkVoucher(body), lacksCode200);
      if (!isLatest() || outcome.end === 'outdated') return undefined;
      if (!outcome.ok) {
        return { error: true, message: outcome.message, isUnknown: outcome.end === 'unanswered' };
      }
      return outcome.reply.data ?? { error: true, message: outcome.reply.meta?.message };
    },
  };
}

/** Those whose code contains the text; a shorter text finds them all. */
function withCode(vouchers: readonly BuyerVoucher[], text: string) {
  if (!isCode(text)) return vouchers;
  const wanted = text.toLowerCase();
  return vouchers.filter(({ voucher_code }) => voucher_code?.toLowerCase().includes(wanted));
}

const isCode = (text: string) => text.length > 4;
