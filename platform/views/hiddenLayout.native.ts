/** Covered screens keep their size by themselves. */
export function keepHiddenLayout() {}
