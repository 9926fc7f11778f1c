import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles, ubuntu } from '../../foundation/theme';
import { Press } from '../base/Press';

type ButtonFloatProps = {
  title?: string;
  onPress?: () => void;
  isVisible?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
};

/** Floats above the lower edge of its parent. */
export function ButtonFloat({ title, onPress, isVisible, styleContainer }: ButtonFloatProps) {
  const styles = useStyles();
  if (!isVisible) return null;
  return (
    <Press style={[styles.pill, styleContainer]} onPress={onPress} aria-label={title}>
      <Text style={styles.title}>{title}</Text>
    </Press>
  );
}

const useStyles = makeStyles((c) => ({
  pill: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: c.container,
    elevation: c.elevationMedium,
    boxShadow: '0 2px 8px #00000033',
  },
  title: { fontFamily: ubuntu.bold, fontSize: 14, color: c.secondary },
}));
