export { orders } from './orders';
export { products } from './products';
export { tax } from './tax';
