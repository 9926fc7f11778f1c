/*
 * Shows in red how long an order has before it is cancelled, and explains the rule in a dialog
 * when pressed. `type` decides both halves: with 'timestamp' the value goes through `Countdown`
 * and the press opens `ProcessRules`; without it the server's count is put into words directly and
 * the press opens `ModalOrderLimit`. Whether the dialog is open is the only state here.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import type { Moment } from '../../foundation/dates';
import { IconClock } from '../../foundation/icons';
import { getDeadlineOrder } from '../../foundation/orderDeadlines';
import { makeStyles, row, useColors } from '../../foundation/theme';
import type { TransactionOrder } from '../../services/types/order';
import { Countdown } from '../base/Countdown';
import { Press } from '../base/Press';
import { ModalOrderLimit } from '../dialogs/ModalOrderLimit';
import { ProcessRules } from './ProcessRules';

/** The server's own count for a new order; until a moment, with "timestamp", for one in process. */
type Deadline =
  | { type?: undefined; value?: TransactionOrder['cancel_by_system'] }
  | { type: 'timestamp'; value: Moment };

/**
 * `type` and `value` belong together, so the component keeps them in one object, `left`: a look at
 * `left.type` then tells TypeScript which value it holds.
 */
type BadgeOrderLimitProps = Deadline & {
  /** Closer around its text. */
  badge?: boolean;
  /** Without a background. */
  canceled?: boolean;
};

/** How long until the marketplace cancels an order that waits for the seller; a press explains it. */
export function BadgeOrderLimit({
  badge = false,
  canceled = false,
  ...left
}: BadgeOrderLimitProps) {
  const { danger } = useColors();
  const styles = useStyles();
  const [isExplained, setExplained] = useState(false);
  const close = () => setExplained(false);
  // This comes after the hooks, as React needs the same ones on each render. Without a value the
  // dialog goes too, even while it is open.
  if (!left.value) return null;
  return (
    <>
      <Press
        isSmall
        style={[styles.row, !canceled && styles.filled, !canceled && badge && styles.compact]}
        onPress={() => setExplained(true)}
      >
        <IconClock width={14} height={14} color={danger} />
        <Text style={styles.text}>
          {'Batal Otomatis: '}
          {left.type === 'timestamp' ? (
            <Countdown to={left.value} format={() => getDeadlineOrder(left.value, 'timestamp')} />
          ) : (
            getDeadlineOrder(left.value)
          )}
        </Text>
      </Press>
      {left.type === 'timestamp' ? (
        <ProcessRules visible={isExplained} onClose={close} onSubmit={close} />
      ) : (
        <ModalOrderLimit visible={isExplained} onClose={close} />
      )}
    </>
  );
}

/**
 * `compact` only makes the padding of `filled` smaller, from 12 and 8 to 8 and 4, so it has to
 * come after it in the list of styles. A cancelled order gets neither.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, alignSelf: 'flex-start', gap: 4 },
  filled: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: c.errorAccent,
  },
  compact: { paddingHorizontal: 8, paddingVertical: 4 },
  text: { ...text.regular12, flexShrink: 1, color: c.danger },
}));
