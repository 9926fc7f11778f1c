export { EditProfile } from './EditProfileScreen';
export { CompanySetting } from './CompanySettingScreen';
export { Profile } from './ProfileScreen';
