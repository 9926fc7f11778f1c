/*
 * Shows an accordion with the documents that financing needs, as long as they aren't complete. It
 * reads the check from the store and wraps it in a list of one, since the accordion works on
 * lists. The header counts what has been given, and the body lists the documents with their
 * progress and a button that folds the prompt and then calls `onComplete`.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { AccordionComponent } from '../../../../components/accordion/AccordionComponent';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import {
  DocumentsProgress,
  DocumentsTitle,
  FinancingDocument,
} from '../../../../components/dashboard/FinancingDocuments';
import { useAppSelector } from '../../../../core/state/appState';
import { makeStyles } from '../../../../foundation/theme';
import type { DocumentCheck } from '../../../../services/types/document';
import { selectFinancingDocuments } from '../../selectors';

/**
 * Typed as a list of numbers, so that the state can take other lists; a bare `[]` wouldn't say
 * what it holds.
 */
const CLOSED: readonly number[] = [];

/** Asks for the documents without which nothing can be financed. */
export function DocumentPrompt({ onComplete }: { onComplete: () => void }) {
  const styles = useStyles();
  const { isSuccess, data } = useAppSelector(selectFinancingDocuments);
  const [active, setActive] = useState(CLOSED);
  // Progress from an earlier answer counts too, so the prompt stays up while a reload runs or
  // after one fails.
  const isKnown = isSuccess || data.progress !== undefined;
  // Stands after the hooks, which must run in the same order on every render. A successful answer
  // without `progress` still shows the prompt, as undefined isn't 100.
  if (!isKnown || data.progress === 100) return null;
  const complete = () => {
    // Any new list closes the prompt.
    setActive([]);
    onComplete();
  };
  return (
    <AccordionComponent
      style={styles.box}
      data={[data]}
      active={active}
      renderHeader={(check, _index, isOpen) => <Header check={check} isOpen={isOpen} />}
      renderContent={(check) => <Documents check={check} onComplete={complete} />}
    />
  );
}

function Header({ check, isOpen }: { check: DocumentCheck; isOpen: boolean }) {
  const documents = check.documents ?? [];
  const given = documents.filter(({ status }) => status);
  // With 2 of 5 documents given, the closed header gets " 2/5", with its leading space. Opened,
  // the list itself shows the state, and with no documents "0/0" would say nothing.
  const counter = isOpen || documents.length === 0 ? '' : ` ${given.length}/${documents.length}`;
  return (
    <View style={useStyles().header}>
      <DocumentsTitle counter={counter} isOpen={isOpen} />
    </View>
  );
}

function Documents({ check, onComplete }: { check: DocumentCheck; onComplete: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.body}>
      <Text style={styles.text}>
        Lengkapi semua dokumen yang dibutuhkan agar Anda dapat mengajukan Pinjaman dengan mudah
      </Text>
      <DocumentsProgress progress={check.progress} share={0.75} height={8} />
      {check.documents?.map((document) => (
        <FinancingDocument key={document.type} {...document} />
      ))}
      <ButtonMain title="Lengkapi Data" onPress={onComplete} />
    </View>
  );
}

const useStyles = makeStyles((_, text, card) => ({
  box: { ...card, marginHorizontal: 16 },
  header: { paddingHorizontal: 12 },
  body: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
  text: { ...text.regular12, lineHeight: 18 },
}));
