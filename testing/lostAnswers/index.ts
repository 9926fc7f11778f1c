export { tax } from './tax';
