import { makeStyles } from '../../foundation/theme';
import { Presented, type PresentedProps } from '../presenter/Presented';

type DialogCardProps = Omit<PresentedProps, 'kind'> & {
  /** Called by a tap beside the card and by the back key; each also has a property of its own. */
  onClose?: () => void;
};

/** The white card in the middle of the screen that most dialogs are. */
export function DialogCard({ onClose, style, ...rest }: DialogCardProps) {
  const styles = useStyles();
  return (
    <Presented
      motion="fade"
      onBackdrop={onClose}
      onBack={onClose}
      {...rest}
      kind="dialog"
      style={[styles.card, style]}
    />
  );
}

const useStyles = makeStyles((c) => ({
  card: { gap: 12, width: '100%', padding: 16, borderRadius: 8, backgroundColor: c.container },
}));
