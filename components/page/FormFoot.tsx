import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { IconChevronRight } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';

type FormFootProps = {
  /** What the form lacks first, by its name on the page. */
  missing: string | undefined;
  /** Leads there. */
  showMissing: () => void;
  /** The buttons. */
  children: ReactNode;
};

/** The footer of a long form, which says why its buttons can't be pressed yet. */
export function FormFoot({ missing, showMissing, children }: FormFootProps) {
  const styles = useStyles();
  return (
    <View style={styles.foot}>
      {missing !== undefined && (
        <Press style={styles.line} onPress={showMissing}>
          <Text style={styles.text}>{`Lengkapi ${missing}`}</Text>
          <IconChevronRight width={16} height={16} color={styles.text.color} />
        </Press>
      )}
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  foot: { flex: 1 },
  // High enough for a finger; the footer's own room is part of it.
  line: { ...row, justifyContent: 'center', gap: 4, minHeight: 44, marginTop: -12 },
  text: { ...text.semiBold12, flexShrink: 1, color: c.secondary },
  buttons: { flexDirection: 'row', gap: 12 },
}));
