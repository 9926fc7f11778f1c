/*
 * Shows a label with its value beside it, the value optionally as a button that copies it. The
 * copied text is the same `value` that is displayed, so what the user sees is what `onCopyText`
 * receives.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { onCopyText } from '../../foundation/clipboard';
import { IconCopy } from '../../foundation/icons';
import { makeStyles, row, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';

type ListInfoShipmentProps = {
  label?: string;
  value?: string;
  withCopy?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
};

/** One fact about a parcel. */
export function ListInfoShipment(props: ListInfoShipmentProps) {
  // The empty default means that `onCopyText` gets a string even when the caller leaves the value
  // out.
  const { label, value = '', withCopy = false, styleContainer } = props;
  const { secondary } = useColors();
  const styles = useStyles();
  return (
    <View style={[styles.row, styleContainer]}>
      <Text style={styles.label}>{label}</Text>
      {withCopy ? (
        <Press
          style={styles.copy}
          onPress={() => onCopyText(value)}
          aria-label={`Salin ${label}`}
          isSmall
        >
          <Text style={[styles.value, styles.copied]}>{value}</Text>
          <IconCopy width={16} height={16} color={secondary} />
        </Press>
      ) : (
        <Text style={[styles.value, styles.wide]}>{value}</Text>
      )}
    </View>
  );
}

/**
 * `wide` and `copy` both take `flex: 2` against the label's 1, so values line up in rows with and
 * without copying. `copied` may shrink, which leaves room for the icon next to a long value.
 */
const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 6 },
  label: { ...text.regular14, flex: 1, lineHeight: 21 },
  value: { ...text.bold14, lineHeight: 21 },
  wide: { flex: 2 },
  copy: { ...row, flex: 2, gap: 8 },
  copied: { flexShrink: 1, color: c.secondary },
}));
