import { createContext, use, useEffect, useEffectEvent, useId, useSyncExternalStore } from 'react';
import { ScreenSheets } from '../../core/navigation/screenSheets';
import { listeners } from '../../platform/listeners';

type Layer = {
  id: string;
  outer?: string;
  isOpen: boolean;
  /** The outer layer darkens under it, in place of the page. */
  isNested: boolean;
  back: () => void;
};

/** The sheets and dialogs on screen, in the order in which they opened. */
let layers: readonly Layer[] = [];
const subscribers = listeners();

function setLayers(next: readonly Layer[]) {
  layers = next;
  subscribers.notify();
}

/** The id of the layer around a view, absent on the page itself. */
export const OwnLayer = createContext<string | undefined>(undefined);

/** The id of the top layer, absent while only the page shows. */
export function useTopLayer() {
  return useSyncExternalStore(subscribers.add, () => layers.at(-1)?.id);
}

/** Whether nothing lies over the view: a panel that is leaving no longer does. */
export function useIsOnTop() {
  const own = use(OwnLayer);
  return useSyncExternalStore(subscribers.add, () => topOpen()?.id === own);
}

/** Whether a panel has one over it under which it darkens itself. */
export const useIsShaded = (id: string) =>
  useSyncExternalStore(subscribers.add, () =>
    layers.some(({ outer, isOpen, isNested }) => outer === id && isOpen && isNested),
  );

const topOpen = () => layers.findLast((layer) => layer.isOpen);

/** For what isn't a view. */
export const hasLayer = () => topOpen() !== undefined;
export const watchLayers = subscribers.add;

/** The layer that had the back key last. */
let pressed: string | undefined;

/**
 * The back key belongs to the top layer; one that is already leaving leaves it to the next. False
 * when it is the screen's: a second press while the first one's layer leaves was meant for that.
 */
export function pressLayer() {
  const top = topOpen();
  if (!top) return layers.some(({ id }) => id === pressed);
  pressed = top.id;
  top.back();
  return true;
}

export const pressBack = () => void pressLayer();

/** One that opens together with what lies in it is mounted after that. */
function join(layer: Layer) {
  const inner = layers.findIndex(({ outer }) => outer === layer.id);
  const at = inner < 0 ? layers.length : inner;
  setLayers([...layers.slice(0, at), layer, ...layers.slice(at)]);
}

/** Joins the layers for as long as the view is mounted. */
export function useLayer(
  isOpen: boolean,
  onBack: (() => void) | null | undefined,
  isNested = false,
) {
  const id = useId();
  const outer = use(OwnLayer);
  const sheets = use(ScreenSheets);
  const readOpen = useEffectEvent(() => isOpen);
  const back = useEffectEvent(() => onBack?.());
  useEffect(() => {
    join({ id, outer, isOpen: readOpen(), isNested, back: () => back() });
    return () => setLayers(layers.filter((layer) => layer.id !== id));
  }, [id, outer, isNested]);
  useEffect(() => {
    setLayers(layers.map((layer) => (layer.id === id ? { ...layer, isOpen } : layer)));
  }, [id, isOpen]);
  useEffect(() => sheets.add(), [sheets]);
  return id;
}
