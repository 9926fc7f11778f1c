export { products } from './products';
export { tax } from './tax';
