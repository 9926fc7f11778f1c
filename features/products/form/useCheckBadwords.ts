import { useEffect, useEffectEvent, useState } from 'react';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { tidy } from '../../../foundation/text';
import { after } from '../../../foundation/wait';
import { PRODUCT } from '../../../services/product';
import type { ProductFields } from './useProductFields';

/** As long as a pause in typing. */
const PAUSE_MS = 400;

/** The marketplace's code for who asks too often. */
const TOO_MANY = 429;

const FORBIDDEN = 'Nama Produk/Jasa terdeteksi mengandung kata terlarang';

/**
 * Takes the name as it is typed and asks in each pause whether a product may be called so. A stored
 * name isn't asked about.
 */
export function useCheckBadwords({ form, change, amend }: ProductFields['information']) {
  const [typed, setTyped] = useState('');
  const { productName } = form;
  const refuse = useEffectEvent((name: string) => {
    if (productName.value !== name) return;
    amend('productName', { error: true, message: FORBIDDEN });
  });
  const check = useEffectEvent(async (name: string) => {
    if (productName.error || productName.value !== name) return;
    const answer = await ask(() => PRODUCT.checkBadwords({ keyword: [name] }), lacksSuccess);
    // Without an answer, or after too many names, nobody knows: the save checks it again.
    if (answer.end === 'refused' && answer.code !== TOO_MANY) refuse(name);
  });
  useEffect(() => (typed ? after(PAUSE_MS, () => void check(typed)) : undefined), [typed]);

  return (name: string) => {
    change('productName', name);
    setTyped(tidy(name));
  };
}
