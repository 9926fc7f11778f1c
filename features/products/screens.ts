export { GateProduct } from './GateProductScreen';
export { ProductList } from './ProductListScreen';
