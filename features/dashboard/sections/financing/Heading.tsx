import { Text, View } from 'react-native';
import { makeStyles, openSans } from '../../../../foundation/theme';

export function Heading({ title, description }: { title: string; description?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {Boolean(description) && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  texts: { gap: 4 },
  title: { fontFamily: openSans.bold, fontSize: 14, color: c.text },
  description: { fontFamily: openSans.regular, fontSize: 12, lineHeight: 18, color: c.textAshen },
}));
