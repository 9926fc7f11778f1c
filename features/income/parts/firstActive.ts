const MOST = 3;

/** The notices or promos that show. */
export const firstActive = <Notice extends { isActive?: boolean }>(all: readonly Notice[]) =>
  all.filter(({ isActive }) => isActive).slice(0, MOST);
