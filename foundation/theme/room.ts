import { createContext, use } from 'react';
import { useFrame } from '../../platform/frame';

/** On a wide window the pages stand in a column, sheets and dialogs in a narrower one. */
export const COLUMN = 600;
export const SHEET = 480;

const WidestContext = createContext(COLUMN);

/** Tells what is drawn inside a sheet how wide that may be. */
export const RoomProvider = WidestContext.Provider;

/** The window's measures, no wider than the place that the caller stands in. */
export function useRoom(widest = use(WidestContext)) {
  const frame = useFrame();
  return { ...frame, width: Math.min(frame.width, widest) };
}
