export { account } from './account';
export { cashier } from './cashier';
export { esign } from './esign';
export { licence } from './licence';
export { money } from './money';
export { registers } from './registers';
export { schedule } from './schedule';
export { tax } from './tax';
