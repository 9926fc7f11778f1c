import { Text } from 'react-native';
import { analyticsShipSubs } from '../../core/reporting/analytics';
import { handleSubsPOSJoin } from '../../foundation/outsideLinks';
import { makeStyles, openSans } from '../../foundation/theme';

/** The postal courier's offer to sellers. */
export function JoinPostal() {
  const styles = useStyles();
  return (
    <Text style={styles.text}>
      {'Gabung jadi member PosAja, dapatkan cashbacknya! '}
      <Text role="link" style={styles.link} onPress={() => handleSubsPOSJoin(analyticsShipSubs)}>
        Bergabung
      </Text>
    </Text>
  );
}

const useStyles = makeStyles((c, text) => ({
  text: text.regular12,
  link: { fontFamily: openSans.bold, color: c.secondary },
}));
