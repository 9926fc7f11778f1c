export { EsignMaterai } from './account/EsignMateraiScreen';
export { EsignDetail } from './detail/EsignDetailScreen';
export { Esign } from './list/EsignScreen';
