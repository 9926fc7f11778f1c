/*
 * Loads Leaflet on demand, creates a map in a given element and returns the few calls by which its
 * owner steers it. The start region is fitted first; then come the tiles, the marker and a circle
 * that stays off the map until `surround` gets one to draw. The calls share the map and the region
 * last shown, and `close` has to end both the size observer and the map.
 */
import type { LatLngBoundsLiteral, LatLngTuple } from 'leaflet';
import { config } from '../app/config';
import type { PressEvent } from '../input/doublePress';
import { pressedCode } from '../web/pressedCode';
import type { MapViewProps, Region } from './MapView.types';
import type { Position } from './location.types';

/** What of the library's own style sheet our maps need. The bundler would load that at every start. */
const RULES = `
.leaflet-pane, .leaflet-pane > svg, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon { position: absolute; top: 0; left: 0; }
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-tile { visibility: hidden; user-select: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-tile, .leaflet-overlay-pane, .leaflet-marker-pane { pointer-events: none; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
`;

/** Loaded with the first map. */
const loadLibrary = pressedCode(async () => {
  // The import at the top is of types only, so the library's code comes with this one. The rules
  // are in the page before the library is handed on, so no map is drawn without them.
  const library = await import('leaflet');
  const rules = document.createElement('style');
  rules.textContent = RULES;
  document.head.append(rules);
  return library;
});

const at = ({ latitude, longitude }: Position): LatLngTuple => [latitude, longitude];

/**
 * Gives the south-west and north-east corners, with half of each delta on either side: latitude -6
 * with a delta of 0.02 spans -6.01 to -5.99.
 */
function edges({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) {
  const [up, aside] = [latitudeDelta / 2, longitudeDelta / 2];
  return [
    [latitude - up, longitude - aside],
    [latitude + up, longitude + aside],
  ] satisfies LatLngBoundsLiteral;
}

export type MapPress = PressEvent & { point: Position };

type Options = {
  start: Region;
  locked: boolean;
  /** What shows at the marked point: 40 by 40 points. */
  marker: HTMLElement;
  onPress: (press: MapPress) => void;
};

export type OpenMap = Awaited<ReturnType<typeof openMap>>;

/** Draws a map into the element. */
export async function openMap(on: HTMLElement, { start, locked, marker, onPress }: Options) {
  const leaflet = await loadLibrary();
  const isFree = !locked;
  const map = leaflet.map(on, {
    attributionControl: false,
    zoomControl: false,
    dragging: isFree,
    touchZoom: isFree,
    scrollWheelZoom: isFree,
    doubleClickZoom: isFree,
    boxZoom: isFree,
    keyboard: isFree,
    // One that can't be moved shows exactly its region.
    zoomSnap: isFree ? 1 : 0,
  });
  // Otherwise the browser would take a finger's drag or pinch for scrolling or zooming the page.
  if (isFree) on.style.touchAction = 'none';

  // The region last passed to `show`, kept so that a locked map can be fitted again when its size
  // changes.
  let shown = start;
  const show = (region: Region) => {
    shown = region;
    map.fitBounds(edges(region), { animate: false });
  };
  show(start);
  // Leaflet remembers the element's size and has to be told of a new one. A locked map is then
  // fitted to its region again, while a free one stays where the user has moved it.
  const sizes = new ResizeObserver(() => {
    map.invalidateSize({ pan: false });
    if (locked) show(shown);
  });
  sizes.observe(on);

  leaflet.tileLayer(config('MAP_TILES_URL'), { maxZoom: 19 }).addTo(map);
  // The anchor is the middle of the bottom edge, 20 across and 40 down, so the picture stands on
  // its point.
  const icon = leaflet.divIcon({
    html: marker,
    className: '',
    iconSize: [40, 40],
    iconAnchor: [20, 40],
  });
  // Sits in the middle of the start region until `mark` moves it. It isn't interactive, so a press
  // on it counts as one on the map.
  const pin = leaflet.marker(at(start), { icon, interactive: false, keyboard: false }).addTo(map);
  const round = leaflet.circle(at(start), { radius: 0, interactive: false, weight: 1 });
  let isZooming = false;
  map.on('zoomanim', () => (isZooming = true));
  map.on('zoomend', () => (isZooming = false));
  map.on('click', ({ latlng, originalEvent }) =>
    onPress({
      nativeEvent: originalEvent,
      // Wrapped in a function, as the browser's method fails when it is called apart from its
      // event.
      preventDefault: () => originalEvent.preventDefault(),
      point: { latitude: latlng.lat, longitude: latlng.lng },
    }),
  );

  return {
    show,
    animateTo: (region: Region) => void map.fitBounds(edges(region), { animate: true }),
    mark: (point: Position) => void pin.setLatLng(at(point)),
    surround(circle: MapViewProps['circle']) {
      // Taking away a circle that was never added does no harm.
      if (!circle || circle.radius <= 0) return void round.remove();
      round.setLatLng(at(circle.center)).setRadius(circle.radius).addTo(map);
      round.setStyle({ color: circle.line, fillColor: circle.fill, fillOpacity: 1 });
    },
    close() {
      // Goes first, so that no change of size reaches a map that has been removed. During a zoom
      // the removal waits for `moveend`, and then for a timer, so that Leaflet's own handling of
      // that event is over.
      sizes.disconnect();
      // The library would end a zoom that still runs on the map that has gone.
      if (isZooming) map.once('moveend', () => setTimeout(() => map.remove(), 0));
      else map.remove();
    },
  };
}
