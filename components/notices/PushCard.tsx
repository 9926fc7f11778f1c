/*
 * Shows the push messages that NoticeTray hands over as a card near the top of the page. The text
 * area opens the message and the button beside it closes it. The card watches the network itself,
 * as its place depends on whether the offline notice needs the room above.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { IconCloseX } from '../../foundation/icons/common';
import { makeStyles, useRoom } from '../../foundation/theme';
import { NoticeTray } from '../../platform/push/NoticeTray';
import type { TrayNotice } from '../../platform/push/NoticeTray.types';
import { watchNetwork } from '../../platform/reporting/network';
import { Press } from '../base/Press';
import { ButtonIcon } from '../buttons/ButtonIcon';

/** Right under the page's header, whose buttons stay in reach. */
const TOP = 56 + 8;
/** Under the notice of a lost connection, whose button does. */
const TOP_OFFLINE = 108;

/** A push message where no phone shows it. */
export const PushCard = () => <NoticeTray>{(notice) => <Card {...notice} />}</NoticeTray>;

function Card({ title, message, open, close }: TrayNotice) {
  const styles = useStyles();
  const { width } = useRoom();
  // Taken as connected until watchNetwork says otherwise, so the card starts at the higher place.
  const [isConnected, setConnected] = useState(true);
  // The effect hands back what watchNetwork returns, so the watching ends with the card.
  useEffect(() => watchNetwork(setConnected), []);
  // Centred by its style, the card keeps 16 free on each side: 328 wide in a room of 360. Its top
  // margin is 64 with a connection and 108 without.
  const place = { width: width - 32, marginTop: isConnected ? TOP : TOP_OFFLINE };
  return (
    <View role="alert" style={[styles.card, place]}>
      <Press style={styles.texts} onPress={open} aria-label={title || message}>
        <Text numberOfLines={2} style={styles.title}>
          {title || 'Vorna UMKM'}
        </Text>
        {message !== '' && (
          <Text numberOfLines={4} style={styles.message}>
            {message}
          </Text>
        )}
      </Press>
      <ButtonIcon
        icon={<IconCloseX width={20} height={20} />}
        onPress={close}
        look="square"
        label="Tutup pemberitahuan"
      />
    </View>
  );
}

/**
 * The text area takes the width that the close button leaves, and stays at least 44 high for the
 * finger even when there is only a title.
 */
const useStyles = makeStyles((c, text) => ({
  card: {
    flexDirection: 'row',
    alignSelf: 'center',
    borderRadius: 8,
    backgroundColor: c.container,
    boxShadow: '0 2px 12px #00000040',
  },
  texts: { flex: 1, gap: 2, justifyContent: 'center', minHeight: 44, padding: 12 },
  title: text.bold14,
  message: { ...text.regular12, lineHeight: 18, color: c.textAshen },
}));
