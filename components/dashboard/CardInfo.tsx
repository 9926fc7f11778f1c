/*
 * Renders one notice as a box of fixed width with a text and, if there is an address, a link below
 * it. Pressing the link either moves to a screen inside the app or hands the address to the
 * platform's link opener.
 */
import { Text } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
import { IconWarning } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { links } from '../../platform/web/links';
import { NoticeBox } from '../badges/NoticeBox';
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
  // Looks for the page anywhere in the address, so the host before it doesn't matter. Such a link
  // stays in the app; every other address is opened as it is.
  const readMore = (address: string) =>
    address.includes(SHIPMENT_PAGE) ? nav.navigate('shipment') : void links.open(address);
  return (
    <NoticeBox icon={<IconWarning width={20} height={20} />} style={styles.card}>
      <Text style={styles.text}>{description}</Text>
      {url ? (
        <ButtonText
          title="Selengkapnya disini."
          onPress={() => readMore(url)}
          style={styles.link}
        />
      ) : null}
    </NoticeBox>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: { gap: 8, width: 300, backgroundColor: c.containerOrange },
  text: { ...text.regular12, lineHeight: 18 },
  link: { paddingVertical: 8, fontSize: 12 },
}));
