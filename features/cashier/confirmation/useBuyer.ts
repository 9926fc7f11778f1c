import { useState } from 'react';
import { useList } from '../../../core/state/useList';
import { storedPhoneNumber } from '../../../foundation/numbers';
import { digitsOf } from '../../../foundation/text';
import { OFFLINE } from '../../../services/offline';
import type { OfflineBuyer } from '../../../services/types/offline';

/** Shorter numbers find too many buyers. */
const LOOKED_UP = 10;
const SHORTEST = 8;

/** Who buys: nobody in particular, a typed number, or a buyer of the marketplace. */
export function useBuyer(onForget: () => void) {
  const [phone, setPhone] = useState('');
  const [phoneSelected, setPhoneSelected] = useState<OfflineBuyer>();
  const [isFinding, setFinding] = useState(false);
  const [isTooShort, setTooShort] = useState(false);
  const found = useList({
    load: isFinding ? (query) => OFFLINE.getUserPhone({ limit: 10, ...query }) : undefined,
    query: { keyword: phone },
    rows: ({ buyers }) => buyers ?? [],
    idOf: ({ user_id, phone_number }) => user_id ?? phone_number,
  });

  const put = (buyer: OfflineBuyer | undefined) => {
    setPhoneSelected(buyer);
    setPhone(buyer?.phone_number ?? '');
    setFinding(false);
  };
  return {
    phone,
    phoneSelected,
    /** Only private persons who are registered have vouchers. */
    hasVouchers: phoneSelected?.buyer_type === 'retail' && Boolean(phoneSelected.user_id),
    found,
    isFinding,
    isTooShort,
    type(text: string) {
      const digits = digitsOf(text);
      // The country's code takes the zero's place.
      const number = /^(0|62)/.test(digits) ? `62${storedPhoneNumber(digits)}` : digits;
      if (number === '' || number.length >= SHORTEST) setTooShort(false);
      setFinding(number.length >= LOOKED_UP);
      setPhone(number);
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
