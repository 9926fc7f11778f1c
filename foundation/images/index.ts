export * from './bitmaps';
export * from './drawings';
export * from './logo';
export { ImageFooterLoginNew, ImageLogoBumn, ImageNotif } from './entrance';
