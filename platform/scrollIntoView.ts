import type { HostInstance } from 'react-native';

/** Scrolls the page until this part of it stands in the middle. */
export function scrollIntoView(part: HostInstance) {
  const element = part as unknown as Partial<HTMLElement>;
  // The views of component tests can't scroll.
  element.scrollIntoView?.({ block: 'center', behavior: 'smooth' });
}
