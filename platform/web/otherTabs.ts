export const hasOtherTabs = true;

/** A browser's tabs share what is stored: calls back when another one has written this text. */
export function onOtherTab(key: string, written: () => void) {
  globalThis.window?.addEventListener?.('storage', (event) => {
    if (event.key === key) written();
  });
}

export const startAnew = () => globalThis.location?.reload();

/** Does something that no two tabs may do at the same time. */
export async function alone(name: string, work: () => Promise<void>) {
  const locks = globalThis.navigator?.locks;
  await (locks ? locks.request(name, work) : work());
}
