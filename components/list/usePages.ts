import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ListRecord } from '../../core/state/listRecord';

type Paged = Partial<Pick<ListRecord<unknown>, 'data' | 'hasMore' | 'failure' | 'onEndReached'>> & {
  /** Some load of the list runs. */
  isBusy: boolean;
};

/**
 * Loads a list's next page as long as its end is in view and nothing else of it loads: also where the
 * rows don't fill the list yet, or a page has brought none, as in lists that filter what they load.
 */
export function usePages({ data, hasMore, isBusy, failure, onEndReached }: Paged) {
  const heights = useRef({ list: 0, content: 0 });
  const [isShort, setShort] = useState(false);
  /** With how many rows the end came into view: the list says so once for each length. */
  const [endOf, setEndOf] = useState<number>();
  if (endOf !== undefined && endOf !== data?.length) setEndOf(undefined);
  const measure = (change: Partial<typeof heights.current>) => {
    const { list, content } = Object.assign(heights.current, change);
    setShort(list > 0 && content > 0 && content <= list);
  };

  const isEmpty = data?.length === 0;
  const hasNext = Boolean(onEndReached && data?.length) && hasMore !== false;
  // Only a list that says so is known to have more.
  const isOpenEnded = Boolean(onEndReached && hasMore) && failure === undefined;
  const isEndInView = isEmpty || isShort || endOf !== undefined;
  const loadMore = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    if (isOpenEnded && !isBusy && isEndInView) loadMore();
  }, [isOpenEnded, isBusy, isEndInView]);
  return {
    hasNext,
    isLookingForRows: isEmpty && isOpenEnded,
    onEndReached: () => {
      if (isOpenEnded) setEndOf(data?.length);
      else if (hasNext && !isBusy) onEndReached?.();
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content }),
  };
}
