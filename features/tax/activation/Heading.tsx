/*
 * Draws the top of the activation pages: the two logos joined by a plus, and a centred title with
 * an optional subtitle. Activation and Maintenance both use the pair, so a change here shows in
 * both.
 */
import { StyleSheet, View } from 'react-native';
import { IconPlus } from '../../../foundation/icons';
import { ImageEFaktur, ImageLogoVorna } from '../../../foundation/images';
import { row } from '../../../foundation/theme';
import { VornaText } from '../../../kit';

export function Logos() {
  return (
    <View style={styles.logos}>
      <ImageLogoVorna />
      <IconPlus width={20} height={20} />
      <ImageEFaktur />
    </View>
  );
}

/**
 * Only undefined leaves the subtitle out; an empty string would still take up a line and the gap
 * above it.
 */
export function Title({ title, subtitle }: { title: string; subtitle?: string }) {
  return (
    <View style={styles.title}>
      <VornaText role="heading" variant="Heading6" style={styles.centred}>
        {title}
      </VornaText>
      {subtitle !== undefined && (
        <VornaText variant="BodySmallRegular" style={styles.centred}>
          {subtitle}
        </VornaText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  logos: { ...row, justifyContent: 'center', gap: 16 },
  title: { gap: 8 },
  centred: { textAlign: 'center' },
});
