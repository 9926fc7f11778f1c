import { Text, View } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
import { IconWarning } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { links } from '../../platform/web/links';
import { ButtonText } from '../buttons/ButtonText';

type CardInfoProps = {
  description?: string;
  /** Where to read more. */
  url?: string;
};

/** The web page of the store's shipment settings, which the app has a screen for. */
const SHIPMENT_PAGE = 'settings?setting=3';

/** One notice of the marketplace. */
export function CardInfo({ description, url }: CardInfoProps) {
  const styles = useStyles();
  const nav = useNav();
  const readMore = (address: string) =>
    address.includes(SHIPMENT_PAGE) ? nav.navigate('shipment') : void links.open(address);
  return (
    <View style={styles.card}>
      <IconWarning width={20} height={20} />
      <View style={styles.content}>
        <Text style={styles.text}>{description}</Text>
        {url ? (
          <ButtonText
            title="Selengkapnya disini."
            onPress={() => readMore(url)}
            style={styles.link}
          />
        ) : null}
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: {
    flexDirection: 'row',
    gap: 8,
    width: 300,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.containerOrange,
  },
  content: { flex: 1 },
  text: { ...text.regular12, lineHeight: 18 },
  link: { paddingVertical: 8, fontSize: 12 },
}));
