/*
 * Draws the phone's map with react-native-maps: one marker, an optional circle and a handle that
 * moves the camera. Whether a maps key is configured decides the provider and, on Android, whether
 * a map is rendered at all or only the address as text.
 */
import { useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import Maps, { Circle, Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { config } from '../app/config';
import { os } from '../app/os';
import { MapText } from './MapText';
import type { MapViewProps } from './MapView.types';

export type { Region } from './MapView.types';

export function MapView(props: MapViewProps) {
  const { start, region, locked = false, marker, circle, onPress, address, ref, style } = props;
  const map = useRef<Maps>(null);
  // Reads `map.current` at the time of the call. While only the text shows there is no map, and
  // the call does nothing.
  useImperativeHandle(ref, () => ({
    animateTo: (to) => map.current?.animateToRegion(to),
  }));
  // Without a key the provider stays undefined, which leaves the choice to the library's default
  // for the platform. The hooks stand above the early return, as their order must be the same in
  // each render.
  const hasKey = config('MAPS_KEY') !== '';
  // Android ends the whole app when a map opens without the key.
  if (os === 'android' && !hasKey) return <MapText style={style}>{address}</MapText>;
  return (
    <Maps
      ref={map}
      provider={hasKey ? PROVIDER_GOOGLE : undefined}
      initialRegion={start}
      region={region}
      scrollEnabled={!locked}
      zoomEnabled={!locked}
      rotateEnabled={!locked}
      pitchEnabled={!locked}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
      aria-label="Peta"
      style={style}
    >
      <Marker coordinate={marker}>
        <Image source={props.picture} style={styles.marker} resizeMode="contain" />
      </Marker>
      {circle && (
        <Circle
          center={circle.center}
          radius={circle.radius}
          fillColor={circle.fill}
          strokeColor={circle.line}
        />
      )}
    </Maps>
  );
}

const styles = StyleSheet.create({ marker: { width: 40, height: 40 } });
