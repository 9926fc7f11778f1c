import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type Pages = { isEmpty: boolean; hasMore: boolean; isBusy: boolean; onLoadMore: () => void };

/**
 * Loads further pages until the rows fill the list: before, there is nothing to scroll, and its end
 * is never reached. A page may also bring no row at all, where a list filters what it loads.
 */
export function useFilledList({ isEmpty, hasMore, isBusy, onLoadMore }: Pages) {
  const heights = useRef({ list: 0, content: 0 });
  const [isShort, setShort] = useState(false);
  const measure = (change: Partial<typeof heights.current>) => {
    const { list, content } = Object.assign(heights.current, change);
    setShort(list > 0 && content > 0 && content <= list);
  };
  const loadMore = useEffectEvent(onLoadMore);
  useEffect(() => {
    if (hasMore && !isBusy && (isEmpty || isShort)) loadMore();
  }, [hasMore, isBusy, isEmpty, isShort]);
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content }),
  };
}
