import { Text } from 'react-native';
import { onCopyText } from '../../foundation/clipboard';
import { makeStyles, normalize } from '../../foundation/theme';
import { ShareSheet } from './ShareSheet';
import { productLink, productMessage, productPreview, type SharedProduct } from './shareText';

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

/** Shares or copies a product's or the store's link. */
export function ModalShare(props: ModalShareProps) {
  const { data = {}, customMessage, messageWithUrl = false, onClosePress } = props;
  const styles = useStyles();
  const message = customMessage || productMessage(data);
  const link = props.customWebUrl || productLink(data);
  const url = messageWithUrl ? '' : link;
  return (
    <ShareSheet
      visible={props.visible}
      onClose={() => onClosePress?.()}
      onBack={null}
      style={{ minHeight: normalize(300, 'height') }}
      preview={<Text style={styles.preview}>{customMessage || productPreview(data)}</Text>}
      message={message}
      url={url}
      link={link}
      onCopy={() => onCopyText(message + url)}
      onCopyLink={() => onCopyText(link)}
    />
  );
}

const useStyles = makeStyles((_, text) => ({ preview: { ...text.regular12, lineHeight: 18 } }));
