import type { openApp } from '../openApp';

export type App = Awaited<ReturnType<typeof openApp>>;

/** A change whose answer gets lost after the marketplace has made it. */
export type LostAnswer = {
  /** What the seller does, as "a store holiday is saved". */
  name: string;
  /** The request that changes something; `path` as `market.control.route` takes it. */
  write: { method: 'POST' | 'PUT' | 'PATCH' | 'DELETE'; path: string };
  /** Opens the screen, ready for the last press. */
  open: () => Promise<App>;
  /** The last press, or the few that end in the request. */
  press: (app: App) => Promise<unknown>;
  /** Waits for what only a done change shows. */
  truth: (app: App) => Promise<unknown>;
};
