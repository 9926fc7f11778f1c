import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles, openSans } from '../../foundation/theme';

type ListVerticalProps = {
  title?: string;
  description?: string;
  styleContainer?: StyleProp<ViewStyle>;
};

/** A label over its value. */
export function ListVertical({ title, description, styleContainer }: ListVerticalProps) {
  const styles = useStyles();
  return (
    <View style={[styles.block, styleContainer]}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  block: { gap: 4, width: '100%' },
  title: { fontFamily: openSans.medium, fontSize: 14, color: c.text },
  description: { fontFamily: openSans.regular, fontSize: 14, color: c.textInactive },
}));
