import { useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tray } from './tray';

/** Shows the app's notices where a phone's tray would let them appear. */
export function NoticeTray() {
  const shown = useSyncExternalStore(tray.watch, tray.shown, tray.shown);
  if (!shown) return null;
  const { title, message } = shown.notice;
  const notice = (
    <View style={styles.place}>
      <Pressable role="button" onPress={() => tray.tap(shown)} style={styles.notice}>
        <Text style={styles.title} numberOfLines={2}>
          {title || 'Vorna UMKM'}
        </Text>
        {message !== '' && (
          <Text style={styles.message} numberOfLines={4}>
            {message}
          </Text>
        )}
      </Pressable>
    </View>
  );
  // Sheets lie over the whole app, a tray over them too. Where there is no page there is one layer.
  return typeof document === 'undefined' ? notice : createPortal(notice, document.body);
}

const ABOVE_SHEETS = 10_000;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 8,
    left: 8,
    right: 8,
    zIndex: ABOVE_SHEETS,
    pointerEvents: 'box-none',
  },
  notice: {
    minHeight: 44,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 12px #00000040',
  },
  title: { fontWeight: 'bold', color: '#202124' },
  message: { marginTop: 2, color: '#5F6368' },
});
