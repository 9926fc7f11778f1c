export { orders } from './orders';
export { schedule } from './schedule';
