import { IconBack } from '../../foundation/icons/common';
import { ButtonIcon } from '../buttons/ButtonIcon';

export function BackButton({ onPress }: { onPress?: () => void }) {
  return <ButtonIcon icon={<IconBack />} onPress={onPress} look="square" label="Kembali" />;
}
