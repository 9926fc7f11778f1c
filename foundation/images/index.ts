export * from './bitmaps';
export * from './drawings';
export * from './logo';
export * from './partner';
export { ImageFooterLoginNew, ImageNotif } from './entrance';
