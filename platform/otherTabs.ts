export const hasOtherTabs = true;

/** A browser's tabs share what is stored: hands over the text that another one has written. */
export function onOtherTab(key: string, written: (text: string | null) => void) {
  globalThis.window?.addEventListener?.('storage', (event) => {
    if (event.key === key) written(event.newValue);
  });
}

export const startAnew = () => globalThis.location?.reload();
