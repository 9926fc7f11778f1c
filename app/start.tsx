import { installInterceptors } from './interceptors';
import { Root } from './Root';
import { createStore } from './store/store';

/** Builds the app's one store and returns the view that runs on it. */
export function start() {
  const { store, restored } = createStore();
  installInterceptors(store);
  return function VornaSeller({ isHeadless = false }: { isHeadless?: boolean }) {
    // The system may start the app only to deliver a message: then there is no window.
    return isHeadless ? null : <Root store={store} ready={restored} />;
  };
}
