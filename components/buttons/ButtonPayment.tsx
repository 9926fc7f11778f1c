/*
 * Draws a selectable tile for a payment method: an optional logo, then the title in the remaining
 * width. The tile keeps no selection of its own; `active` comes from the caller and sets both the
 * thicker border and the state told to screen readers.
 */
import { Text, type ImageSourcePropType } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';

type ButtonPaymentProps = {
  title?: string;
  image?: ImageSourcePropType;
  active?: boolean;
  onPress?: () => void;
};

export function ButtonPayment({ title, image, active = false, onPress }: ButtonPaymentProps) {
  const styles = useStyles();
  return (
    <Press
      style={[styles.tile, active && styles.active]}
      onPress={onPress}
      aria-selected={active || undefined}
      aria-label={title}
    >
      {image && <FileImage source={image} style={styles.image} resizeMode="contain" />}
      <Text style={styles.title}>{title}</Text>
    </Press>
  );
}

/**
 * Order matters in `tile`: the keys after the two spreads replace equal ones from `card` and
 * `row`. `active` comes after `tile` in the style array for the same reason.
 */
const useStyles = makeStyles((c, text, card) => ({
  tile: {
    ...card,
    ...row,
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 5,
    backgroundColor: c.card,
  },
  active: { borderWidth: 2, borderColor: c.secondary },
  image: { width: 62, height: 31 },
  title: { ...text.regular14, flex: 1 },
}));
