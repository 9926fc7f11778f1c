export * from './bitmaps';
export * from './drawings';
export { IlustrationFooter } from '../images/entrance';
export { IMAGE_OSS } from './remote';
