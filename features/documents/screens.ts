export { DocumentForm } from './DocumentFormScreen';
export { Document } from './DocumentsScreen';
export { Preview } from './PreviewScreen';
export { FormDocument } from './older/OlderDocumentScreen';
