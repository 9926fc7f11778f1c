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

type Range = { start?: Date; end?: Date };

/** The days of a preset, up to today. */
function rangeOf(preset: number | undefined): Range {
  const found = PRESETS.find(({ id }) => id === preset);
  if (!found) return {};
  const end = new Date();
  return { start: daysFrom(end, -found.days), end };
}

const firstMinute = (day: Date) => new Date(new Date(day).setHours(0, 0, 0, 0));
const lastMinute = (day: Date) => new Date(new Date(day).setHours(23, 59, 59, 999));

/** From when to when: by a preset, or day by day. Each day counts whole. */
export function useTranscriptRange() {
  const [preset, setPreset] = useState(lastPreset);
  const [{ start, end }, setRange] = useState(() => rangeOf(preset));
  const [changed, setChanged] = useState<keyof Range>('start');
  const keepPreset = (id: number | undefined) => {
    lastPreset = id;
    setPreset(id);
  };
  const change = (field: keyof Range, day: Date) => {
    setRange({ start, end, [field]: day });
    setChanged(field);
    keepPreset(undefined);
  };
  const isReversed = Boolean(start && end && firstMinute(start) > lastMinute(end));
  return {
    start,
    end,
    /** What is asked for, once both days are known and in their order. */
    whole:
      start && end && !isReversed ? { start: firstMinute(start), end: lastMinute(end) } : undefined,
    startError:
      isReversed && changed === 'start'
        ? 'Tanggal Mulai tidak boleh lebih besar dari Tanggal Akhir'
        : '',
    endError:
      isReversed && changed === 'end'
        ? 'Tanggal Akhir tidak boleh lebih kecil dari Tanggal Mulai'
        : '',
    preset,
    choosePreset: (id: number) => {
      const chosen = id === preset ? undefined : id;
      keepPreset(chosen);
      setRange(rangeOf(chosen));
    },
    clearPreset: () => keepPreset(undefined),
    setStart: (day: Date) => change('start', day),
    setEnd: (day: Date) => change('end', day),
  };
}
