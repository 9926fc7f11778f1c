export { FormAwb } from './FormAwbScreen';
export { FormThirdPartyScreen } from './FormThirdPartyScreen';
