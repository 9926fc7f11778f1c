import type { ReactNode, Ref } from 'react';
import { Text, View, type HostInstance } from 'react-native';
import { IconInfoDanger } from '../../foundation/icons/common';
import { makeStyles, openSans, row, tag } from '../../foundation/theme';

export type FieldTag = 'Wajib' | 'Optional' | 'Opsional';

export type FieldProps = {
  /** Of a form's field, `bind(key).ref`: it comes into view when it is the first wrong one. */
  ref?: Ref<HostInstance>;
  label?: string;
  labelSize?: number;
  tags?: readonly FieldTag[];
  /** At the right end of the label row. */
  labelEnd?: ReactNode;
  /** A line between label and box. */
  description?: string;
  error?: string;
  hasErrorIcon?: boolean;
  /** The box. */
  children?: ReactNode;
};

/** What surrounds the box of every field: label and tags above it, the error under it. */
export function Field(props: FieldProps) {
  const { ref, label, labelSize = 14, tags = [], labelEnd } = props;
  const { description, error, hasErrorIcon = false, children } = props;
  const styles = useStyles();
  return (
    <View ref={ref}>
      {(Boolean(label) || tags.length > 0 || Boolean(labelEnd)) && (
        <View style={styles.row}>
          <View style={styles.start}>
            {Boolean(label) && <Text style={[styles.label, { fontSize: labelSize }]}>{label}</Text>}
            {tags.map((tag, index) => (
              <Text key={index} style={[styles.tag, tag === 'Wajib' && styles.required]}>
                {tag}
              </Text>
            ))}
          </View>
          {labelEnd}
        </View>
      )}
      {Boolean(description) && <Text style={styles.description}>{description}</Text>}
      {children}
      {Boolean(error) && (
        <View style={styles.errorRow} aria-live="polite">
          {hasErrorIcon && <IconInfoDanger width={14} height={14} style={styles.errorIcon} />}
          <Text style={styles.error}>{error}</Text>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8, marginBottom: 8 },
  start: { ...row, flexWrap: 'wrap', flex: 1, gap: 8 },
  label: { flexShrink: 1, fontFamily: openSans.bold, color: c.text },
  tag: { ...text.semiBold10, ...tag, backgroundColor: c.border, color: c.borderDark },
  required: { backgroundColor: c.errorAccent, color: c.danger },
  description: { ...text.regular12, marginBottom: 8, color: c.textInactive },
  errorRow: { flexDirection: 'row', gap: 4, marginTop: 4 },
  errorIcon: { marginTop: 1 },
  error: { ...text.regular12, flexShrink: 1, color: c.danger },
}));
