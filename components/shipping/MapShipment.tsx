import { StyleSheet } from 'react-native';
import { selectUser } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { ImageMarker } from '../../foundation/images';
import { getSellerAddress } from '../../foundation/text';
import { useColors, useRoom } from '../../foundation/theme';
import { MapView } from '../../platform/maps/MapView';

/** Degrees to show for each kilometre of the radius. */
const SPAN = 0.022;

/** The seller's point, and around it the area that the own courier serves: `radius` in kilometres. */
export function MapShipment({ radius }: { radius?: number | string }) {
  const colors = useColors();
  const { width } = useRoom();
  const user = useAppSelector(selectUser);
  const { seller } = user;
  // The first one may still wait for the admins.
  const { latitude, longitude } = (seller?.latitude ? seller : seller?.changes?.new_data) ?? {};
  const point = { latitude: Number(latitude) || 0, longitude: Number(longitude) || 0 };
  const kilometres = Number(radius) || 0;
  const span = SPAN * (kilometres || 1);
  const region = { ...point, latitudeDelta: span, longitudeDelta: span };
  return (
    <MapView
      locked
      start={region}
      region={region}
      marker={point}
      picture={ImageMarker}
      circle={{
        center: point,
        radius: kilometres * 1000,
        fill: colors.secondaryTransparent,
        line: colors.secondary,
      }}
      address={getSellerAddress(user)}
      style={[styles.map, { width: width - 32, height: width - 32 }]}
    />
  );
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden', marginBottom: 32, borderRadius: 8 },
});
