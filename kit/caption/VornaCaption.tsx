/*
 * Shows a line of text beside an icon, both in the colour of an outcome: error, success or
 * neither. useCaption turns the two flags into one row of a table, so icon and colour can't
 * disagree.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { VornaIcon } from '../VornaIcon';
import { VornaText } from '../VornaText';
import { CheckmarkCircle, InfoCircle, Warning } from '../icon';
import { colors } from '../theme/colors';

type VornaCaptionProps = CaptionOutcome & {
  caption?: string;
  style?: StyleProp<ViewStyle>;
};

export function VornaCaption({ caption, isError, isSuccess, style }: VornaCaptionProps) {
  const { color, captionIcon } = useCaption({ isError, isSuccess });
  // The row is a polite live region, so a screen reader reads a changed caption without cutting
  // off its current speech.
  return (
    <View style={style}>
      <View style={styles.row} aria-live="polite">
        <VornaIcon icon={captionIcon} color={color} />
        <VornaText variant="BodySmallRegular" style={[styles.text, { color }]}>
          {caption}
        </VornaText>
      </View>
    </View>
  );
}

const outcomes = {
  error: { color: colors.error500, captionIcon: Warning },
  success: { color: colors.success500, captionIcon: CheckmarkCircle },
  none: { color: colors.textPrimary, captionIcon: InfoCircle },
};

export type CaptionOutcome = { isError?: boolean; isSuccess?: boolean };

/**
 * Error is tested first and wins when both flags are set; with neither, the row for none applies.
 */
export function useCaption({ isError, isSuccess }: CaptionOutcome) {
  return outcomes[isError ? 'error' : isSuccess ? 'success' : 'none'];
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, marginLeft: 4 },
});
