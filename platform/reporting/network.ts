const isOnline = () => typeof navigator === 'undefined' || navigator.onLine !== false;

/** Tells the connection once and then every change; returns the call that ends it. */
export function watchNetwork(changed: (isConnected: boolean) => void) {
  const tell = () => changed(isOnline());
  tell();
  globalThis.addEventListener?.('online', tell);
  globalThis.addEventListener?.('offline', tell);
  return () => {
    globalThis.removeEventListener?.('online', tell);
    globalThis.removeEventListener?.('offline', tell);
  };
}

/** Asks again; a change also reaches those who watch. */
export async function checkNetwork() {
  return isOnline();
}
