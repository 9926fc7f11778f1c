export { Button } from '../base/Button';
export { Gap } from '../base/Gap';
export { GapAuthOptions } from '../auth/GapAuthOptions';
export { ModalFile } from '../upload/ModalFile';
export { ModalFileTrx } from '../upload/ModalFileTrx';
export { SafeImage } from '../base/SafeImage';
export { Text } from '../base/Text';
