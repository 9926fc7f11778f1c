/*
 * Draws one chat template as a card with a grip for dragging, its text, and buttons to edit and
 * delete it. It keeps no state and reports each press to its caller.
 */
import { Text, View, type GestureResponderHandlers } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { IconDelete, IconEdit, IconMenu } from '../../../foundation/icons/controls';
import { centred, makeStyles, row, useColors } from '../../../foundation/theme';

type TemplateRowProps = {
  text: string | undefined;
  /** Of the grip at the left. */
  handle: GestureResponderHandlers;
  onEdit: () => void;
  /** Absent while the list is too short to lose one. */
  onDelete: (() => void) | undefined;
};

/**
 * Whether the template can be deleted is told by the presence of onDelete, not by a flag of its
 * own, so the colour of the bin and the disabled button cannot disagree.
 */
export function TemplateRow({ text, handle, onEdit, onDelete }: TemplateRowProps) {
  const colors = useColors();
  const styles = useStyles();
  // Only the grip receives the gesture handlers; the rest of the card does not start a drag.
  return (
    <View style={styles.card}>
      <View {...handle} style={styles.handle} aria-label={`Geser ${text}`}>
        <IconMenu width={20} color={colors.textInactive} />
      </View>
      <Text style={styles.text}>{text}</Text>
      <ButtonIcon icon={<IconEdit />} label={`Ubah ${text}`} look="square" onPress={onEdit} />
      <ButtonIcon
        icon={<IconDelete width={20} color={onDelete ? colors.danger : colors.disabledDark} />}
        label={`Hapus ${text}`}
        look="square"
        disabled={!onDelete}
        onPress={onDelete}
      />
    </View>
  );
}

/**
 * The order of the spreads matters: the padding comes last and replaces the one that card or row
 * may bring.
 */
const useStyles = makeStyles((_, text, card) => ({
  card: { ...card, ...row, paddingVertical: 4 },
  // A browser would scroll the page in place of the row.
  handle: { ...centred, width: 44, minHeight: 44, touchAction: 'none' },
  text: { ...text.regular14, flex: 1 },
}));
