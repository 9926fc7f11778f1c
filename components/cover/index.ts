export { TopSnackbar } from '../notices/TopSnackbar';
export { CoverQris } from '../cashier/CoverQris';
export { CoverQrisPayment } from '../shipping/CoverQrisPayment';
