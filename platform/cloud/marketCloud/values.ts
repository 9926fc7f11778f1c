import { type Fields, SERVER_TIME } from '../cloud.types';

/** The fields with every value of a kind that the network or a screen doesn't know changed. */
function changed(value: unknown, change: (value: unknown) => unknown): unknown {
  const known = change(value);
  if (known !== value) return known;
  if (Array.isArray(value)) return value.map((one) => changed(one, change));
  if (value === null || typeof value !== 'object' || value instanceof Date) return value;
  const fields = Object.entries(value).map(([name, field]) => [name, changed(field, change)]);
  return Object.fromEntries(fields);
}

const time = (text: string) => ({ $time: text });

export const toNetwork = (fields: Fields) =>
  changed(fields, (value) => {
    if (value === SERVER_TIME) return time('now');
    return value instanceof Date ? time(value.toISOString()) : value;
  });

export const fromNetwork = (answer: unknown) =>
  changed(answer, (value) => {
    const isTime = value !== null && typeof value === 'object' && '$time' in value;
    return isTime ? new Date(String(value.$time)) : value;
  });

/** As a write looks until the database has answered. */
export const unanswered = (fields: Fields) =>
  changed(fields, (value) => (value === SERVER_TIME ? null : value)) as Fields;
