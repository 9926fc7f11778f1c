import { createContext, use } from 'react';
import { useFrame } from '../../platform/views/frame';

/** On a wide window pages and sheets are in a column, dialogs in a narrower one. */
export const COLUMN = 600;
export const DIALOG = 480;

const WidestContext = createContext(COLUMN);

/** Tells what is inside a sheet how wide it may be. */
export const RoomProvider = WidestContext.Provider;

/** The window's measures, no wider than the column, sheet or dialog that the caller is in. */
export function useRoom(widest = use(WidestContext)) {
  const frame = useFrame();
  return { ...frame, width: Math.min(frame.width, widest) };
}
