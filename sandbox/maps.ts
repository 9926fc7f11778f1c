/*
 * Answers searches for places, their details and the address at a point from the fixed list
 * PLACES, and serves map tiles. maps() returns the routes as a Hono app of their own. What wasn't
 * found is told by the status in the JSON body, while the HTTP status stays 200.
 */
import { Hono } from 'hono';
import { PLACES } from './seed/places.ts';

/** Degrees: further away there is no address. */
const FARTHEST = 1;

/** The service of places and addresses, and the pictures that maps are made of. */
export function maps() {
  const routes = new Hono();
  const places = '/outside/places';

  routes.get(`${places}/place/autocomplete/json`, (c) => {
    // Without input the text is empty, which every place contains, so the first five of the list
    // come back.
    const typed = c.req.query('input')?.toLowerCase() ?? '';
    const found = PLACES.filter(({ name, formatted_address }) =>
      `${name}, ${formatted_address}`.toLowerCase().includes(typed),
    );
    const predictions = found.slice(0, 5).map(({ place_id, name, formatted_address }) => ({
      place_id,
      description: `${name}, ${formatted_address}`,
    }));
    return c.json({ status: 'OK', predictions });
  });

  routes.get(`${places}/place/details/json`, (c) => {
    const place = PLACES.find(({ place_id }) => place_id === c.req.query('place_id'));
    if (!place) return c.json({ status: 'NOT_FOUND' });
    const { formatted_address, location } = place;
    return c.json({ status: 'OK', result: { formatted_address, geometry: { location } } });
  });

  routes.get(`${places}/geocode/json`, (c) => {
    // "-6.9,107.6" becomes -6.9 and 107.6. A missing part counts as 0, and text that isn't a
    // number gives NaN, which is near nothing and ends in ZERO_RESULTS.
    const [lat = 0, lng = 0] = (c.req.query('latlng') ?? '').split(',').map(Number);
    // Plain distance in degrees: a place 0.3 off in latitude and 0.4 in longitude is 0.5 away,
    // within the limit of 1.
    const near = PLACES.map((place) => ({
      address: place.formatted_address,
      distance: Math.hypot(place.location.lat - lat, place.location.lng - lng),
    }))
      .filter(({ distance }) => distance < FARTHEST)
      .toSorted((a, b) => a.distance - b.distance);
    const results = near.slice(0, 3).map(({ address }) => ({ formatted_address: address }));
    return c.json({ status: results.length > 0 ? 'OK' : 'ZERO_RESULTS', results });
  });

  // One picture serves every zoom and position. TILE is defined further down, which works because
  // it is read only when a request comes.
  routes.get('/files/tiles/:z/:x/:y', (c) =>
    c.body(TILE, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' }),
  );
  return routes;
}

/** Streets that meet at the edges, whatever the place. */
const TILE = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
  <path fill="#eef0ea" d="M0 0h256v256H0z"/>
  <path fill="#d7e8cf" d="M150 24h70v56h-70z"/>
  <path fill="none" stroke="#fff" stroke-width="10" d="M0 104h256M104 0v256"/>
  <path fill="none" stroke="#fff" stroke-width="5" d="M0 200h256M190 0v256M40 0v256M0 40h104"/>
</svg>`;
