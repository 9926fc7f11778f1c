/** A phone runs the app once. */
export function onOtherTab(_key: string, _written: (text: string | null) => void) {}

export function startAnew() {}
