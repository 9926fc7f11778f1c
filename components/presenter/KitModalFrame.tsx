import { StyleSheet, View } from 'react-native';
import type { ModalFrameProps } from '../../kit';
import { NoticeLayer } from '../notices/NoticeLayer';
import { OwnLayer, useLayer } from './layers';
import { useFirstMoments } from './useFirstMoments';

/** Makes the design system's modals layers like the app's own: notices show above them. */
export function KitModalFrame({ isOpen, onBack, children }: ModalFrameProps) {
  const layer = useLayer(isOpen, onBack);
  const firstMoments = useFirstMoments();
  return (
    <View style={styles.screen} {...firstMoments}>
      <OwnLayer value={layer}>{children}</OwnLayer>
      <NoticeLayer layer={layer} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, pointerEvents: 'box-none' } });
