export { Login } from './LoginScreen';
export { ForgotPassword } from './ForgotPasswordScreen';
export { ResetPassword } from './ResetPasswordScreen';
