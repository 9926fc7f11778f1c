import { View, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { SafeImage } from '../base/SafeImage';
import { lenderTints } from './lenderTints';

type LenderLogoProps = {
  /** The address as the marketplace stores it. */
  icon?: string;
  /** For screen readers, where it is written nowhere beside the logo. */
  name?: string;
  isSharia?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A lender's logo in a frame that shows its kind. */
export function LenderLogo({ icon, name, isSharia = false, style }: LenderLogoProps) {
  const styles = useStyles();
  const { light, border } = lenderTints(isSharia);
  return (
    <View
      role={name ? 'img' : undefined}
      aria-label={name}
      style={[styles.frame, { backgroundColor: light, borderColor: border }, style]}
    >
      {Boolean(icon) && (
        <SafeImage source={{ uri: icon }} resizeMode="contain" style={styles.logo} />
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  // As large without a logo.
  frame: {
    flexShrink: 0,
    minWidth: 50,
    minHeight: 26,
    padding: 4,
    borderWidth: 1,
    borderRadius: 4,
  },
  logo: { width: 40, height: 16 },
}));
