import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useList } from '../../../core/state/useList';
import { storedPhoneNumber } from '../../../foundation/numbers';
import { digitsOf } from '../../../foundation/text';
import { OFFLINE } from '../../../services/offline';
import type { OfflineBuyer } from '../../../services/types/offline';
import { selectBuyer } from '../selectors';
import { SET_BUYER } from '../store/actionTypes';

/** Shorter numbers find too many buyers. */
const LOOKED_UP = 10;
const SHORTEST = 8;

/** Longer ones are no phone numbers. */
const LONGEST = 17;

/** Those without an account may share a number, as a household does. */
export const keyOf = ({ user_id, phone_number, name }: OfflineBuyer) =>
  user_id || `${phone_number} ${name}`;

/** Who buys. It stays with the cart, also while the seller goes back for another product. */
export function useBuyer(onForget: () => void) {
  const dispatch = useAppDispatch();
  const { phone, chosen: phoneSelected } = useAppSelector(selectBuyer);
  const [isFinding, setFinding] = useState(false);
  const [isTooShort, setTooShort] = useState(false);
  const found = useList({
    load: isFinding ? (query) => OFFLINE.getUserPhone({ limit: 10, ...query }) : undefined,
    query: { keyword: phone },
    rows: ({ buyers }) => buyers ?? [],
    idOf: keyOf,
  });

  const put = (buyer: OfflineBuyer | undefined) => {
    dispatch(SET_BUYER({ phone: buyer?.phone_number ?? '', chosen: buyer }));
    setFinding(false);
  };
  return {
    phone,
    phoneSelected,
    /** Only private persons who are registered have vouchers. */
    hasVouchers: phoneSelected?.buyer_type === 'retail' && Boolean(phoneSelected.user_id),
    found,
    /** Nothing says that a page is missing: the next scroll to the end asks for it again. */
    findMore: found.failure === undefined ? found.onEndReached : found.onRetry,
    isFinding,
    isTooShort,
    type(text: string) {
      const digits = digitsOf(text);
      // The country's code takes the zero's place.
      const national = /^(0|62)/.test(digits) ? `62${storedPhoneNumber(digits)}` : digits;
      const number = national.slice(0, LONGEST);
      if (number === '' || number.length >= SHORTEST) setTooShort(false);
      setFinding(number.length >= LOOKED_UP);
      dispatch(SET_BUYER({ phone: number }));
    },
    choose: put,
    forget() {
      put(undefined);
      onForget();
    },
    /** The typed number is that of somebody new. */
    keepTyped: () => setFinding(false),
    /** Whether the number may go out with a sale; says so where it may not. */
    check() {
      const isRefused = phone.length > 1 && phone.length < SHORTEST;
      setTooShort(isRefused);
      return !isRefused;
    },
  };
}
