import { Text, View } from 'react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { IconAlertCircle } from '../../../foundation/icons';
import { getAttentionPickup } from '../../../foundation/orderShipping';
import { makeStyles, useColors } from '../../../foundation/theme';

/** What the postal courier expects of the seller. */
export function AttentionPickup() {
  const { brightOrange } = useColors();
  const styles = useStyles();
  const isBoxed = !FEATURE_FLAG.SIMPLIFY_SHIPSUBS;
  return (
    <View style={isBoxed && styles.box}>
      {isBoxed && <IconAlertCircle color={brightOrange} />}
      <View style={isBoxed && styles.texts}>
        <Text role="heading" style={styles.title}>
          Perhatian
        </Text>
        {getAttentionPickup().map((note, index) => (
          <Text key={note} style={styles.text}>{`${index + 1}. ${note}`}</Text>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderLeftWidth: 4,
    borderRadius: 4,
    borderColor: c.brightOrange,
    backgroundColor: '#FFFCF5',
  },
  texts: { flex: 1 },
  title: { ...text.bold14, color: '#1D2939' },
  text: { ...text.regular12, lineHeight: 18 },
}));
