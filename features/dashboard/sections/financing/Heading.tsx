/*
 * Shows a section title with an optional line of text under it; a missing or empty description
 * renders no second Text, so no gap is left below the title.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../../foundation/theme';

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

const useStyles = makeStyles((c, text) => ({
  texts: { gap: 4 },
  title: text.bold14,
  description: { ...text.regular12, lineHeight: 18, color: c.textAshen },
}));
