/*
 * Holds the pieces that show how far the seller's financing documents are: a heading, a progress
 * bar and a row for one document. They share one set of styles but no state, so a parent can place
 * them separately and passes each its values.
 */
import { Text, View } from 'react-native';
import { documentFinancing } from '../../foundation/constants/dashboard';
import {
  IconCheckCircleGreen,
  IconChevronDown,
  IconChevronUp,
  IconWarning,
} from '../../foundation/icons';
import { makeStyles, row, SCREEN_WIDTH } from '../../foundation/theme';
import type { DocumentCheck } from '../../services/types/document';
import { BadgeInformation } from '../badges/BadgeInformation';

type TitleProps = { text?: string; counter?: string; isOpen?: boolean };

/** The heading over the documents for which financers ask. */
export function DocumentsTitle(props: TitleProps) {
  // Leaving out `isOpen` differs from passing false: without it the heading has no arrow, with
  // false it has the one that points down.
  const { text = 'Segera Lengkapi Data Anda!', counter = '', isOpen } = props;
  const styles = useStyles();
  const Arrow = isOpen ? IconChevronUp : IconChevronDown;
  return (
    <View style={styles.header}>
      <Text style={styles.title}>{text + counter}</Text>
      {isOpen !== undefined && <Arrow width={20} height={20} />}
    </View>
  );
}

type DocumentsProgressProps = {
  /**
   * A percentage from 0 to 100. It serves as the width of the filled part, the text beside the bar
   * and the value for screen readers.
   */
  progress?: number;
  /** How much of the screen's width the bar takes, where there is room. */
  share: number;
  height: number;
};

/** How many of them the seller has given. */
export function DocumentsProgress({ progress = 0, share, height }: DocumentsProgressProps) {
  const styles = useStyles();
  // Half the height as radius makes the ends round: a height of 8 gives 4. The bar and its filled
  // part share this, so their shapes match.
  const size = { height, borderRadius: height / 2 };
  return (
    <View style={styles.row}>
      <View
        style={[styles.bar, size, { width: Math.floor(SCREEN_WIDTH * share) }]}
        role="progressbar"
        aria-valuenow={progress}
      >
        <View style={[styles.done, size, { width: `${progress}%` }]} />
      </View>
      <Text style={styles.text}>{`${progress}%`}</Text>
    </View>
  );
}

/** One of them, and behind its icon whether it was given. */
export function FinancingDocument({
  type,
  status,
}: NonNullable<DocumentCheck['documents']>[number]) {
  // The name is looked up by `type` in the constant list. A type that isn't in it leaves the text
  // empty, while the icon still shows.
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <BadgeInformation
        information={status ? 'Dokumen sudah diupload' : 'Dokumen belum diupload'}
        icon={status ? <IconCheckCircleGreen {...SMALL} /> : <IconWarning {...SMALL} />}
      />
      <Text style={styles.text}>{documentFinancing.find(({ id }) => id === type)?.name}</Text>
    </View>
  );
}

/**
 * Stands below the component that uses it, which works because it is read only at rendering, after
 * the module has run.
 */
const SMALL = { width: 18, height: 18 };

const useStyles = makeStyles((c, text) => ({
  header: { ...row, gap: 8, minHeight: 48 },
  title: { ...text.bold14, flex: 1 },
  row: { ...row, gap: 8 },
  text: { ...text.regular12, flexShrink: 1, lineHeight: 18 },
  bar: { flexShrink: 1, overflow: 'hidden', backgroundColor: c.disabled },
  done: { backgroundColor: c.secondary },
}));
