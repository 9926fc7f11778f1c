import type { PaymentDueDate } from './types.ts';

/** Every seller offers the first, the third and the fifth. */
export const creditTerms = (): PaymentDueDate[] =>
  [14, 21, 30, 45, 60, 90].map((duration) => {
    const is_default = [14, 30, 60].includes(duration);
    return { duration, is_default, is_active: is_default || duration === 45 };
  });
