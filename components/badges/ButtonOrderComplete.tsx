import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';

/** A box that says something about an order. It takes no presses. */
export function ButtonOrderComplete({ title, label }: { title?: string; label: string }) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      {Boolean(title) && <Text style={styles.title}>{title}</Text>}
      <Text style={styles.text}>{label}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  box: { ...card, gap: 4, padding: 12, backgroundColor: c.card },
  title: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
}));
