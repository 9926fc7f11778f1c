import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

type Place = { x: number; width: number };

/**
 * Keeps the chosen one in view in a row that scrolls sideways: `row` goes on the scroll view, and
 * `place(key)` on each of its children.
 */
export function useChosenInView<Key extends string | number>(chosen: Key | undefined) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef<Map<Key, Place>>(new Map());
  const room = useRef(0);
  const centre = (key: Key | undefined, animated: boolean) => {
    const place = key !== undefined && places.current.get(key);
    if (!place || room.current === 0) return;
    const x = Math.max(0, place.x - (room.current - place.width) / 2);
    ref.current?.scrollTo({ x, animated });
  };
  const follow = useEffectEvent((key: Key | undefined) => centre(key, true));
  useEffect(() => follow(chosen), [chosen]);
  return {
    row: {
      ref,
      onContentSizeChange: () => centre(chosen, false),
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        room.current = nativeEvent.layout.width;
        centre(chosen, false);
      },
    },
    place: (key: Key) => ({
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        places.current.set(key, nativeEvent.layout);
      },
    }),
  };
}
