export { Document } from './DocumentsScreen';
