export { money } from './money';
export { schedule } from './schedule';
