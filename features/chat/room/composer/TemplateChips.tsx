/*
 * Offers the seller's ready-made sentences as a row of chips that scrolls sideways and passes the
 * pressed sentence to onChoose.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ButtonMainLine } from '../../../../components/buttons/ButtonMainLine';
import { useAppSelector } from '../../../../core/state/appState';
import { reorderTemplatesByOrder } from '../../templates/order';

/** The seller's ready-made sentences. */
export function TemplateChips({ onChoose }: { onChoose: (template: string) => void }) {
  const templates = useAppSelector(({ inboxChat }) => inboxChat.shortcustMessage);
  const [shown, setShown] = useState(templates);
  // Keeps the last filled list, so the chips do not vanish when the state's list becomes empty.
  // Setting state while rendering makes React render again at once; the comparison with shown ends
  // that after one round.
  if (templates !== shown && templates.length > 0) setShown(templates);
  if (shown.length === 0) return undefined;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {reorderTemplatesByOrder(shown).map(({ id, template = '' }, index) => (
        <ButtonMainLine key={id ?? index} title={template} onPress={() => onChoose(template)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16 },
});
