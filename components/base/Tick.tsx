import { View } from 'react-native';
import { IconCheck } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';

type TickProps = { isOn: boolean; isDisabled?: boolean; hasError?: boolean };

/** The box of every checkbox. It only shows: the row around it takes the press. */
export function Tick({ isOn, isDisabled = false, hasError = false }: TickProps) {
  const styles = useStyles();
  return (
    <View
      style={[
        styles.box,
        isOn && styles.on,
        hasError && styles.error,
        isDisabled && (isOn ? styles.disabledOn : styles.disabled),
      ]}
    >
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
  error: { borderColor: c.danger },
  disabled: { borderColor: c.border, backgroundColor: c.containerInactive },
  disabledOn: { borderColor: c.disabledDark, backgroundColor: c.disabledDark },
  mark: { color: c.container },
}));
