/*
 * Shows a courier's logo when it has one, otherwise its name as text. With a logo, the name still
 * reaches screen readers as the picture's label.
 */
import { Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import type { ShipsubsCourier } from '../../services/types/courierOffers';
import { FileImage } from '../base/FileImage';

/** A courier company by its logo; one without any by its name. */
export function CourierLogo({ logo, courier_name }: ShipsubsCourier) {
  const styles = useStyles();
  // An empty string counts as no logo, too, so no image is requested for it.
  if (!logo) return <Text style={styles.name}>{courier_name}</Text>;
  return (
    <FileImage
      source={{ uri: logo }}
      style={styles.logo}
      resizeMode="contain"
      aria-label={courier_name}
    />
  );
}

const useStyles = makeStyles((_, text) => ({
  logo: { width: 82, height: 30 },
  name: { ...text.bold14, flexShrink: 1 },
}));
