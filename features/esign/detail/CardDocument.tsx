/*
 * Draws one document of an order as a card with its badges, a button to view it and, where its
 * status allows, a button that opens a sheet of signing kinds. `viewOf` turns the status into
 * badges and permitted kinds, and `useCardDocument` keeps the sheet's open state and carries out
 * the kind that was chosen. Viewing is left to the parent through `onShow`, so the two buttons
 * show their progress independently.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { Sheet } from '../../../components/sheets/Sheet';
import type { Outcome } from '../../../core/state/outcome';
import { IconCarretDown, IconDocument } from '../../../foundation/icons';
import { lineBelow, makeStyles, tag } from '../../../foundation/theme';
import { VornaButton } from '../../../kit';
import type { EsignDocument, EsignOrderDetail } from '../../../services/types/esign';
import { ESIGN_CONTENT, viewOf } from './content';
import { useCardDocument } from './useCardDocument';

type CardDocumentProps = {
  invoice: string | undefined;
  detailEsign: EsignDocument;
  /**
   * Puts only "Lihat" into its loading state; "Aksi" follows the `isLoading` of the signing.
   */
  isOpening: boolean;
  onShow: () => void;
  /**
   * Not called here but handed to `useCardDocument`, which searches the reloaded order for the
   * link of a signing that has begun.
   */
  reload: () => Promise<Outcome<EsignOrderDetail>>;
};

/** A document: what it still lacks, and what the seller can do about it. */
export function CardDocument(props: CardDocumentProps) {
  const { invoice, detailEsign, isOpening, onShow, reload } = props;
  const styles = useStyles();
  const signing = useCardDocument(invoice, detailEsign, reload);
  const { modal, setModal, isLoading, handleEsignDoc } = signing;
  const { badges, kinds } = viewOf(detailEsign);
  // A status without an entry in `VIEWS` gives no badges, so `first` can be undefined. The card
  // then has no "Aksi" button.
  const [first] = badges;
  // One look serves all badges of the card. `signed` has a first badge with `action` and
  // `isProses`, so it turns amber; `stamped` has `action` alone and turns red; `waiting_received`
  // has neither and stays neutral.
  const look = first?.action ? (first.isProses ? styles.amber : styles.red) : styles.neutral;
  // Also the label of the whole card, by which the tests find it.
  const title = detailEsign.type_desc ?? '';
  return (
    <View style={styles.card} aria-label={title}>
      <View style={styles.document}>
        <View style={styles.row}>
          <IconDocument />
          <Text style={styles.title}>{title}</Text>
        </View>
        {badges.map((badge) => (
          <Text key={badge.title} style={[styles.badge, look]}>
            {badge.title}
          </Text>
        ))}
      </View>
      <View style={styles.buttons}>
        {first?.action && (
          <VornaButton
            size="sm"
            variant={first.isHide ? 'outline' : 'solid'}
            label="Aksi"
            iconRight={IconCarretDown}
            isLoading={isLoading}
            onPress={() => setModal(true)}
          />
        )}
        <VornaButton
          size="sm"
          color="tertiary"
          variant="outline"
          label="Lihat"
          isLoading={isOpening}
          onPress={onShow}
        />
      </View>
      <Sheet visible={modal} title="Pilih Aksi" onClose={() => setModal(false)}>
        {ESIGN_CONTENT.map(({ subTitle, esignType }) => {
          // All kinds stay listed, and those that the status rules out are disabled. For `signed`,
          // `kinds` holds only the stamp, so "Meterai" is the one line that can be pressed.
          const disabled = !kinds.includes(esignType);
          return (
            <Press
              key={esignType}
              style={styles.line}
              disabled={disabled}
              onPress={() => void handleEsignDoc(esignType)}
              aria-label={subTitle}
            >
              <Text style={[styles.kind, disabled && styles.disabled]}>{subTitle}</Text>
            </Press>
          );
        })}
      </Sheet>
    </View>
  );
}

/**
 * `red`, `amber` and `neutral` each set both text and background colour, since `look` picks
 * exactly one of them to lie over `badge`.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, flexDirection: 'row', gap: 12, padding: 16 },
  document: { flex: 2, alignItems: 'flex-start', gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  title: { ...text.bold14, flex: 1 },
  badge: {
    ...text.semiBold12,
    ...tag,
    paddingVertical: 4,
  },
  red: { color: c.danger, backgroundColor: c.errorAccent },
  amber: { color: c.textWaiting, backgroundColor: c.containerOrange },
  neutral: { color: c.textAshen, backgroundColor: c.containerInactive },
  buttons: { flex: 1, gap: 8 },
  line: { ...lineBelow(c), justifyContent: 'center', minHeight: 48 },
  kind: text.regular14,
  disabled: { color: c.textInactive },
}));
