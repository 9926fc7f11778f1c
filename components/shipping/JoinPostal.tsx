/*
 * Shows a one-sentence membership offer whose last word is a link. Pressing it hands
 * `analyticsShipSubs` to `handleSubsPOSJoin`.
 */
import { Text } from 'react-native';
import { analyticsShipSubs } from '../../core/reporting/analytics';
import { handleSubsPOSJoin } from '../../foundation/outsideLinks';
import { makeStyles, openSans } from '../../foundation/theme';
import { TextLink } from '../base/TextLink';

/** The postal courier's offer to sellers. */
export function JoinPostal() {
  const styles = useStyles();
  // The sentence is a string expression because JSX would drop the trailing space at the line's
  // end, joining it to the link.
  return (
    <Text style={styles.text}>
      {'Gabung jadi member PosAja, dapatkan cashbacknya! '}
      <TextLink style={styles.link} onPress={() => handleSubsPOSJoin(analyticsShipSubs)}>
        Bergabung
      </TextLink>
    </Text>
  );
}

const useStyles = makeStyles((c, text) => ({
  text: text.regular12,
  link: { fontFamily: openSans.bold, color: c.secondary },
}));
