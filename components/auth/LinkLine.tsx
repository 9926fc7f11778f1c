import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonText } from '../buttons/ButtonText';

type LinkLineProps = { text: string; link: string; onPress: () => void };

/** A short question and the link that answers it, on one line where there is room. */
export function LinkLine({ text, link, onPress }: LinkLineProps) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text style={styles.text}>{text}</Text>
      <ButtonText title={link} style={styles.link} onPress={onPress} />
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'stretch',
    justifyContent: 'center',
    minHeight: 44,
  },
  text: { ...text.regular14, alignSelf: 'center' },
  link: { fontSize: 14 },
}));
