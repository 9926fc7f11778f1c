import { setCurrency } from '../../foundation/money';

// Each place writes its amounts in its own way. Everywhere else it is `rupiah`: "Rp15.000".

type Amount = number | null | undefined;
const written = (amount: Amount) => setCurrency(amount) ?? '';

/** "Rp. 15.000": a picker's card, a line of the cart, the sheet that changes it. */
export const priceText = (amount: Amount) => `Rp. ${written(amount)}`;
/** "Rp.15.000": the total of the confirmation. */
export const totalText = (amount: Amount) => `Rp.${written(amount)}`;
/** "Rp 15.000": the receipt. */
export const receiptText = (amount: Amount) => `Rp ${written(amount)}`;
