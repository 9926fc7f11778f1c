import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeImage } from '../base/SafeImage';
import { lenderTints } from './lenderTints';

type LenderLogoProps = {
  /** The address as the marketplace stores it. */
  icon?: string;
  isSharia?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A lender's logo in a frame that shows its kind. */
export function LenderLogo({ icon, isSharia = false, style }: LenderLogoProps) {
  const { light, border } = lenderTints(isSharia);
  return (
    <View style={[styles.frame, { backgroundColor: light, borderColor: border }, style]}>
      {Boolean(icon) && (
        <SafeImage source={{ uri: icon }} resizeMode="contain" style={styles.logo} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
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
});
