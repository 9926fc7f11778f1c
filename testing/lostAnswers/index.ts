export { tax } from './tax';
export { products } from './products';
