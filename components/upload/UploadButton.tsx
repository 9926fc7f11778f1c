/*
 * Draws a pressable frame with an icon and a text, which also serves as the screen reader's label.
 */
import type { ReactNode } from 'react';
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { dashed, makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';

type UploadButtonProps = {
  text: string;
  icon: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** Replaces the frame's own look. */
  style?: StyleProp<ViewStyle>;
};

/** The dashed frame of a field without a file. */
export function UploadButton({ text, icon, onPress, disabled, style }: UploadButtonProps) {
  const styles = useStyles();
  // A given style replaces the frame entirely, so it must bring its own border, padding and
  // height; only the centred row layout stays. The faint style comes last, so a disabled button is
  // dimmed whatever the caller passes.
  return (
    <Press
      style={[styles.content, style ?? styles.frame, disabled && styles.faint]}
      onPress={onPress}
      disabled={disabled}
      aria-label={text}
    >
      {icon}
      <Text style={styles.text}>{text}</Text>
    </Press>
  );
}

/**
 * The text may shrink, so a long one wraps beside the icon instead of pushing past the frame.
 */
const useStyles = makeStyles((c, text) => ({
  content: { ...row, justifyContent: 'center', gap: 8 },
  frame: { ...dashed, width: '100%', minHeight: 56, padding: 12, borderColor: c.borderDark },
  faint: { opacity: 0.5 },
  text: { ...text.regular14, flexShrink: 1, color: c.textPlaceholder },
}));
