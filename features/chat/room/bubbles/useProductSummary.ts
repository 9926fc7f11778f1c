/*
 * Loads the few fields of a product that a chat card needs, starting from an empty summary and
 * leaving it unchanged when the request fails.
 */
import { useEffect, useState } from 'react';
import { lacksSuccess } from '../../../../core/state/refusals';
import { ask } from '../../../../core/state/send';
import { PRODUCT } from '../../../../services/product';

type ChatProductSummary = { id?: string; name?: string; price?: number; image?: string };

/** What a card shows of the first of these products; nothing until it is there. */
export function useProductSummary(products: readonly string[] | null | undefined) {
  // Further ids are ignored: ['a', 'b'] loads 'a'. With null or an empty list no request goes out.
  const id = products?.[0];
  const [summary, setSummary] = useState<ChatProductSummary>({});
  useEffect(() => {
    if (!id) return undefined;
    let isWanted = true;
    const load = async () => {
      const outcome = await ask(() => PRODUCT.getDetail(id), lacksSuccess);
      const product = outcome.ok ? outcome.reply.data : undefined;
      // Checked after the wait, since the component may have gone or moved to another id by then.
      if (!isWanted || !product) return;
      const [asset] = product.assets ?? [];
      setSummary({
        id: product._id,
        name: product.name,
        price: product.price_before_ppn,
        image: asset?.asset_ref,
      });
    };
    void load();
    return () => {
      isWanted = false;
    };
  }, [id]);
  return summary;
}
