import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { SheetTitle } from '../../../components/sheets/SheetTitle';

type PlaceDialogProps = {
  visible: boolean;
  title: string;
  /** Called by the cross, a tap beside the card and the back key. */
  onClose: () => void;
  /** Its `DialogBody`: built when the card opens, dropped once it has left. */
  children: ReactNode;
};

/** A small card in the middle of the screen. */
export function PlaceDialog({ visible, title, onClose, children }: PlaceDialogProps) {
  return (
    <DialogCard visible={visible} onClose={onClose} style={styles.card} label={title}>
      <SheetTitle title={title} onClose={onClose} />
      {children}
    </DialogCard>
  );
}

/** What the card is about, and under it two buttons side by side. */
export function DialogBody({ buttons, children }: { buttons: ReactNode; children: ReactNode }) {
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

const styles = StyleSheet.create({
  card: { gap: 0, paddingHorizontal: 0 },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16, paddingHorizontal: 16 },
});
