import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { COLUMN, useRoom } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { useTopLayer } from '../presenter/layers';
import { SnackbarBox, ToastBox } from './NoticeBoxes';
import { useFoot } from './foot';
import { useNotices } from './noticeBoard';
import { usePanel } from './panel';
import { GAP, placeNotices } from './placeNotices';

/** One line of text, until the notices are measured. */
const ONE_LINE = 56;

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/**
 * The notices as the page or one sheet shows them. On a phone nothing lies above an open sheet
 * but what the sheet itself renders, so only the top one renders them.
 */
export function NoticeLayer({ layer }: { layer?: string }) {
  const { snackbar, toast } = useNotices();
  const isTop = useTopLayer() === layer;
  return isTop && (snackbar || toast) ? <Shown layer={layer} /> : null;
}

function Shown({ layer }: { layer: string | undefined }) {
  const { snackbar, toast, bodies } = useNotices();
  const { top, bottom } = useInsets();
  const room = useRoom();
  const [height, setHeight] = useState(room.height);
  const [size, setSize] = useState(ONE_LINE);
  const panel = usePanel(layer);
  const ownFoot = useFoot(layer);
  const pageFoot = useFoot(undefined);
  // A spinner and a hint have no panel: the page shows through.
  const foot = ownFoot || (panel ? 0 : pageFoot);
  const below = placeNotices({ height, top, bottom }, size, foot, panel);
  const isAbove = toast?.placement === 'top';
  return (
    <View
      style={[styles.layer, { paddingTop: top + GAP, paddingBottom: (below ?? 0) + GAP }]}
      onLayout={(event) => setHeight(heightOf(event))}
    >
      {toast && isAbove && <ToastBox key={toast.id} toast={toast} bodies={bodies} />}
      {below !== undefined && <View style={styles.space} />}
      <View style={styles.group} onLayout={(event) => setSize(heightOf(event))}>
        {toast && !isAbove && <ToastBox key={toast.id} toast={toast} bodies={bodies} />}
        {snackbar && <SnackbarBox key={snackbar.id} snackbar={snackbar} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    maxWidth: COLUMN,
    marginHorizontal: 'auto',
    pointerEvents: 'box-none',
  },
  space: { flex: 1, pointerEvents: 'none' },
  group: { pointerEvents: 'box-none' },
});
