import type { ReactNode } from 'react';

export type HintName = 'proof' | 'receipt' | 'courier' | 'receiptDocument';

/**
 * Explains, once for each seller, the part of the order detail that it stands around. Which of them
 * shows, and when, is decided in this folder.
 */
export function DeliveryHint({ children }: { name: HintName; children: ReactNode }) {
  return children;
}
