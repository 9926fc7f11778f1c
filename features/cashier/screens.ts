export { VornaKasir } from './home/VornaKasirScreen';
export { FavoriteProduct } from './picking/FavoriteProductScreen';
export { PilihProduk } from './picking/PilihProdukScreen';
export { Konfirmasi } from './confirmation/KonfirmasiScreen';
export { PaymentCash } from './payment/PaymentCashScreen';
export { CodeQR } from './payment/CodeQRScreen';
export { DetailTransactionKasir } from './detail/DetailTransactionKasirScreen';
export { PreviewStrukKasir } from './receipt/PreviewStrukKasirScreen';
