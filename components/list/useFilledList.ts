import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type Pages = { isEmpty: boolean; hasMore: boolean; isBusy: boolean; onLoadMore: () => void };

/**
 * Loads further pages until the rows fill the list: before, there is nothing to scroll, and its end
 * is never reached. A page may also bring no row at all, where a list filters what it loads.
 */
export function useFilledList({ isEmpty, hasMore, isBusy, onLoadMore }: Pages) {
  const [height, setHeight] = useState(0);
  const [content, setContent] = useState(0);
  const isShort = height > 0 && content > 0 && content <= height;
  const loadMore = useEffectEvent(onLoadMore);
  useEffect(() => {
    if (hasMore && !isBusy && (isEmpty || isShort)) loadMore();
  }, [hasMore, isBusy, isEmpty, isShort]);
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    onContentSizeChange: (_width: number, length: number) => setContent(length),
  };
}
