export { VornaKasir } from './home/VornaKasirScreen';
export { FavoriteProduct } from './picking/FavoriteProductScreen';
export { PilihProduk } from './picking/PilihProdukScreen';
export { Konfirmasi } from './confirmation/KonfirmasiScreen';
