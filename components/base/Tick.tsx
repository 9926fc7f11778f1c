import { View } from 'react-native';
import { IconCheck } from '../../foundation/icons';
import { centred, makeStyles } from '../../foundation/theme';

type TickProps = {
  isOn: boolean;
  size?: number;
  /** How wide its line is. */
  line?: number;
};

/** The box of one option of several. It only shows: what is around it takes the press. */
export function Tick({ isOn, size = 20, line = 1 }: TickProps) {
  const styles = useStyles();
  const mark = Math.round(size * 0.7);
  return (
    <View
      style={[
        styles.box,
        { width: size, height: size, borderWidth: line, borderRadius: size / 5 },
        isOn && styles.on,
      ]}
    >
      {isOn && <IconCheck width={mark} height={mark} color={styles.mark.color} />}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  box: { ...centred, borderColor: c.borderDark, backgroundColor: c.container },
  on: { borderColor: c.secondary, backgroundColor: c.secondary },
  mark: { color: c.container },
}));
