export { ImageEditor } from './ImageEditorScreen';
export { StoreDecoration } from './StoreDecorationScreen';
