/*
 * Draws a pressable row with a radio mark, an icon and two texts, and reports the opposite of its
 * current state when pressed. It stores nothing: the mark changes once the parent passes a new
 * active value.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { Radio } from '../../../components/shipping/Radio';
import { makeStyles, row } from '../../../foundation/theme';

type RadioShipmentProps = {
  active: boolean;
  icon: ReactNode;
  title: string;
  description: string;
  /** A press on the chosen way takes it back. */
  onRadioChange: (isActive: boolean) => void;
};

/** One way to give the courier the parcel. */
export function RadioShipment(props: RadioShipmentProps) {
  const { active, icon, title, description, onRadioChange } = props;
  const styles = useStyles();
  return (
    <Press
      style={[styles.row, active && styles.active]}
      onPress={() => onRadioChange(!active)}
      role="radio"
      aria-checked={active}
      aria-label={title}
    >
      <Radio active={active} />
      {icon}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{description}</Text>
      </View>
    </Press>
  );
}

/**
 * The card's look is spread first, so the row layout and the padding given here win over it. The
 * active colours follow in the style array and replace those of the card.
 */
const useStyles = makeStyles((c, text, card) => ({
  row: { ...card, ...row, gap: 8, padding: 16 },
  active: { borderColor: c.secondary, backgroundColor: c.containerMilky },
  texts: { flex: 1 },
  title: text.bold14,
  text: text.regular14,
}));
