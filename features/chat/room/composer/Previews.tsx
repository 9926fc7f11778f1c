/*
 * Shows what will go out along with the text, each part in a box with a cross that removes it. The
 * product of an order depends on a flag in the app's state, whereas file, place and quote live in
 * the draft store. A cross changes that state and nothing else, and the box disappears because its
 * component is subscribed to it. Preview supplies the common frame.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FileImage } from '../../../../components/base/FileImage';
import { SafeImage } from '../../../../components/base/SafeImage';
import { ButtonIcon } from '../../../../components/buttons/ButtonIcon';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { useViewStore } from '../../../../core/state/viewStore';
import { bytesToSize, isDocumentType } from '../../../../foundation/files';
import { IconCloseX, IconDocument } from '../../../../foundation/icons';
import { ImageBanner1 } from '../../../../foundation/images';
import { rupiah } from '../../../../foundation/money';
import { makeStyles, row } from '../../../../foundation/theme';
import { isShowAttachProduct } from '../../actions';
import { QuoteBox } from '../QuoteBox';
import type { DraftStore } from '../draft';

/** A product as an order has it. */
export type AttachedProduct = {
  /**
   * Every field may be missing, and the preview copes: without an image it shows the banner.
   */
  id?: string;
  name?: string;
  image?: string;
  price_per_item?: number;
};

/** The product that goes with the first text, until the seller takes it away. */
export function ProductPreview({ product }: { product: AttachedProduct }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The product comes in as a prop, which the cross cannot change. Removing it therefore clears
  // this flag, and the preview goes although product is still passed.
  const isShown = useAppSelector(({ inboxChat }) => inboxChat.isShowCard);
  if (!isShown) return undefined;
  const { image, name, price_per_item } = product;
  return (
    <Preview label="Hapus produk" onRemove={() => dispatch(isShowAttachProduct(false))}>
      <SafeImage source={image ? { uri: image } : ImageBanner1} style={styles.product} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.small}>{rupiah(price_per_item)}</Text>
      </View>
    </Preview>
  );
}

/** The chosen file, the place that is sent next, and the message that is answered. */
export function DraftPreviews({ draft }: { draft: DraftStore }) {
  const styles = useStyles();
  // Each part is selected by itself, so that typing, which changes the text, does not render the
  // previews again.
  const file = useViewStore(draft, (now) => now.file);
  const location = useViewStore(draft, (now) => now.location);
  const quote = useViewStore(draft, (now) => now.quote);
  const isSending = useViewStore(draft, (now) => now.isSending);
  // Hides the parts without removing them: whatever the draft still holds when the sending ends is
  // shown again. The return must stay below the hooks, since React needs the same hooks in every
  // render.
  if (isSending) return undefined;
  // The three do not exclude one another. A file, a place and a quote can stand below each other,
  // and each cross sets its own field to null.
  return (
    <>
      {file && (
        <Preview isNarrow label="Hapus file" onRemove={() => draft.set({ file: null })}>
          {isDocumentType(file.name) ? (
            <IconDocument />
          ) : (
            <FileImage source={{ uri: file.uri }} style={styles.thumbnail} />
          )}
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>
              {file.name}
            </Text>
            {file.size !== undefined && <Text style={styles.small}>{bytesToSize(file.size)}</Text>}
          </View>
        </Preview>
      )}
      {location && (
        <Preview label="Hapus lokasi" onRemove={() => draft.set({ location: null })}>
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.name}>
              {location.address || 'Lokasi'}
            </Text>
          </View>
        </Preview>
      )}
      {quote && (
        <Preview label="Hapus balasan" onRemove={() => draft.set({ quote: null })}>
          <QuoteBox quote={quote} size={50} />
        </Preview>
      )}
    </>
  );
}

/**
 * What the frame needs from its user; the content itself comes as children.
 */
type PreviewProps = {
  /** Of the cross. */
  label: string;
  /**
   * Must change the state that the preview is drawn from, as Preview keeps none and does not hide
   * itself.
   */
  onRemove: () => void;
  /**
   * Fixes the width at 200 instead of letting the box fill the row. The chosen file uses it.
   */
  isNarrow?: boolean;
  children: ReactNode;
};

function Preview({ label, onRemove, isNarrow = false, children }: PreviewProps) {
  const styles = useStyles();
  return (
    <View style={[styles.preview, isNarrow && styles.narrow]}>
      <View style={styles.content}>{children}</View>
      <ButtonIcon
        icon={<IconCloseX width={12} height={12} />}
        label={label}
        look="square"
        onPress={onRemove}
      />
    </View>
  );
}

/**
 * In preview, paddingRight has to follow padding to override it: 8 on three sides and 0 beside the
 * cross. The flex of content and texts gives them the width that the cross leaves, so a long name
 * is cut off rather than pushing the cross out.
 */
const useStyles = makeStyles((c, text) => ({
  preview: {
    ...row,
    marginHorizontal: 16,
    padding: 8,
    paddingRight: 0,
    borderRadius: 8,
    backgroundColor: c.card,
  },
  narrow: { width: 200 },
  content: { ...row, flex: 1, gap: 8 },
  texts: { flex: 1, gap: 2 },
  name: text.semiBold12,
  small: { ...text.regular12, color: c.textAshen },
  product: { width: 60, height: 60, borderRadius: 4 },
  thumbnail: { width: 30, height: 30, borderRadius: 4 },
}));
