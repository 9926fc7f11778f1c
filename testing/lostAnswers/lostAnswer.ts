import type { openApp } from '../openApp';
import { settle } from '../time';

export type App = Awaited<ReturnType<typeof openApp>>;
type Name = string | RegExp;

/** A change whose answer gets lost after the marketplace has made it. */
export type LostAnswer = {
  /** What the seller does, as "a store holiday is saved". */
  name: string;
  /** The request that changes something; `path` as `market.control.route` takes it. */
  write: { method: 'POST' | 'PUT' | 'PATCH' | 'DELETE'; path: string };
  /** Opens the screen, ready for the last press. */
  open: () => Promise<App>;
  /** The last press, or the few that end in the request. */
  press: Name[] | ((app: App) => Promise<unknown>);
  /** What only a done change shows. */
  truth: Name | ((app: App) => Promise<unknown>);
};

/** One after the other, each sheet having left before the next comes. */
export async function pressAll(app: App, ...names: Name[]) {
  for (const name of names) {
    await app.press(name);
    await settle(600);
  }
}
