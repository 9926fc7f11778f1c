import type { HostInstance, ScrollViewInstance } from 'react-native';

/** Room for the end of the field above, so that the page is seen to go on there. */
const ABOVE = 48;

export function scrollIntoView(part: HostInstance) {
  let around = part.parentNode;
  while (around && !('getInnerViewRef' in around)) around = around.parentNode;
  const page = around as ScrollViewInstance | null;
  const content = page?.getInnerViewRef();
  if (content) part.measureLayout(content, (_, top) => page?.scrollTo({ y: top - ABOVE }));
}
