/*
 * Draws a tinted box with a danger icon, a bold title beside it and the explanation below. The
 * title takes the width that the icon leaves, so a long one wraps instead of running out of the
 * box. The children land inside a text element, so strings and nested texts are what fits there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconDanger } from '../../../foundation/icons';
import { row } from '../../../foundation/theme';
import { VornaText } from '../../../kit';

/** In place of a list of PO financing while the build switches that off. */
export function PoNotice({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <IconDanger />
        <VornaText variant="BodySmallBold" style={styles.title}>
          {title}
        </VornaText>
      </View>
      <VornaText variant="CaptionLargeRegular">{children}</VornaText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginHorizontal: 16,
    marginVertical: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '#FFEDF1',
  },
  row: { ...row, gap: 8 },
  title: { flex: 1 },
});
