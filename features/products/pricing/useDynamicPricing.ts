import { useState } from 'react';

export const PRICE_TYPE = { normal: 1, wholesale: 2, tempo: 3 };

type PriceTypeOption = { id: number; label: string; show: boolean };

const chooseTypePrice: PriceTypeOption[] = [
  { id: PRICE_TYPE.normal, label: 'Harga Normal', show: true },
  { id: PRICE_TYPE.wholesale, label: 'Harga Grosir', show: false },
  { id: PRICE_TYPE.tempo, label: 'Harga Tempo', show: true },
];

/** How a product is priced: `checkedPrice` is the chosen type's `id`, 0 before the seller chose. */
export function useDynamicPricing() {
  const [checkedPrice, setCheckedPrice] = useState(0);
  const checkedTypePrice = (option: number | { id: number }) =>
    setCheckedPrice(typeof option === 'number' ? option : option.id);
  return { chooseTypePrice, checkedPrice, func: { checkedTypePrice, setCheckedPrice } };
}
