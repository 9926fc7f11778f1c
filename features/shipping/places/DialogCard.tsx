import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Presented } from '../../../components/presenter/Presented';
import { SheetTitle } from '../../../components/sheets/SheetTitle';
import { makeStyles } from '../../../foundation/theme';

type DialogCardProps = {
  visible: boolean;
  title: string;
  /** Called by the cross, a tap beside the card and the back key. */
  onClose: () => void;
  /** Its `DialogBody`: built when the card opens, dropped once it has left. */
  children: ReactNode;
};

/** A small card in the middle of the screen. */
export function DialogCard({ visible, title, onClose, children }: DialogCardProps) {
  const styles = useStyles();
  return (
    <Presented
      visible={visible}
      kind="dialog"
      motion="fade"
      onBackdrop={onClose}
      onBack={onClose}
      style={styles.card}
      label={title}
    >
      <SheetTitle title={title} onClose={onClose} />
      {children}
    </Presented>
  );
}

/** What the card is about, and under it two buttons side by side. */
export function DialogBody({ buttons, children }: { buttons: ReactNode; children: ReactNode }) {
  const styles = useStyles();
  return (
    <>
      <ScrollView
        style={styles.body}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      <View style={styles.buttons}>{buttons}</View>
    </>
  );
}

const useStyles = makeStyles((c) => ({
  card: { width: '100%', paddingVertical: 16, borderRadius: 8, backgroundColor: c.container },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16, paddingHorizontal: 16 },
}));
