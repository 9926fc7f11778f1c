import type { ComponentType, ReactNode } from 'react';
import { Share, View } from 'react-native';
import {
  IconCopy,
  IconCopylinkShare,
  IconEmailShare,
  IconFbShare,
  IconOtherShare,
  IconTelegramShare,
  IconTwitterShare,
  IconWaShare,
} from '../../foundation/icons';
import { lineBelow, makeStyles, row } from '../../foundation/theme';
import { noop } from '../../foundation/values';
import { config } from '../../platform/app/config';
import { links } from '../../platform/web/links';
import { ButtonCard } from '../buttons/ButtonCard';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { Sheet, type SheetProps } from '../sheets/Sheet';

type ShareSheetProps = Pick<SheetProps, 'visible' | 'onClose' | 'onBack' | 'height' | 'style'> & {
  /** The text as the seller sees it. */
  preview: ReactNode;
  /** Without the link, which `url` gives to the apps that take one. */
  message: string;
  url: string;
  link: string;
  onCopy: () => void;
  onCopyLink: () => void;
  /** What the first app is called. */
  whatsapp?: string;
};

type Tile = readonly [title: string, Icon: ComponentType, onPress: () => void];

/** The sheet with the ways to share a text with a link. */
export function ShareSheet({ whatsapp = 'WhatsApp', ...props }: ShareSheetProps) {
  const { preview, message, url, link, onCopy, onCopyLink, ...sheet } = props;
  const styles = useStyles();
  const to = (target: ShareTarget) => () => void shareTo(target, { message, url });
  // A browser without a share sheet refuses; a cancelled one counts as a refusal too.
  const shareAnywhere = () =>
    void Share.share({ title: 'Share via', message: message + link, url: link }).catch(noop);
  const rows: readonly (readonly Tile[])[] = [
    [
      [whatsapp, IconWaShare, to('whatsapp')],
      ['Facebook', IconFbShare, to('facebook')],
      ['Twitter', IconTwitterShare, to('twitter')],
      ['Telegram', IconTelegramShare, to('telegram')],
    ],
    [
      ['Salin Link', IconCopylinkShare, onCopyLink],
      ['Email', IconEmailShare, to('email')],
      ['Lainnya', IconOtherShare, shareAnywhere],
    ],
  ];
  return (
    <Sheet title="Bagikan" closeText="Tutup" isWide {...sheet}>
      <View style={styles.box}>
        <View style={styles.preview}>{preview}</View>
        <ButtonIcon icon={<IconCopy />} onPress={onCopy} label="Salin" />
      </View>
      {rows.map((tiles, index) => (
        <View key={index} style={styles.tiles}>
          {tiles.map(([title, Icon, onPress]) => (
            <ButtonCard key={title} title={title} icon={<Icon />} onPress={onPress} />
          ))}
        </View>
      ))}
    </Sheet>
  );
}

type Content = { message: string; url: string };

const code = encodeURIComponent;
const whole = ({ message, url }: Content) => code([message, url].filter(Boolean).join(' '));

/** Where each app takes a text that is to be shared. */
const ADDRESSES = {
  facebook: ({ message, url }: Content) =>
    `https://www.facebook.com/sharer/sharer.php?u=${code(url)}&quote=${code(message)}`,
  twitter: (content: Content) => `https://twitter.com/intent/tweet?text=${whole(content)}`,
  telegram: ({ message, url }: Content) =>
    `https://t.me/share/url?url=${code(url)}&text=${code(message)}`,
  email: (content: Content) => `mailto:?subject=${code('Share via')}&body=${whole(content)}`,
};

type ShareTarget = keyof typeof ADDRESSES | 'whatsapp';

/** Opens the app with the text. Whether the seller then sends it is not known. */
async function shareTo(target: ShareTarget, content: Content) {
  if (target !== 'whatsapp') {
    await links.open(ADDRESSES[target](content));
  } else if (!(await links.open(`whatsapp://send?text=${whole(content)}`))) {
    await links.open(`${config('WHATSAPP_WEB_URL')}/send/?text=${whole(content)}`);
  }
}

const useStyles = makeStyles((c) => ({
  box: { ...row, ...lineBelow(c), gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  preview: { flex: 1 },
  tiles: { flexDirection: 'row', justifyContent: 'center', paddingTop: 16 },
}));
