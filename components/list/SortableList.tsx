import { useEffect, useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, type GestureResponderHandlers } from 'react-native';
import { rowId } from '../../core/state/joinRows';
import { useColors } from '../../foundation/theme';
import { RefreshControl } from '../../platform/views/RefreshControl';
import { runsNatively } from '../../platform/views/motion';
import { displaced, moved, stacked } from './sorting';
import { useDrag } from './useDrag';

type SortableListProps<Row> = {
  data: readonly Row[];
  /** `handle` goes on the view at which the seller holds the row: a long press lifts it. */
  renderRow: (row: Row, handle: GestureResponderHandlers) => ReactNode;
  /** The new arrangement, once a row that was moved is let go. */
  onArrange: (rows: Row[]) => void;
  onRefresh?: () => void;
  /** In place of rows. */
  empty?: ReactNode;
};

const GAP = 12;

/** A short list that the seller puts in order by dragging its rows. */
export function SortableList<Row>(props: SortableListProps<Row>) {
  const { data, renderRow, onArrange, onRefresh, empty } = props;
  const { secondary } = useColors();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // A browser reports a row's height when it changes, but not of its place.
  const [heights] = useState(() => new Map<string, number>());
  const keys = data.map((row, index) => String(rowId(row) ?? index));
  const boxes = () =>
    stacked(
      keys.map((key) => heights.get(key) ?? 0),
      GAP,
    );
  const [isHeld, setHeld] = useState(false);
  const { drag, offset, handleOf, ...follow } = useDrag({
    boxes,
    scroll,
    onHold: setHeld,
    onDrop: (from, to) => onArrange(moved(data, from, to)),
  });
  return (
    <ScrollView
      ref={scroll}
      scrollEnabled={!isHeld}
      style={styles.list}
      contentContainerStyle={styles.content}
      refreshControl={
        onRefresh && (
          <RefreshControl refreshing={false} onRefresh={onRefresh} tintColor={secondary} />
        )
      }
      {...follow}
    >
      {data.length === 0 && empty}
      {data.map((row, index) => (
        <SortableRow
          key={keys[index]}
          lifted={drag?.from === index ? offset : undefined}
          shift={drag ? displaced(boxes(), drag, index, GAP) : undefined}
          onHeight={(height) => heights.set(keys[index] ?? '', height)}
        >
          {renderRow(row, handleOf(index))}
        </SortableRow>
      ))}
    </ScrollView>
  );
}

type SortableRowProps = {
  /** Of the row under the finger: how far it is from its place. */
  lifted: Animated.Value | undefined;
  /** How far it gives way to that row; absent while nothing is dragged. */
  shift: number | undefined;
  onHeight: (height: number) => void;
  children: ReactNode;
};

function SortableRow({ lifted, shift, onHeight, children }: SortableRowProps) {
  const [glide] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (shift === undefined) {
      glide.setValue(0);
      return undefined;
    }
    const move = Animated.timing(glide, {
      toValue: shift,
      duration: 150,
      useNativeDriver: runsNatively,
    });
    move.start();
    return () => move.stop();
  }, [shift, glide]);
  // The new order and the end of the shifts are rendered at once, so that nothing jumps.
  const place = shift === undefined ? undefined : { transform: [{ translateY: lifted ?? glide }] };
  return (
    <Animated.View
      style={[lifted && styles.lifted, place]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, gap: GAP, padding: 16 },
  lifted: { zIndex: 1, borderRadius: 8, boxShadow: '0 4px 12px #00000033' },
});
