import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles, tag } from '../../foundation/theme';
import type { Entry } from './register.types';

const STATUS = ['', 'Direview', 'Disetujui', 'Ditolak', 'Expired'];

/** What the admins have decided about a record, in the marketplace's words. */
export function StatusPill({ approval_status, status_desc, isStatusPlain = false }: Entry) {
  const styles = useStyles();
  const look = approval_status === 2 ? 'approved' : approval_status === 1 ? 'waiting' : 'refused';
  const text = status_desc || STATUS[approval_status ?? 0];
  if (!text) return null;
  return <Text style={[styles.status, styles[look], isStatusPlain && styles.plain]}>{text}</Text>;
}

/** The same record, whose status reads in the app's words. */
export const inOwnWords = (entry: Entry): Entry => ({ ...entry, status_desc: undefined });

/** The change that waits for the admins; a record that is new as a whole has none. */
export function ChangePill({ changes }: Pick<Entry, 'changes'>) {
  const styles = useStyles();
  if (!changes?.desc || changes.action === 'create') return null;
  return (
    <Text style={[styles.pill, changes.action === 'delete' && styles.refused]}>{changes.desc}</Text>
  );
}

/** What was there before a change. A link beside the text comes as a child of its own. */
export function OldValue({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.old}>
      <Text style={styles.oldText}>Data Sebelumnya: {children}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  status: {
    ...text.semiBold12,
    ...tag,
    paddingVertical: 4,
  },
  approved: { backgroundColor: c.successAccent, color: c.success },
  waiting: { backgroundColor: c.containerTint, color: c.text },
  refused: { backgroundColor: c.errorAccent, color: c.danger },
  plain: { color: c.text },
  pill: {
    ...text.regular10,
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 40,
    backgroundColor: c.warningAccent,
    color: c.tertiary,
  },
  old: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: c.warningAccent,
  },
  oldText: { ...text.regular10, color: c.tertiary, textAlign: 'right' },
}));
