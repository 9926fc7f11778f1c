/*
 * Draws a minus and a plus button around a number that the caller supplies. It keeps no count:
 * presses go straight to the caller's callbacks, and the caller also says when either end is
 * reached.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { IconMinus, IconPlus } from '../../../foundation/icons/controls';
import { makeStyles, outlined, row } from '../../../foundation/theme';
import { QuickPresses } from '../../../platform/input/pressPlaces';

type QuantityStepperProps = {
  onMinus: () => void;
  onPlus: () => void;
  /**
   * Optional, unlike `isMost`: a caller that leaves it out has to decide in `onMinus` what happens
   * at the least quantity.
   */
  isLeast?: boolean;
  isMost: boolean;
  /** The number between the two. */
  children: ReactNode;
};

export function QuantityStepper({
  onMinus,
  onPlus,
  isLeast,
  isMost,
  children,
}: QuantityStepperProps) {
  const styles = useStyles();
  return (
    <QuickPresses>
      <View style={styles.box}>
        <ButtonIcon
          icon={<IconMinus />}
          onPress={onMinus}
          disabled={isLeast}
          look="square"
          style={styles.step}
          label="Kurangi satu"
        />
        {children}
        <ButtonIcon
          icon={<IconPlus />}
          onPress={onPlus}
          disabled={isMost}
          look="square"
          style={styles.step}
          label="Tambah satu"
        />
      </View>
    </QuickPresses>
  );
}

const useStyles = makeStyles((c) => ({
  box: { ...row, ...outlined(c), borderRadius: 5, backgroundColor: c.container },
  step: { height: 42 },
}));
