/*
 * Shows how far a seller's documents are complete and leads on to them. `progress` decides between
 * two cards: a finished one with a button that shows the documents, and an unfinished one whose
 * title folds out a list. That list puts the given documents above the missing ones and ends with
 * the button for completing them. Both cards share the same progress bar.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Collapse } from '../../../components/accordion/Collapse';
import { Press } from '../../../components/base/Press';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import {
  DocumentsProgress,
  DocumentsTitle,
  FinancingDocument,
} from '../../../components/dashboard/FinancingDocuments';
import { makeStyles } from '../../../foundation/theme';
import type { DocumentCheck } from '../../../services/types/document';

type DocumentsCardProps = {
  check: DocumentCheck;
  /** Shows the documents, once all are given. */
  onShow: () => void;
  /** Leads to where the missing ones can be given. */
  onComplete: () => void;
};

/**
 * Stands in when `documents` is undefined, so the filters below have a list to work on.
 */
const NONE: NonNullable<DocumentCheck['documents']> = [];

/** The documents for which financers ask. */
export function DocumentsCard({ check, onShow, onComplete }: DocumentsCardProps) {
  const { progress, documents = NONE } = check;
  const styles = useStyles();
  // Starts folded. The hook stands above the early return, because React needs the same hooks in
  // each render.
  const [isOpen, setOpen] = useState(false);
  // A document without a `status` counts as missing. Its `type` is the key, so it has to be unique
  // within each group.
  const rows = (isGiven: boolean) =>
    documents
      .filter(({ status = false }) => status === isGiven)
      .map((document) => <FinancingDocument key={document.type} {...document} />);
  const bar = <DocumentsProgress progress={progress} share={0.7} height={12} />;
  // Exactly 100 is needed: 99 or an undefined progress still leads to the list.
  if (progress === 100) {
    return (
      <View style={styles.card}>
        <DocumentsTitle text="Data Anda Sudah Lengkap" />
        <Text style={styles.text}>
          Terima Kasih sudah melengkapi dokumen dan dapatkan kemudahan pengajuannya
        </Text>
        {bar}
        <ButtonMain title="Lihat Dokumen" inverse onPress={onShow} />
      </View>
    );
  }
  // The given ones lie side by side and wrap, and the missing ones follow below their heading.
  return (
    <View style={styles.card}>
      <Press onPress={() => setOpen(!isOpen)} aria-expanded={isOpen}>
        <DocumentsTitle isOpen={isOpen} />
      </Press>
      <Text style={styles.text}>
        Lengkapi semua dokumen yang dibutuhkan agar Anda dapat mengajukan Pinjaman dengan mudah
      </Text>
      {bar}
      <Collapse isOpen={isOpen}>
        <View style={styles.list}>
          <View style={styles.given}>{rows(true)}</View>
          <Text style={styles.heading}>Belum Lengkap</Text>
          {rows(false)}
          <ButtonMain title="Lengkapi Data" onPress={onComplete} />
        </View>
      </Collapse>
    </View>
  );
}

const useStyles = makeStyles((_, text, card) => ({
  card: { ...card, gap: 12, marginHorizontal: 16, paddingHorizontal: 16, paddingBottom: 16 },
  text: { ...text.regular12, lineHeight: 18 },
  list: { gap: 12 },
  given: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  heading: text.bold14,
}));
