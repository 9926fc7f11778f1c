import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { boxed, makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';

export type FieldButtonProps = {
  /** What a screen reader calls the field, before its text. */
  label?: string;
  text?: string;
  placeholder?: string;
  textColor?: ColorValue;
  textStyle?: StyleProp<TextStyle>;
  /** A longer text is cut. */
  lines?: number;
  /** Shown in place of the text. */
  children?: ReactNode;
  /** The children have buttons of their own: the rest of the box still opens the sheet. */
  hasButtons?: boolean;
  icon?: ReactNode;
  onPress: () => void;
  disabled?: boolean;
  hasError?: boolean;
  /** One of three side by side: small text, and little room around it. */
  isCompact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The box of the fields that open a sheet. */
export function FieldButton(props: FieldButtonProps) {
  const { label, text, placeholder, textColor, children, icon, disabled, hasError } = props;
  const styles = useStyles();
  const frame = [
    styles.box,
    props.isCompact && styles.compact,
    hasError && styles.wrong,
    props.style,
  ];
  const press = {
    onPress: props.onPress,
    disabled,
    'aria-label': label && [label, text || placeholder].filter(Boolean).join(', '),
  };
  if (props.hasButtons) {
    return (
      <View style={frame}>
        <Press {...press} style={StyleSheet.absoluteFill} />
        <View style={styles.content} pointerEvents="box-none">
          {children}
        </View>
        <View pointerEvents="none">{icon}</View>
      </View>
    );
  }
  return (
    <Press {...press} style={frame}>
      <View style={styles.content}>
        {children ?? (
          <Text
            numberOfLines={props.lines}
            style={[
              styles.text,
              props.isCompact && styles.small,
              !text && styles.placeholder,
              textColor !== undefined && { color: textColor },
              props.textStyle,
            ]}
          >
            {text || placeholder}
          </Text>
        )}
      </View>
      {icon}
    </Press>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  box: { ...card, ...boxed, minHeight: 46, paddingVertical: 8 },
  compact: { gap: 2, paddingHorizontal: 6 },
  wrong: { borderColor: c.danger },
  content: { flex: 1 },
  text: text.regular14,
  small: { fontSize: 11 },
  placeholder: { color: c.textPlaceholder },
}));
