/*
 * Draws one dashed box with two looks, an invitation to pick a PDF or the name of the chosen one,
 * and leaves picking and removing to the caller.
 */
import { Text, View } from 'react-native';
import { IconPdf, IconUpload } from '../../foundation/icons/common';
import { dashed, makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { RemoveMark } from './RemoveMark';

type PdfBoxProps = {
  /** Of the chosen document. */
  name?: string;
  /** Says, while there is none, how large it may be. */
  hint: string;
  /**
   * Runs in both states, so the caller has to tell a first pick from a press on a document already
   * chosen.
   */
  onPress?: () => void;
  onRemove?: () => void;
};

/** Takes a PDF, and then shows which one. */
export function PdfBox({ name, hint, onPress, onRemove }: PdfBoxProps) {
  const styles = useStyles();
  // Only undefined means no document. Icon, texts and remove mark all follow from this one test.
  const isChosen = name !== undefined;
  const Icon = isChosen ? IconPdf : IconUpload;
  return (
    <View style={styles.file}>
      <Press style={styles.pick} onPress={onPress}>
        <Icon width={30} height={30} />
        <View style={styles.texts}>
          <Text style={styles.name}>{isChosen ? name : 'Pilih Dokumen'}</Text>
          <Text style={isChosen ? styles.see : styles.hint}>{isChosen ? 'Lihat File' : hint}</Text>
        </View>
      </Press>
      {isChosen && <RemoveMark label="Hapus file" onPress={onRemove} />}
    </View>
  );
}

/**
 * The pressable part has its own padding and fills the width beside the mark, so the frame pads
 * only its right edge.
 */
const useStyles = makeStyles((c, text) => ({
  file: { ...dashed, ...row, width: '100%', paddingRight: 12, borderColor: c.borderDark },
  pick: { ...row, flex: 1, gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  name: text.bold14,
  see: { ...text.bold14, color: c.secondary },
  hint: { ...text.regular12, color: c.textInactive },
}));
