export { CompanyShareHolder } from './shareholders/ShareholdersScreen';
export { FormCompanyShareHolder } from './shareholders/ShareholderFormScreen';
