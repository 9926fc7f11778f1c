/** A phone runs the app once. */
export const hasOtherTabs = false;

export function onOtherTab(_key: string, _written: () => void) {}

export function startAnew() {}

export const alone = (_name: string, work: () => Promise<void>) => work();
