import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { SafeImage } from '../base/SafeImage';
import { lenderTints } from './lenderTints';

type LenderLogoProps = {
  /** The address as the marketplace stores it. */
  icon?: string;
  /** Whose logo it is, unless that is written beside it: read out, and shown where the logo is missing. */
  name?: string;
  isSharia?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A lender's logo in a frame that shows its kind. */
export function LenderLogo({ icon, name, isSharia = false, style }: LenderLogoProps) {
  const styles = useStyles();
  const { light, border } = lenderTints(isSharia);
  const written = Boolean(name) && <Text style={styles.name}>{name}</Text>;
  return (
    <View
      {...(name && { accessible: true, role: 'img', 'aria-label': name })}
      style={[styles.frame, { backgroundColor: light, borderColor: border }, style]}
    >
      {icon ? (
        <SafeImage
          key={icon}
          source={{ uri: icon }}
          resizeMode="contain"
          style={styles.logo}
          instead={written}
        />
      ) : (
        written
      )}
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  // As large without a logo.
  frame: {
    flexShrink: 1,
    minWidth: 50,
    minHeight: 26,
    padding: 4,
    borderWidth: 1,
    borderRadius: 4,
  },
  logo: { width: 40, height: 16 },
  name: text.semiBold12,
}));
