export { TopSnackbar } from '../notices/TopSnackbar';
export { CoverQrisPayment } from '../shipping/CoverQrisPayment';
