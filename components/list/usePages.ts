import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ListRecord } from '../../core/state/listRecord';

type Paged = Partial<Pick<ListRecord<unknown>, 'data' | 'hasMore' | 'failure' | 'onEndReached'>> & {
  /** Some load of the list runs. */
  isBusy: boolean;
};

/**
 * Loads a list's next page near its end, and further pages until the rows fill the list: before,
 * there is nothing to scroll, and its end is never reached. A page may also bring no row at all,
 * where a list filters what it loads.
 */
export function usePages({ data, hasMore, isBusy, failure, onEndReached }: Paged) {
  const heights = useRef({ list: 0, content: 0 });
  const [isShort, setShort] = useState(false);
  const measure = (change: Partial<typeof heights.current>) => {
    const { list, content } = Object.assign(heights.current, change);
    setShort(list > 0 && content > 0 && content <= list);
  };

  const isEmpty = data?.length === 0;
  const hasNext = Boolean(onEndReached && data?.length) && hasMore !== false;
  // Only a list that says so is known to have more.
  const isOpenEnded = Boolean(onEndReached && hasMore) && failure === undefined;
  const loadMore = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    if (isOpenEnded && !isBusy && (isEmpty || isShort)) loadMore();
  }, [isOpenEnded, isBusy, isEmpty, isShort]);
  return {
    hasNext,
    isLookingForRows: isEmpty && isOpenEnded,
    onEndReached: () => {
      if (hasNext && !isBusy) onEndReached?.();
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content }),
  };
}
