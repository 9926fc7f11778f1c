/*
 * Lays out a bar with a back button, a title and an optional icon button in one row. Whether one
 * can go back is asked of `nav` at each render, not subscribed to, so the back button changes only
 * when the bar renders again. The title takes the width that is left, which keeps the icon at the
 * far end.
 */
import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { makeStyles, row } from '../../foundation/theme';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { BackButton } from './BackButton';

type HeaderProps = {
  title: string;
  style?: StyleProp<ViewStyle>;
  buttonIcon?: ReactNode;
  /**
   * Has no effect without `buttonIcon`, as the button is drawn only when that is given.
   */
  onPressIcon?: () => void;
  /** What a screen reader calls the icon. */
  iconLabel?: string;
};

/** The plainer bar of some screens: `<Page header={<Header title="Saldo" />}>`. */
export function Header(props: HeaderProps) {
  const { title, style, buttonIcon, onPressIcon, iconLabel } = props;
  const styles = useStyles();
  return (
    <View style={[styles.bar, style]}>
      {nav.canGoBack() && <BackButton onPress={nav.goBack} />}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {buttonIcon !== undefined && (
        <ButtonIcon icon={buttonIcon} onPress={onPressIcon} look="square" label={iconLabel} />
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: {
    ...row,
    minHeight: 56,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: c.border,
  },
  title: { ...text.bold18, flex: 1, marginHorizontal: 12 },
}));
