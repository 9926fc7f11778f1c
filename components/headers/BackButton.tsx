/*
 * A square back button that runs its `onPress` through `goingBack`; without a handler, `press`
 * stays undefined and nothing is wrapped.
 */
import { goingBack } from '../../core/navigation/leftScreens';
import { IconBack } from '../../foundation/icons/common';
import { ButtonIcon } from '../buttons/ButtonIcon';

export function BackButton({ onPress }: { onPress?: () => void }) {
  const press = onPress && (() => goingBack(onPress));
  return <ButtonIcon icon={<IconBack />} onPress={press} look="square" label="Kembali" />;
}
