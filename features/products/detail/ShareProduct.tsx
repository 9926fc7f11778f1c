import { Text } from 'react-native';
import { ShareSheet } from '../../../components/share/ShareSheet';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { onCopyText } from '../../../foundation/clipboard';
import { makeStyles } from '../../../foundation/theme';
import type { ProductDetail } from '../../../services/types/product';
import { shareTexts } from './shareTexts';

type ShareProductProps = { visible: boolean; product: ProductDetail; onClose: () => void };

export function ShareProduct({ visible, product, onClose }: ShareProductProps) {
  const styles = useStyles();
  const store = useAppSelector((state) => selectSeller(state)?.name);
  const { link, preview, message, copied } = shareTexts(product, store);
  return (
    <ShareSheet
      visible={visible}
      onClose={onClose}
      height={500}
      whatsapp="Whatsapp"
      preview={
        <>
          <Text style={styles.text}>{preview}</Text>
          <Text style={styles.link}>{link}</Text>
        </>
      }
      message={message}
      url={link}
      link={link}
      onCopy={() => onCopyText(copied, 'Berhasil di salin.')}
      onCopyLink={() => onCopyText(link, 'Link Berhasil di salin.')}
    />
  );
}

const useStyles = makeStyles((c, text) => ({
  text: { ...text.regular12, lineHeight: 18 },
  link: { ...text.bold12, color: c.secondary },
}));
