import type { HostInstance, ScrollViewInstance } from 'react-native';

/** Room for the end of the field above, so that the page is seen to go on there. */
const ABOVE = 48;

function pageAround(part: HostInstance) {
  let around = part.parentNode;
  while (around && !('getInnerViewRef' in around)) {
    // A sheet lies in the page that opened it, and doesn't scroll with that.
    if (around.nodeName.startsWith('RN:ModalHost')) return null;
    around = around.parentNode;
  }
  return around as ScrollViewInstance | null;
}

export function scrollIntoView(part: HostInstance) {
  const page = pageAround(part);
  const content = page?.getInnerViewRef();
  if (content) part.measureLayout(content, (_, top) => page?.scrollTo({ y: top - ABOVE }));
}

export function keepInView(part: HostInstance) {
  pageAround(part)?.measureInWindow((_x, top, _width, room) =>
    part.measureInWindow((_left, y, _wide, height) => {
      if (y < top || y + height > top + room) scrollIntoView(part);
    }),
  );
}
