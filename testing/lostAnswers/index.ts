export { account } from './account';
export { money } from './money';
export { cashier } from './cashier';
export { registers } from './registers';
export { schedule } from './schedule';
export { tax } from './tax';
