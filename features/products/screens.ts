export { AddProduct } from './AddProductScreen';
export { ChooseCategory } from './ChooseCategoryScreen';
export { DetailProduct } from './DetailProductScreen';
export { GateProduct } from './GateProductScreen';
export { ProductList } from './ProductListScreen';
