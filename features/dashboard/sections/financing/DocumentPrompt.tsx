import { useState } from 'react';
import { Text, View } from 'react-native';
import { BadgeInformation, ButtonMain } from '../../../../components/basic';
import { AccordionComponent } from '../../../../components/featureModal';
import { useAppSelector } from '../../../../core/state/appState';
import { documentFinancing } from '../../../../foundation/constants/dashboard';
import {
  IconCheckCircleGreen,
  IconChevronDown,
  IconChevronUp,
  IconWarning,
} from '../../../../foundation/icons';
import { makeStyles, SCREEN_WIDTH } from '../../../../foundation/theme';
import type { DocumentCheck } from '../../../../services/types/document';
import { selectFinancingDocuments } from '../../selectors';

const CLOSED: readonly number[] = [];

/** Asks for the documents without which nothing can be financed. */
export function DocumentPrompt({ onComplete }: { onComplete: () => void }) {
  const styles = useStyles();
  const { isLoading, isSuccess, data } = useAppSelector(selectFinancingDocuments);
  const [active, setActive] = useState(CLOSED);
  // While a known check runs again the prompt keeps its place on the page.
  const isKnown = isSuccess || (isLoading && data.progress !== undefined);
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
  const styles = useStyles();
  const documents = check.documents ?? [];
  const counter = ` ${documents.filter(({ status }) => status).length}/${documents.length}`;
  const Arrow = isOpen ? IconChevronUp : IconChevronDown;
  return (
    <View style={styles.header}>
      <Text style={styles.title}>
        Segera Lengkapi Data Anda!
        {!isOpen && documents.length > 0 && counter}
      </Text>
      <Arrow width={20} height={20} />
    </View>
  );
}

function Documents({ check, onComplete }: { check: DocumentCheck; onComplete: () => void }) {
  const styles = useStyles();
  const progress = check.progress ?? 0;
  return (
    <View style={styles.body}>
      <Text style={styles.text}>
        Lengkapi semua dokumen yang dibutuhkan agar Anda dapat mengajukan Pinjaman dengan mudah
      </Text>
      <View style={styles.row}>
        <View style={styles.bar} role="progressbar" aria-valuenow={progress}>
          <View style={[styles.done, { width: `${progress}%` }]} />
        </View>
        <Text style={styles.text}>{`${progress}%`}</Text>
      </View>
      {check.documents?.map(({ type, status }) => (
        <View key={type} style={styles.row}>
          <BadgeInformation
            information={status ? 'Dokumen sudah diupload' : 'Dokumen belum diupload'}
            icon={status ? <IconCheckCircleGreen {...SMALL} /> : <IconWarning {...SMALL} />}
          />
          <Text style={styles.text}>{documentFinancing.find(({ id }) => id === type)?.name}</Text>
        </View>
      ))}
      <ButtonMain title="Lengkapi Data" onPress={onComplete} />
    </View>
  );
}

const SMALL = { width: 18, height: 18 };

const useStyles = makeStyles((c, text) => ({
  box: {
    marginHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.border,
    backgroundColor: c.container,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
  },
  title: { ...text.bold14, flex: 1 },
  body: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...text.regular12, flexShrink: 1, lineHeight: 18 },
  bar: {
    flexShrink: 1,
    overflow: 'hidden',
    width: Math.floor(SCREEN_WIDTH * 0.75),
    height: 8,
    borderRadius: 4,
    backgroundColor: c.disabled,
  },
  done: { height: 8, borderRadius: 4, backgroundColor: c.secondary },
}));
