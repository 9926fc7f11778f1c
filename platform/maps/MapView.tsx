/*
 * Hosts a Leaflet map inside a React view. An effect opens the map once the view is mounted and
 * puts it into state; further effects then pass on the region, marker and circle, at first and
 * after each change. The marker's picture goes the other way: React draws it through a portal into
 * an element that Leaflet positions. If opening fails, the address takes the map's place.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Image, StyleSheet, View, type HostInstance } from 'react-native';
import { QuickPresses } from '../input/pressPlaces';
import { usePress } from '../input/usePress';
import { MapText } from './MapText';
import type { MapViewProps, Region } from './MapView.types';
import { openMap, type MapPress, type OpenMap } from './leafletMap';

export type { Region } from './MapView.types';

/** Tests have no page to draw on. */
const canDraw = typeof document !== 'undefined';

/** A second press on the map counts, but none that began on what lay over it. */
export const MapView = (props: MapViewProps) => (
  <QuickPresses>
    <PageMap {...props} />
  </QuickPresses>
);

/**
 * `usePress` reads the quick area from context, so it has to run below `QuickPresses`, not beside
 * it.
 */
function PageMap(props: MapViewProps) {
  const { start, region, locked = false, marker, circle, address, ref, style } = props;
  const place = useRef<HostInstance>(null);
  // Made once and kept in state: the opening effect depends on it, so a new element would close
  // the map and open another.
  const [pin] = useState(() => (canDraw ? document.createElement('div') : undefined));
  /** Where to go once there is a map. */
  const wanted = useRef<Region>(undefined);
  const [map, setMap] = useState<OpenMap>();
  const [hasFailed, setFailed] = useState(false);

  const take = usePress(({ point }: MapPress) => props.onPress?.(point));
  // The map keeps the handler it was opened with. Through this effect event that handler still
  // reaches the `onPress` of the latest render, without opening the map again.
  const press = useEffectEvent((pressed: MapPress) => take(pressed));
  const open = useEffectEvent((on: HTMLElement, pinned: HTMLElement) =>
    openMap(on, { start: region ?? start, locked, marker: pinned, onPress: press }),
  );
  useEffect(() => {
    if (!pin) return undefined;
    let isGone = false;
    let opened: OpenMap | undefined;
    async function begin(pinned: HTMLElement) {
      opened = await open(place.current as unknown as HTMLElement, pinned);
      // The view may go while the library loads. The cleanup then finds `opened` still undefined,
      // so the map is closed here instead.
      if (isGone) opened.close();
      else setMap(opened);
      // An `animateTo` that came too early is made up for without animation; of several, the last
      // one counts.
      if (wanted.current) opened.show(wanted.current);
    }
    begin(pin).catch(() => setFailed(true));
    return () => {
      isGone = true;
      opened?.close();
    };
  }, [pin]);

  // Also runs when `map` is set, so a region that changed during loading isn't lost.
  useEffect(() => {
    if (region) map?.show(region);
  }, [map, region]);
  // `mark` and `surround` return undefined; React would take anything else for a cleanup function.
  useEffect(() => map?.mark(marker), [map, marker]);
  useEffect(() => map?.surround(circle), [map, circle]);
  // Has no dependency list, so the handle is renewed with each render and sees the current `map`.
  useImperativeHandle(ref, () => ({
    animateTo(to) {
      if (map) map.animateTo(to);
      else wanted.current = to;
    },
  }));

  if (hasFailed) return <MapText style={style}>{address}</MapText>;
  return (
    <View ref={place} style={[styles.map, style]} aria-label="Peta">
      {pin &&
        createPortal(
          <Image source={props.picture} style={styles.marker} resizeMode="contain" />,
          pin,
        )}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  marker: { width: 40, height: 40 },
});
