import { IconRadio, IconRadioInactive } from '../../foundation/icons';

/** The mark of one choice among several. The row around it is what is pressed. */
export const Radio = ({ active = false }: { active?: boolean }) =>
  active ? <IconRadio /> : <IconRadioInactive />;
