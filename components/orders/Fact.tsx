import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { onCopyText } from '../../foundation/clipboard';
import { IconCopy } from '../../foundation/icons';
import { makeStyles, row, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';

type FactProps = {
  label: string;
  /** "-" without one. */
  value?: string;
  /** Beside the value, or in its place. */
  children?: ReactNode;
};

/** One fact of the order, by its name. */
export function Fact({ label, value, children }: FactProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.end}>
        {value !== undefined && <Text style={styles.value}>{value || '-'}</Text>}
        {children}
      </View>
    </View>
  );
}

type CopyFactProps = Pick<FactProps, 'label' | 'children'> & { number?: string; prefix?: string };

/**
 * A number that the seller may need elsewhere: a press copies it, without its prefix. The children
 * belong to the number, and show with it.
 */
export function CopyFact({ label, number, prefix = '', children }: CopyFactProps) {
  const { secondary } = useColors();
  const styles = useStyles();
  if (!number) return <Fact label={label} value="" />;
  return (
    <Fact label={label}>
      <Press
        isSmall
        style={styles.copy}
        onPress={() => onCopyText(number, 'Berhasil di salin.')}
        aria-label={`Salin ${label}`}
      >
        <Text style={[styles.value, styles.copied]}>{prefix + number}</Text>
        <IconCopy width={16} height={16} color={secondary} />
      </Press>
      {children}
    </Fact>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 12 },
  label: { ...text.regular12, flex: 1, lineHeight: 18, color: c.textAshen },
  // A long label has the room that a short value leaves.
  end: { flexShrink: 0, maxWidth: '60%', alignItems: 'flex-end', gap: 4 },
  value: { ...text.semiBold12, lineHeight: 18, textAlign: 'right' },
  copy: { ...row, maxWidth: '100%', gap: 4 },
  copied: { flexShrink: 1, minWidth: 0, color: c.secondary },
}));
