export * from './bitmaps';
export * from './drawings';
export { IMAGE_OSS } from './remote';
