import { ActivityIndicator, StyleSheet } from 'react-native';
import { useColors } from '../../foundation/theme';
import { PdfView } from '../../platform/files/PdfView';
import { useLeaveUnreadable } from './useLeaveUnreadable';

/** Fills a viewer's screen with a PDF. An unreadable one closes the screen. */
export function PdfPages({ uri, label }: { uri: string; label?: string }) {
  const { secondary } = useColors();
  return (
    <PdfView
      uri={uri}
      waiting={<ActivityIndicator size="large" color={secondary} aria-label="Memuat dokumen" />}
      onError={useLeaveUnreadable()}
      label={label}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
