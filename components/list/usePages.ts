import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ListRecord } from '../../core/state/listRecord';

type Paged = Partial<Pick<ListRecord<unknown>, 'data' | 'hasMore' | 'failure' | 'onEndReached'>>;

/**
 * Says that a list's end is in view also where the rows don't fill it: `FlatList` says so once for
 * each height of its content, which then stays the same.
 */
export function usePages({ data, hasMore, failure, onEndReached }: Paged) {
  const heights = useRef({ list: 0, content: 0 });
  const [isShort, setShort] = useState(false);
  const measure = (change: Partial<typeof heights.current>) => {
    const { list, content } = Object.assign(heights.current, change);
    setShort(list > 0 && content > 0 && content <= list);
  };

  const length = data?.length;
  const tellEnd = useEffectEvent((_length: number) => onEndReached?.());
  useEffect(() => {
    if (length === 0 || (length && isShort)) tellEnd(length);
  }, [length, isShort]);
  return {
    hasNext: Boolean(onEndReached && length) && hasMore !== false,
    isLookingForRows: length === 0 && Boolean(onEndReached && hasMore) && failure === undefined,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content }),
  };
}
