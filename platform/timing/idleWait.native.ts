/** A phone's lists wait for nobody. */
export function limitIdleWait() {}
