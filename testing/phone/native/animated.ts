/*
 * A started animation leaves its callback in a map under its id, and a timer later takes it out
 * and calls it with the final value. No view moves and no node graph is kept, so the app sees only
 * the timing and the end of its animations.
 */
import { listening, silent } from './silent.ts';

type Config = { type: string; frames?: number[]; toValue?: number; iterations?: number };
type End = (result: { finished: boolean; value: number; offset: number }) => void;

const FRAME_MS = 17;
const SPRING_MS = 500;
const running = new Map<number, End>();

/**
 * Taking the callback out before calling it makes an animation end once: after a stop, the timer
 * from the start finds nothing under the id.
 */
function end(id: number, finished: boolean, value = 0) {
  const callback = running.get(id);
  running.delete(id);
  callback?.({ finished, value, offset: 0 });
}

/** Moves nothing, and calls the app back in time as if it had. */
export const NativeAnimatedModule = {
  ...listening,
  startAnimatingNode(id: number, _node: number, config: Config, callback: End) {
    running.set(id, callback);
    // An endless loop gets no timer, so its callback waits in the map until stopAnimation ends it
    // with finished false.
    if (config.iterations === -1) return;
    // Ten frames take 170 ms; a config without frames takes 500 ms.
    const ms = config.frames ? config.frames.length * FRAME_MS : SPRING_MS;
    setTimeout(() => end(id, true, config.toValue), ms);
  },
  stopAnimation: (id: number) => void setTimeout(() => end(id, false)),
  getValue: (_node: number, answer: (value: number) => void) => void setTimeout(() => answer(0)),
  startOperationBatch: silent,
  finishOperationBatch: silent,
  createAnimatedNode: silent,
  updateAnimatedNodeConfig: silent,
  startListeningToAnimatedNodeValue: silent,
  stopListeningToAnimatedNodeValue: silent,
  connectAnimatedNodes: silent,
  disconnectAnimatedNodes: silent,
  setAnimatedNodeValue: silent,
  setAnimatedNodeOffset: silent,
  flattenAnimatedNodeOffset: silent,
  extractAnimatedNodeOffset: silent,
  connectAnimatedNodeToView: silent,
  disconnectAnimatedNodeFromView: silent,
  restoreDefaultValues: silent,
  dropAnimatedNode: silent,
  addAnimatedEventToView: silent,
  removeAnimatedEventFromView: silent,
};

export const NativeAnimatedTurboModule = NativeAnimatedModule;
