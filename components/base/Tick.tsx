import { View } from 'react-native';
import { IconCheck } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';

/** The box of one option of several. It only shows: the row around it takes the press. */
export function Tick({ isOn }: { isOn: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.box, isOn && styles.on]}>
      {isOn && <IconCheck width={14} height={14} color={styles.mark.color} />}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: c.borderDark,
    backgroundColor: c.container,
  },
  on: { borderColor: c.secondary, backgroundColor: c.secondary },
  mark: { color: c.container },
}));
