export { Register } from './RegisterScreen';
export { ActivationAccount } from './ActivationScreen';
