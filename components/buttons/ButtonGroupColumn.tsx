/*
 * Stacks two outlined buttons 12 points apart, each with its own title, icon, handler and loading
 * flag. It holds no state: everything but the icon colour comes from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { IconChat, IconMail } from '../../foundation/icons';
import { useColors } from '../../foundation/theme';
import { ButtonMainLine } from './ButtonMainLine';

type ButtonGroupColumnProps = {
  topTitle: string;
  bottomTitle: string;
  onTopPress?: () => void;
  onBottomPress?: () => void;
  /**
   * Each flag reaches its own button, so one can show a spinner while the other still takes
   * presses.
   */
  isTopLoading?: boolean;
  isBottomLoading?: boolean;
};

/** Two ways to write to somebody: by chat above, by mail below. */
export function ButtonGroupColumn(props: ButtonGroupColumnProps) {
  // The same colour as the label and border that `ButtonMainLine` draws by default, so icon and
  // text match.
  const { secondary } = useColors();
  return (
    <View style={styles.column}>
      <ButtonMainLine
        title={props.topTitle}
        customLogo={<IconChat width={20} height={20} color={secondary} />}
        onPress={props.onTopPress}
        isLoading={props.isTopLoading}
      />
      <ButtonMainLine
        title={props.bottomTitle}
        customLogo={<IconMail width={20} height={20} color={secondary} />}
        onPress={props.onBottomPress}
        isLoading={props.isBottomLoading}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
