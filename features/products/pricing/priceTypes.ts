/** The ids by which the remote configuration, too, knows the types of price. */
export const PRICE_TYPE = { normal: 1, wholesale: 2, tempo: 3 };

export const chooseTypePrice = [
  { id: PRICE_TYPE.normal, label: 'Harga Normal', show: true },
  { id: PRICE_TYPE.wholesale, label: 'Harga Grosir', show: false },
  { id: PRICE_TYPE.tempo, label: 'Harga Tempo', show: true },
];
