export const hasOtherTabs = true;

/** A browser's tabs share what is stored: hands over the text that another one has written. */
export function onOtherTab(key: string, written: (text: string | null) => void) {
  globalThis.window?.addEventListener?.('storage', (event) => {
    if (event.key === key) written(event.newValue);
  });
}

export const startAnew = () => globalThis.location?.reload();

/** Does something that no two tabs may do at the same time. */
export async function alone(name: string, work: () => Promise<void>) {
  const locks = globalThis.navigator?.locks;
  await (locks ? locks.request(name, work) : work());
}
