import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** So close to the end the next page is wanted, once the list has been scrolled so far. */
const NEAR = 60;
const SCROLLED = 100;

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/**
 * Asks for a list's next page: whenever the seller scrolls near its end, and by itself where there
 * is little or nothing to scroll. By itself it asks once for the rows that there are, so that a page
 * that fails isn't asked for without end.
 */
export function useNextPage(isLoading: boolean, onEndReached: (() => void) | undefined) {
  const list = useRef({ view: 0, content: 0, rows: 0, y: 0, pulledTo: -1, asked: 0 });

  const ask = () => {
    list.current.asked = list.current.rows;
    onEndReached?.();
  };
  const askOnce = () => {
    const { view, content, rows, y, asked } = list.current;
    const isShort = content - view <= SCROLLED || y + view + NEAR >= content;
    if (!isLoading && view > 0 && isShort && rows > asked) ask();
  };
  const rest = useEffectEvent(() => askOnce());
  useEffect(() => {
    if (!isLoading) rest();
  }, [isLoading]);

  const measure = (measured: { view?: number; content?: number; rows?: number }) => {
    Object.assign(list.current, measured);
    askOnce();
  };

  return {
    /** The height of its rows has to be their own. */
    isPaged: onEndReached !== undefined,
    /** Another search: its rows may be as many as the last one's. */
    restart: () => {
      list.current.asked = 0;
    },
    onRowsLayout: (event: LayoutChangeEvent) => measure({ rows: heightOf(event) }),
    scroll: {
      scrollEventThrottle: 400,
      onLayout: (event: LayoutChangeEvent) => measure({ view: heightOf(event) }),
      onContentSizeChange: (_width: number, height: number) => measure({ content: height }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { y } = nativeEvent.contentOffset;
        const view = nativeEvent.layoutMeasurement.height;
        const content = nativeEvent.contentSize.height;
        const last = list.current;
        // Content that gets shorter, as when a spinner goes, pulls its end along.
        const isPulled = y === last.pulledTo || (y < last.y && y + view + 1 >= content);
        list.current = { ...last, y, view, content, pulledTo: isPulled ? y : -1 };
        if (isPulled) askOnce();
        else if (y > SCROLLED && y + view + NEAR >= content) ask();
      },
    },
  };
}
