export { DocumentForm } from './DocumentFormScreen';
export { Document } from './DocumentsScreen';
