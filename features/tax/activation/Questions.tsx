/*
 * Shows the questions and answers about e-Faktur as an accordion in a dialog, and the link that
 * opens it. The texts come from a JSON file and are joined with their article addresses once, when
 * the module loads. The dialog's visibility comes from the view store, where the flag for the
 * upload sheet decides which copy of it may show.
 */
import { View } from 'react-native';
import { AccordionComponent } from '../../../components/accordion/AccordionComponent';
import { ModalTaxInvoice } from '../../../components/tax/ModalTaxInvoice';
import { useViewStore } from '../../../core/state/viewStore';
import { IconChevronDown, IconChevronUp } from '../../../foundation/icons';
import { lineBelow, makeStyles, outlined, row } from '../../../foundation/theme';
import { icon, VornaAnchorText, VornaText } from '../../../kit';
import { config, type ConfigKey } from '../../../platform/app/config';
import { links } from '../../../platform/web/links';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import questions from '../texts/questions.json';
import { Benefits } from './Benefits';
import { Link } from './Link';

type QuestionsProps = TaxInvoice & {
  /** Over the upload's sheet. A phone shows a dialog only inside the one below it. */
  isInUpload?: boolean;
};

/** "Pelajari Lebih Lanjut" */
export function Questions({ action, view, isInUpload = false }: QuestionsProps) {
  const styles = useStyles();
  // Lets one of two mounted copies open. With modalQnA set and the upload sheet up, only the copy
  // with isInUpload matches; with the sheet down, only the other one does. Testing modalQnA alone
  // would open both.
  const isOpen = useViewStore(
    view,
    ({ modalQnA, modalUpload }) => modalQnA && modalUpload === isInUpload,
  );
  // The last entry draws no line, as the box's border closes the list. For the others the line
  // sits under the header while folded and moves under the answer once unfolded, so there is one
  // line between two questions either way.
  const last = QNA.length - 1;
  return (
    <ModalTaxInvoice visible={isOpen} title="Pelajari Lebih Lanjut" onClose={action.toggleModalQnA}>
      <AccordionComponent
        style={styles.box}
        data={QNA}
        renderHeader={({ title }, at, isUnfolded) => (
          <View style={[styles.header, !isUnfolded && at < last && styles.line]}>
            <VornaText variant="BodyLargeSemibold" style={styles.title}>
              {title}
            </VornaText>
            {isUnfolded ? <IconChevronUp /> : <IconChevronDown />}
          </View>
        )}
        renderContent={({ type, description, link }, at) => (
          <View style={[styles.answer, at < last && styles.line]}>
            {type === 'point' ? (
              <Benefits isPlain />
            ) : (
              <VornaText variant="BodySmallRegular">{description}</VornaText>
            )}
            {link ? (
              <VornaText variant="BodySmallRegular">
                {'Pelajari lebih lanjut '}
                <Link text="di sini" onPress={() => void links.open(link)} />
              </VornaText>
            ) : null}
          </View>
        )}
      />
    </ModalTaxInvoice>
  );
}

type QuestionsLinkProps = { label?: string; onPress: () => void };

/** Opens the questions and answers. */
export function QuestionsLink({ label = 'Pertanyaan?', onPress }: QuestionsLinkProps) {
  return <VornaAnchorText size="md" iconLeft={icon.InfoCircle} label={label} onPress={onPress} />;
}

/**
 * The JSON is cast to this shape and not checked at run time, so an entry that doesn't fit shows
 * up only on screen.
 */
type Written = {
  /**
   * Stands in the header, so it is visible while the entry is folded.
   */
  title: string;
  /** "point" shows what e-Faktur does and can't do, in place of a description. */
  type?: 'point';
  /**
   * Not read for an entry of type "point", which shows the Benefits list. Without an article, or
   * with an empty setting, the link under the answer is left out.
   */
  description?: string;
  /** The setting with the address of an article that says more. */
  article?: ConfigKey;
};

/** "Pelajari Lebih Lanjut" */
const QNA = (questions as Written[]).map(({ article, ...question }) => ({
  ...question,
  link: article && config(article),
}));

const useStyles = makeStyles((c) => ({
  box: { ...outlined(c), borderRadius: 8 },
  header: { ...row, gap: 12, padding: 12 },
  title: { flex: 1 },
  line: lineBelow(c),
  answer: { gap: 12, paddingHorizontal: 12, paddingBottom: 16 },
}));
