import type { ComponentType } from 'react';
import { Share, Text, View } from 'react-native';
import { onCopyText } from '../../foundation/clipboard';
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
import { makeStyles, normalize } from '../../foundation/theme';
import { noop } from '../../foundation/values';
import { ButtonCard } from '../buttons/ButtonCard';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { Sheet } from '../sheets/Sheet';
import { productLink, productMessage, productPreview, type SharedProduct } from './shareText';
import { shareTo, type ShareTarget } from './shareTo';

type ModalShareProps = {
  visible?: boolean;
  data?: SharedProduct;
  /** In place of the product's message and link. */
  customMessage?: string;
  customWebUrl?: string;
  /** The message already holds the link. */
  messageWithUrl?: boolean;
  /** Called by "Tutup", a swipe down and a tap beside the sheet. */
  onClosePress?: () => void;
};

type Tile = readonly [title: string, Icon: ComponentType, onPress: () => void];

/** Shares or copies a product's or the store's link. */
export function ModalShare(props: ModalShareProps) {
  const { data = {}, customMessage, messageWithUrl = false, onClosePress } = props;
  const styles = useStyles();
  const message = customMessage || productMessage(data);
  const link = props.customWebUrl || productLink(data);
  const content = { message, url: messageWithUrl ? '' : link };
  const to = (target: ShareTarget) => () => void shareTo(target, content);
  // A browser without a share sheet refuses; a cancelled one counts as a refusal too.
  const shareAnywhere = () =>
    void Share.share({ title: 'Share via', message: message + link, url: link }).catch(noop);
  const rows: readonly (readonly Tile[])[] = [
    [
      ['WhatsApp', IconWaShare, to('whatsapp')],
      ['Facebook', IconFbShare, to('facebook')],
      ['Twitter', IconTwitterShare, to('twitter')],
      ['Telegram', IconTelegramShare, to('telegram')],
    ],
    [
      ['Salin Link', IconCopylinkShare, () => onCopyText(link)],
      ['Email', IconEmailShare, to('email')],
      ['Lainnya', IconOtherShare, shareAnywhere],
    ],
  ];
  return (
    <Sheet
      visible={props.visible}
      title="Bagikan"
      closeText="Tutup"
      onClose={() => onClosePress?.()}
      onBack={null}
      isWide
      style={{ minHeight: normalize(300, 'height') }}
    >
      <View style={styles.box}>
        <Text style={styles.preview}>{customMessage || productPreview(data)}</Text>
        <ButtonIcon
          icon={<IconCopy />}
          onPress={() => onCopyText(content.message + content.url)}
          label="Salin"
        />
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

const useStyles = makeStyles((c, text) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: c.border,
  },
  preview: { ...text.regular12, flex: 1, lineHeight: 18 },
  tiles: { flexDirection: 'row', justifyContent: 'center', paddingTop: 16 },
}));
