import type { HostInstance } from 'react-native';

/** Scrolls the page until this part of it is in the middle. */
export const scrollIntoView = (part: HostInstance) => scroll(part, 'center');

/** Scrolls the page only when this part of it isn't wholly in view. */
export const keepInView = (part: HostInstance) => scroll(part, 'nearest');

function scroll(part: HostInstance, block: ScrollLogicalPosition) {
  const element = part as unknown as Partial<HTMLElement>;
  // The views of component tests can't scroll.
  element.scrollIntoView?.({ block, behavior: 'smooth' });
}
