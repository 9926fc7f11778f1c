/*
 * Stacks two texts in a block of full width and keeps no state.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles } from '../../foundation/theme';

type ListVerticalProps = {
  title?: string;
  description?: string;
  styleContainer?: StyleProp<ViewStyle>;
};

/** A label over its value. */
export function ListVertical({ title, description, styleContainer }: ListVerticalProps) {
  const styles = useStyles();
  // Both Texts are rendered even when their strings are left out. The caller's style comes last,
  // so it wins over the block's own gap and width.
  return (
    <View style={[styles.block, styleContainer]}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  block: { gap: 4, width: '100%' },
  title: text.medium14,
  description: { ...text.regular14, color: c.textInactive },
}));
