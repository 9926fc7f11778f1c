/*
 * Draws a button that is just text, with optional icons on either side and no fill or border. Its
 * props are borrowed from `ButtonMain`, so a change to their types there applies here too.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { makeStyles, openSans, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import type { ButtonMainProps } from './ButtonMain';

/**
 * Leaves out `isLoad`: a caller that must block presses during work passes `disabled`. `style` is
 * for the label, not for the row.
 */
type ButtonTextProps = Pick<
  ButtonMainProps,
  'title' | 'onPress' | 'disabled' | 'iconLeft' | 'iconRight' | 'testID'
> & { style?: StyleProp<TextStyle> };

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
