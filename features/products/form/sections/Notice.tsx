import { Text, View } from 'react-native';
import { IconInfoWarn } from '../../../../foundation/icons';
import { makeStyles } from '../../../../foundation/theme';

/** What the seller should know of a field. */
export function Notice({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <IconInfoWarn />
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.warningAccent,
  },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
}));
