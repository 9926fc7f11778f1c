import { StyleSheet, View } from 'react-native';
import { COLUMN } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { useTopLayer } from '../presenter/layers';
import { SnackbarBox } from './SnackbarBox';
import { ToastBox } from './ToastBox';
import { useFoot } from './foot';
import { useNotices } from './noticeBoard';

/**
 * The notices as the page or one sheet shows them. On a phone nothing lies above an open sheet
 * but what the sheet itself draws, so only the top one draws them.
 */
export function NoticeLayer({ layer }: { layer?: string }) {
  const { snackbar, toast, bodies } = useNotices();
  const isTop = useTopLayer() === layer;
  const { top, bottom } = useInsets();
  const below = useFoot(layer) || bottom;
  if (!isTop || !(snackbar || toast)) return null;
  const isAbove = toast?.placement === 'top';
  return (
    <View style={[styles.layer, { paddingTop: top + 12, paddingBottom: below + 12 }]}>
      {toast && isAbove && <ToastBox key={toast.id} toast={toast} bodies={bodies} />}
      <View style={styles.space} />
      {toast && !isAbove && <ToastBox key={toast.id} toast={toast} bodies={bodies} />}
      {snackbar && <SnackbarBox key={snackbar.id} snackbar={snackbar} />}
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
});
