export { CompanySetting } from './CompanySettingScreen';
export { Profile } from './ProfileScreen';
