import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import { useRoom } from '../../foundation/theme';

type Pager = {
  index: number;
  /** Two pages show side by side, under a finger. */
  onMeet: (first: number, second: number) => void;
  /** A swipe has come to rest on another page. */
  onPageChange: (index: number) => void;
};

/** Keeps a row of pages and the chosen one together, whichever of them moves. */
export function usePager({ index, onMeet, onPageChange }: Pager) {
  const window = useRoom();
  const [measured, setMeasured] = useState<number>();
  const width = measured || window.width;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const row = useRef(0);
  /** The page that the row scrolls to by itself: those on the way there don't count. */
  const aim = useRef<number>(undefined);
  /** Another screen has covered the row as it moved: a browser then says that it is at its start. */
  const isCutShort = useRef(false);

  const align = (page: number, animated: boolean) => {
    const x = page * width;
    if (Math.abs(offset.current - x) < 1) return;
    aim.current = page;
    scroll.current?.scrollTo({ x, animated });
  };
  const last = useRef(index);
  const showPage = useEffectEvent((page: number) => {
    // The page that it opens with is there at once.
    align(page, page !== last.current);
    last.current = page;
  });
  useEffect(() => showPage(index), [index]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (nativeEvent.layoutMeasurement.width === 0) {
      isCutShort.current = true;
      return;
    }
    offset.current = nativeEvent.contentOffset.x;
    const page = offset.current / width;
    const nearest = Math.round(page);
    const rests = Math.abs(page - nearest) < 0.01;
    if (aim.current !== undefined) {
      if (rests && nearest === aim.current) aim.current = undefined;
    } else if (!rests) {
      onMeet(Math.floor(page), Math.ceil(page));
    } else if (nearest !== index) {
      onPageChange(nearest);
    }
  };
  return {
    width,
    measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
      setMeasured(layout.width);
      if (!isCutShort.current) return;
      isCutShort.current = false;
      aim.current = undefined;
      scroll.current?.scrollTo({ x: index * layout.width, animated: false });
    },
    scrollProps: {
      ref: scroll,
      scrollEventThrottle: 16,
      onScroll: follow,
      onContentSizeChange: (total: number) => {
        // The window was turned, or the pages have only now got their size. Their height may change
        // in the middle of a swipe.
        if (total !== row.current) align(index, false);
        row.current = total;
      },
      onTouchStart: () => {
        aim.current = undefined;
      },
    },
  };
}
