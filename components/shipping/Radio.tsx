import { IconRadio, IconRadioInactive } from '../../foundation/icons';
import { useColors } from '../../foundation/theme';

/** The mark of one choice among several. The row around it is what is pressed. */
export function Radio({ active = false }: { active?: boolean }) {
  const { borderDark } = useColors();
  return active ? <IconRadio /> : <IconRadioInactive color={borderDark} />;
}
