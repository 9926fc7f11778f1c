import { useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { NoticeTrayProps } from './NoticeTray.types';
import { tray } from './tray';

/** Shows the app's notices, which a phone's tray would let appear. */
export function NoticeTray({ children }: NoticeTrayProps) {
  const shown = useSyncExternalStore(tray.watch, tray.shown, tray.shown);
  if (!shown) return null;
  const { title, message } = shown.notice;
  const notice = (
    <View style={styles.place}>
      {children({
        title,
        message,
        open: () => tray.tap(shown),
        close: () => tray.remove(shown.id),
      })}
    </View>
  );
  // Sheets are over the whole app, a tray over them too. Where there is no page there is one layer.
  return typeof document === 'undefined' ? notice : createPortal(notice, document.body);
}

const ABOVE_SHEETS = 10_000;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: ABOVE_SHEETS,
    pointerEvents: 'box-none',
  },
});
