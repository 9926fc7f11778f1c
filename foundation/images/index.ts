export * from './bitmaps';
export * from './drawings';
