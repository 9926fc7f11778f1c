export { AccountDelete } from './AccountDeleteScreen';
export { ChangePassword } from './ChangePasswordScreen';
