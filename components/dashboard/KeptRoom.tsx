import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { retrieveData, storeData } from '../../foundation/deviceStorage';
import { Bone } from '../list/Bone';

type KeptRoomProps = {
  /** Tells this part's height from those of others. */
  name: string;
  /** The height to count on before the part has ever shown. */
  usual: number;
  /** Whether the first answer is still on its way. */
  isComing: boolean;
  /** Whether an answer has said what there is to show. A failed one says nothing. */
  isKnown: boolean;
  /** What shows in its place until then, a grey card when left out. */
  skeleton?: ReactNode;
  /** Nothing when there is nothing to show: the part then takes no room. */
  children?: ReactNode;
};

/**
 * Keeps as much room for a part of a page as it took the last time, until its content comes. So
 * what is below it keeps its place, in the next run of the app too.
 */
export function KeptRoom(props: KeptRoomProps) {
  const { name, usual, isComing, isKnown, children } = props;
  const { height, keep } = useLastHeight(name, usual);
  if (isKnown) {
    return (
      // A browser measures only views that were asked to from their start: no reuse of the other.
      <View key="content" onLayout={({ nativeEvent }) => keep(nativeEvent.layout.height)}>
        {children}
      </View>
    );
  }
  return isComing && height > 0 ? (
    <View role="progressbar" aria-label="Memuat" style={[styles.room, { height }]}>
      {props.skeleton ?? <Bone style={styles.card} />}
    </View>
  ) : null;
}

const heights = new Map<string, number>();

function useLastHeight(name: string, usual: number) {
  const [height, setHeight] = useState(() => heights.get(name) ?? usual);
  const key = `height-${name}`;
  useEffect(() => {
    const read = async () => {
      const kept = await retrieveData(key);
      if (!kept || heights.has(name)) return;
      heights.set(name, Number(kept));
      setHeight(Number(kept));
    };
    if (!heights.has(name)) void read();
  }, [name, key]);
  const keep = (next: number) => {
    // Browsers round what they measure.
    if (Math.abs((heights.get(name) ?? usual) - next) < 1) return;
    heights.set(name, next);
    void storeData(key, String(next));
  };
  return { height, keep };
}

const styles = StyleSheet.create({
  room: { overflow: 'hidden' },
  card: { flex: 1, marginHorizontal: 16, marginBottom: 16, borderRadius: 8 },
});
