/*
 * Draws two buttons of equal width side by side: an outlined one on the left for the secondary
 * action and a filled one on the right for the primary action. Both start from the `body` style
 * and differ by what is laid over it. State such as `loading` comes from the caller, who also has
 * to ignore repeated presses during loading.
 */
import { ActivityIndicator, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { centred, makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';

type ButtonHorizontalProps = {
  secondaryTitle?: string;
  onPressSecondary?: () => void;
  primaryTitle?: string;
  onPressPrimary?: () => void;
  /** These two concern the right button alone; `loading` doesn't block presses. */
  disabled?: boolean;
  loading?: boolean;
  mainContainer?: StyleProp<ViewStyle>;
  secondaryContainer?: StyleProp<ViewStyle>;
  primaryContainer?: StyleProp<ViewStyle>;
};

/**
 * The spinner replaces the primary text, but `aria-label` keeps the button's name for screen
 * readers. With `disabled` and `loading` both set, the spinner shows on the disabled background
 * and presses are blocked.
 */
export function ButtonHorizontal(props: ButtonHorizontalProps) {
  const { onPressSecondary, onPressPrimary, disabled = false, loading = false } = props;
  const styles = useStyles();
  return (
    <View style={[styles.row, props.mainContainer]}>
      <Press
        style={[styles.body, styles.secondary, props.secondaryContainer]}
        onPress={onPressSecondary}
        aria-label={props.secondaryTitle}
      >
        <Text style={[styles.label, styles.secondaryLabel]}>{props.secondaryTitle}</Text>
      </Press>
      <Press
        style={[styles.body, disabled && styles.disabled, props.primaryContainer]}
        onPress={onPressPrimary}
        disabled={disabled}
        isBusy={loading}
        aria-label={props.primaryTitle}
      >
        {loading ? (
          <ActivityIndicator color={styles.spinner.color} />
        ) : (
          <Text style={[styles.label, disabled && styles.disabledLabel]}>{props.primaryTitle}</Text>
        )}
      </Press>
    </View>
  );
}

/**
 * `body` carries the primary fill, and `secondary` or `disabled` must follow it in the style array
 * to replace that background. `spinner` styles no view; it just carries a theme colour to
 * `ActivityIndicator`.
 */
const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 12 },
  body: {
    ...centred,
    flex: 1,
    minHeight: 44,
    padding: 8,
    borderRadius: 5,
    backgroundColor: c.secondaryLight,
  },
  secondary: { borderWidth: 1, borderColor: c.secondaryLight, backgroundColor: c.container },
  disabled: { backgroundColor: c.disabled },
  label: { ...text.bold14, textAlign: 'center', color: c.cardSecondary },
  secondaryLabel: { color: c.secondaryLight },
  disabledLabel: { color: c.disabledDark },
  spinner: { color: c.container },
}));
