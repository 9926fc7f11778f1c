import { unbuiltComponent } from '../unbuilt';

export { Button } from '../base/Button';
export { Gap } from '../base/Gap';
export { GapAuthOptions } from '../auth/GapAuthOptions';
export const ModalFile = unbuiltComponent('ModalFile');
export const ModalFileTrx = unbuiltComponent('ModalFileTrx');
export { SafeImage } from '../base/SafeImage';
export { Text } from '../base/Text';
