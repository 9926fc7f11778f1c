/*
 * Turns a status code into a small coloured label: STATUSES gives the words, LOOKS the colours.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import { STATUSES } from '../statuses';

/**
 * A status that STATUSES knows but that is not listed here gets the neutral look.
 */
const LOOKS: Record<string, 'failure' | 'success' | undefined> = {
  Success: 'success',
  Rejected: 'failure',
  Failed: 'failure',
};

/** How far a movement has come; nothing for a status that the app doesn't know. */
export function StatusBadge({ status }: { status?: string | null }) {
  const styles = useStyles();
  // Checks own keys only, so an inherited name such as 'toString' can't pass for a status.
  if (!status || !Object.hasOwn(STATUSES, status)) return null;
  // The look also builds style names: 'Rejected' gives 'failure', which picks failureBox and
  // failure. A new look needs both styles.
  const look = LOOKS[status] ?? 'neutral';
  return (
    <View style={[styles.badge, styles[`${look}Box`]]}>
      <Text style={styles[look]}>{STATUSES[status as keyof typeof STATUSES]}</Text>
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
