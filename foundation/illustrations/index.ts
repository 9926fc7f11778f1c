export * from './bitmaps';
export * from './drawings';
export * from './entrance';
export { IlustrationFooter } from '../images/entrance';
export { IMAGE_OSS } from './remote';
