import { Text, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';

const LABELS = {
  Submitted: ['Diajukan', 'neutral'],
  Processing: ['Diproses', 'neutral'],
  Rejected: ['Ditolak', 'failure'],
  Failed: ['Gagal', 'failure'],
  Success: ['Selesai', 'success'],
} as const;

/** How far a movement has come; nothing for a status that the app doesn't know. */
export function StatusBadge({ status }: { status?: string | null }) {
  const styles = useStyles();
  if (!status || !Object.hasOwn(LABELS, status)) return null;
  const [label, look] = LABELS[status as keyof typeof LABELS];
  return (
    <View style={[styles.badge, styles[`${look}Box`]]}>
      <Text style={styles[look]}>{label}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  badge: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4 },
  neutralBox: { backgroundColor: c.containerInactive },
  failureBox: { backgroundColor: c.errorAccent },
  successBox: { backgroundColor: c.successAccent },
  neutral: { ...text.semiBold11, color: c.textAshen },
  failure: { ...text.semiBold11, color: c.danger },
  success: { ...text.semiBold11, color: c.success },
}));
