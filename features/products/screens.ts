export { AddProduct } from './AddProductScreen';
export { DetailProduct } from './DetailProductScreen';
export { GateProduct } from './GateProductScreen';
export { ProductList } from './ProductListScreen';
