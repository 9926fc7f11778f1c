export { CompanyProfile } from './CompanyProfileScreen';
