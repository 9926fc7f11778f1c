import { useState } from 'react';

export const PRESETS = [
  { id: 1, title: 'Hari Ini', days: 0 },
  { id: 2, title: '7 Hari', days: 7 },
  { id: 3, title: '31 Hari', days: 31 },
];

/** Chosen last: the next transcript begins with it, in whichever room. */
let lastPreset: number | undefined;

export function daysFrom(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

type Range = { start?: Date; end?: Date; startError: string; endError: string };

const UNFLAWED = { startError: '', endError: '' };

/** The days of a preset, up to now. */
function rangeOf(preset: number | undefined): Pick<Range, 'start' | 'end'> {
  const found = PRESETS.find(({ id }) => id === preset);
  if (!found) return { start: undefined, end: undefined };
  const end = new Date();
  return { start: daysFrom(end, -found.days), end };
}

/** From when to when: by a preset, or day by day. */
export function useTranscriptRange() {
  const [preset, setPreset] = useState(lastPreset);
  const [range, setRange] = useState<Range>(() => ({ ...rangeOf(preset), ...UNFLAWED }));
  const change = (more: Partial<Range>) => setRange({ ...range, ...more });
  const keepPreset = (id: number | undefined) => {
    lastPreset = id;
    setPreset(id);
  };
  const accept = (more: Partial<Range>) => {
    change({ ...more, ...UNFLAWED });
    keepPreset(undefined);
  };
  return {
    ...range,
    preset,
    choosePreset: (id: number) => {
      const chosen = id === preset ? undefined : id;
      keepPreset(chosen);
      change({ ...rangeOf(chosen), ...(chosen && UNFLAWED) });
    },
    clearPreset: () => keepPreset(undefined),
    setStart: (start: Date) => {
      if (range.end && start > range.end) {
        change({ startError: 'Tanggal Mulai tidak boleh lebih besar dari Tanggal Akhir' });
      } else accept({ start });
    },
    setEnd: (end: Date) => {
      if (range.start && end < range.start) {
        change({ endError: 'Tanggal Akhir tidak boleh lebih kecil dari Tanggal Mulai' });
      } else accept({ end });
    },
  };
}
