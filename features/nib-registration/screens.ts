export { RegisterNIBDetail } from './RegisterNIBDetailScreen';
export { RegisterNIBForm } from './RegisterNIBFormScreen';
export { RegisterNIB } from './RegisterNIBScreen';
