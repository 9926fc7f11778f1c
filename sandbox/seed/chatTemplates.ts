/*
 * Gives an account that trades its four ready-made chat replies, with order numbers 1, 3, 5 and 7,
 * and any other account an empty list.
 */
import type { Trade } from './account.types.ts';
import type { ShortcutMessage } from './types.ts';

/**
 * The position sets both id and order, so new texts belong at the end.
 */
const TEXTS = [
  'Halo, ada yang bisa kami bantu?',
  'Barang siap dikirim hari ini.',
  'Mohon ditunggu, kami cek stok dulu.',
  'Terima kasih atas pesanan Anda!',
];

/** Their numbers have gaps, as after some have been deleted. */
export const chatTemplates = (trade?: Trade): ShortcutMessage[] =>
  trade
    ? TEXTS.map((template, index) => ({
        id: `template-${index + 1}`,
        order: 2 * index + 1,
        template,
      }))
    : [];
