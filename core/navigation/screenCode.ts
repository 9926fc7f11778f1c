import type { ComponentType, ReactNode } from 'react';

/** Brings a screen. In the browser its code is a file of its own, which may fail to come. */
type LoadScreen = () => Promise<(props: never) => ReactNode>;

/** The tables type each screen by its own parameters; here they are one kind. */
type Screen = ComponentType<{ route: { name: string } }>;

const sources = new Map<string, LoadScreen>();
const screens = new Map<string, Screen>();

/** The code of the screens, by route key or tab. */
export const screenCode = {
  /** The app's tables say where each screen comes from. */
  know(table: Record<string, LoadScreen>) {
    for (const [name, load] of Object.entries(table)) sources.set(name, load);
  },
  get: (name: string) => screens.get(name),
  /** Nobody waits for a screen that is in no table. */
  isHere: (name: string) => screens.has(name) || !sources.has(name),
  async load(name: string) {
    const screen = (await sources.get(name)?.()) as Screen | undefined;
    if (screen) screens.set(name, screen);
    return screen;
  },
};
