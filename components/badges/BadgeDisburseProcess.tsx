/*
 * Fills the tinted box of `BadgeProcess` with an optional description and an optional button; what
 * is missing or empty is left out.
 */
import { Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonText } from '../buttons/ButtonText';
import { BadgeProcess } from './BadgeProcess';

type BadgeDisburseProcessProps = {
  title?: string;
  description?: string;
  /**
   * Decides by itself whether the button is drawn: an `onPress` without it shows nothing.
   */
  buttonTitle?: string;
  onPress?: () => void;
};

/** The state of the payout of an order's income. With a title alone nothing is left to do. */
export function BadgeDisburseProcess(props: BadgeDisburseProcessProps) {
  const { title, description, buttonTitle, onPress } = props;
  const styles = useStyles();
  // `Boolean` turns an empty string into false, so that no bare string ends up outside a `Text`.
  return (
    <BadgeProcess title={title}>
      {Boolean(description) && <Text style={styles.description}>{description}</Text>}
      {Boolean(buttonTitle) && (
        <ButtonText title={buttonTitle} onPress={onPress} style={styles.action} />
      )}
    </BadgeProcess>
  );
}

const useStyles = makeStyles((c, text) => ({
  description: { ...text.regular12, lineHeight: 18 },
  action: { paddingVertical: 4, fontSize: 12, color: c.secondary },
}));
