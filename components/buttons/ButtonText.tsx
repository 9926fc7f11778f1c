import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { makeStyles, openSans, row } from '../../foundation/theme';
import { Press } from '../base/Press';

type ButtonTextProps = {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
  testID?: string;
};

export function ButtonText(props: ButtonTextProps) {
  const { title, onPress, disabled = false, style, iconLeft, iconRight, testID } = props;
  const styles = useStyles();
  return (
    <Press
      style={styles.row}
      onPress={onPress}
      disabled={disabled}
      aria-label={title}
      testID={testID}
      isSmall
    >
      {iconLeft}
      <Text style={[styles.label, style]}>{title}</Text>
      {iconRight}
    </Press>
  );
}

const useStyles = makeStyles((c) => ({
  row: { ...row, flexWrap: 'wrap', alignContent: 'center', gap: 10 },
  label: { fontFamily: openSans.bold, color: c.secondary },
}));
