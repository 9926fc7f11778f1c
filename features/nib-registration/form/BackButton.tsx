/*
 * Draws an inverse button with a left arrow in the theme's secondary colour. Where it leads is up
 * to the caller's `onPress`.
 */
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { IconChevronLeft } from '../../../foundation/icons';
import { useColors } from '../../../foundation/theme';

/** To the step before, or out of the form. */
export function BackButton({ onPress }: { onPress: () => void }) {
  const { secondary } = useColors();
  const arrow = <IconChevronLeft width={16} height={16} color={secondary} />;
  return <ButtonMain inverse title="Kembali" iconLeft={arrow} onPress={onPress} />;
}
