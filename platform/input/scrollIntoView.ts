import type { HostInstance } from 'react-native';

type Part = Partial<HTMLElement>;

/** Scrolls the page until this part of it is in the middle; of one that is higher, the top shows. */
export function scrollIntoView(part: HostInstance) {
  const { clientHeight = 0, parentElement = null } = part as unknown as Part;
  const page = pageAround(parentElement);
  scroll(part, page && clientHeight > page.clientHeight ? 'start' : 'center');
}

/** Scrolls the page only when this part of it isn't wholly in view. */
export const keepInView = (part: HostInstance) => scroll(part, 'nearest');

function scroll(part: HostInstance, block: ScrollLogicalPosition) {
  // The views of component tests can't scroll.
  (part as unknown as Part).scrollIntoView?.({ block, behavior: 'smooth' });
}

function pageAround(element: Element | null): Element | null {
  if (!element || /auto|scroll/.test(getComputedStyle(element).overflowY)) return element;
  return pageAround(element.parentElement);
}
