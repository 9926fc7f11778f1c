/*
 * Looks up suggestions, place details and addresses over HTTP. Each lookup goes through `ask`,
 * which adds the language and key, limits the time and rejects on an HTTP error; the callers then
 * reduce the JSON to what the app uses. Fields of the answers are typed as optional, so each
 * caller decides what a missing one means.
 */
import { config, type ConfigKey } from '../app/config';
import type { Position } from './location.types';

type Found = { formatted_address?: string };
type Prediction = { place_id?: string; description?: string };
type Place = Found & { geometry?: { location?: { lat?: number; lng?: number } } };

const TIMEOUT_MS = 10_000;

/** Asks the service of places, which is none of the marketplace's: it gets no sign-in of ours. */
async function ask<Answer>(path: string, key: ConfigKey, query: Record<string, string>) {
  // Language and key come after the spread, so a query can't replace them. `URLSearchParams` also
  // escapes what the seller typed.
  const asked = new URLSearchParams({ ...query, language: 'id', key: config(key) });
  const timer = new AbortController();
  const timeout = setTimeout(() => timer.abort(), TIMEOUT_MS);
  try {
    const { signal } = timer;
    const answer = await fetch(`${config('PLACES_URL')}/${path}/json?${asked}`, { signal });
    // `fetch` rejects only when the request itself fails, not for a status such as 404 or 500.
    if (!answer.ok) throw new Error(`The places answer ${answer.status}`);
    // The `await` keeps the timer running until the body has been read; without it `finally` would
    // clear the timer too early.
    return (await answer.json()) as Partial<Answer>;
  } finally {
    clearTimeout(timeout);
  }
}

export const places = {
  /** Places whose names begin so. */
  async suggest(text: string): Promise<{ id: string; text: string }[]> {
    const { predictions = [] } = await ask<{ predictions: Prediction[] }>(
      'place/autocomplete',
      'PLACES_API_KEY',
      { input: text },
    );
    // A missing id or description becomes an empty string, and a missing list gives no
    // suggestions.
    return predictions.map(({ place_id = '', description = '' }) => ({
      id: place_id,
      text: description,
    }));
  },
  /** Where a suggested place is. */
  async details(id: string): Promise<Position & { formatted_address: string }> {
    // Asks for just the two fields that are read below.
    const { result } = await ask<{ result: Place }>('place/details', 'PLACES_API_KEY', {
      place_id: id,
      fields: 'formatted_address,geometry',
    });
    const { lat, lng } = result?.geometry?.location ?? {};
    // Compares with undefined because 0 is a valid coordinate, as on the equator.
    if (lat === undefined || lng === undefined) throw new Error('The place has no point');
    return { latitude: lat, longitude: lng, formatted_address: result?.formatted_address ?? '' };
  },
};

export const geocoder = {
  /** The addresses of a point, the best one first. */
  async reverse({ latitude, longitude }: Position): Promise<Found[]> {
    const { results = [] } = await ask<{ results: Found[] }>('geocode', 'GEOCODING_API_KEY', {
      latlng: `${latitude},${longitude}`,
    });
    return results;
  },
};
