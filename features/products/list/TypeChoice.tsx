/*
 * Shows the two product types as pills side by side and reports the one that is pressed. The
 * parent holds the choice and passes it back as `type`, so a press changes nothing here until the
 * parent renders again.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { makeStyles, outlined } from '../../../foundation/theme';

type TypeChoiceProps = { type?: 1 | 2; onChange: (type: 1 | 2) => void };

/**
 * `as const` keeps the numbers as the literals 1 and 2, which `onChange` demands; plain numbers
 * would not type-check.
 */
const TYPES = [
  { type: 1, name: 'Barang' },
  { type: 2, name: 'Jasa' },
] as const;

export function TypeChoice({ type: chosen, onChange }: TypeChoiceProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {TYPES.map(({ type, name }) => {
        // Without a chosen type neither pill is marked. Pressing the marked pill reports the same
        // type again and does not clear it.
        const isChosen = type === chosen;
        return (
          <Press
            key={type}
            aria-pressed={isChosen}
            style={[styles.pill, isChosen && styles.chosen]}
            onPress={() => onChange(type)}
          >
            <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
          </Press>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 8, padding: 16 },
  pill: {
    ...outlined(c),
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 20,
    borderRadius: 18,
  },
  chosen: { borderColor: c.secondary, backgroundColor: c.containerMilky },
  name: text.regular14,
  chosenName: { color: c.secondary },
}));
