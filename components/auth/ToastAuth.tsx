/*
 * Draws an error box while `visible` is truthy and nothing otherwise. The body is either the fixed
 * text on used-up resets with the support address, or the readable form of the message, from which
 * `Message` lifts the sign-in address out as a link. The box keeps no state, so it goes away only
 * when the parent changes `visible`.
 */
import { Text, View } from 'react-native';
import { readable } from '../../foundation/errors';
import { IconCloseX, IconInfoDanger } from '../../foundation/icons/common';
import { mailSupport } from '../../foundation/outsideLinks';
import { makeStyles } from '../../foundation/theme';
import { config } from '../../platform/app/config';
import { links } from '../../platform/web/links';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { ButtonText } from '../buttons/ButtonText';

type ToastAuthProps = {
  /**
   * Judged by truthiness alone, so an error object shows the box as well as `true` does, while
   * null, 0 and '' hide it.
   */
  visible?: unknown;
  message?: string;
  /** "forgot" says that today's resets are used up, whatever the message. */
  type?: 'forgot';
  /** The parent hides the box. */
  onClose?: () => void;
};

const RESET_LIMIT =
  'Anda memiliki kesempatan untuk melakukan reset kata sandi sebanyak 3 kali dalam 1 hari. Saat ini kesempatan Anda telah habis. Anda dapat melakukan reset kata sandi kembali setelah maks. 1x24 jam atau hubungi Admin kami di';

/** The error box of the sign-in screens. */
export function ToastAuth({ visible, message = '', type, onClose }: ToastAuthProps) {
  const styles = useStyles();
  if (!visible) return null;
  return (
    <View style={styles.box} role="alert">
      <IconInfoDanger />
      <View style={styles.content}>
        {type === 'forgot' ? (
          <>
            <Text style={styles.text}>{RESET_LIMIT}</Text>
            <ButtonText
              title={`${config('SUPPORT_EMAIL')}.`}
              style={styles.link}
              onPress={mailSupport}
            />
          </>
        ) : (
          <Message text={readable(message)} />
        )}
      </View>
      <ButtonIcon
        icon={<IconCloseX />}
        label="Tutup pesan"
        style={styles.close}
        onPress={onClose}
      />
    </View>
  );
}

/** Buyers are told to sign in at the market's web site: its address becomes a link. */
function Message({ text }: { text: string }) {
  const styles = useStyles();
  const domain = config('MARKET_DOMAIN');
  const address = `${domain}/login`;
  const [before = '', ...after] = domain ? text.split(address) : [text];
  // One piece means that the address does not occur, and the message stays a single plain text.
  if (after.length === 0) return <Text style={styles.text}>{text}</Text>;
  return (
    <>
      <Text style={styles.text}>
        {before.replace(/(https?:\/\/)?(www\.)?$/, '') + after.join(address)}
      </Text>
      <ButtonText
        title={`https://${address}`}
        style={styles.link}
        onPress={() => void links.open(`https://${address}`)}
      />
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.errorAccent,
  },
  content: { flex: 1, gap: 4, paddingVertical: 2 },
  text: { ...text.regular14, lineHeight: 20 },
  link: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
  close: { padding: 2 },
}));
