export { TopSnackbar } from '../notices/TopSnackbar';
