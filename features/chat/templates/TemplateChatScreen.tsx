/*
 * Lets the seller arrange, add, change and delete the ready-made chat sentences. The useTemplates
 * hook supplies the rows, the state of both sheets and the actions; the components here only draw
 * them and report what was pressed. A row hands itself to the hook on edit or delete, which opens
 * the matching sheet, and the sheet's confirmation goes back to the hook as well.
 */
import { Text, View, type GestureResponderHandlers } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { MessageSheet } from '../../../components/dialogs/MessageSheet';
import { EmptyList } from '../../../components/list/EmptyList';
import { SortableList } from '../../../components/list/SortableList';
import { WithoutRows } from '../../../components/list/WithoutRows';
import { Page } from '../../../components/page/Page';
import { IconDelete, IconEdit, IconMenu, IconPlus } from '../../../foundation/icons/controls';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { centred, lineBelow, makeStyles, row, useColors } from '../../../foundation/theme';
import { ListChatLoading } from '../parts/ListChatLoading';
import { ModalTemplateChat } from './ModalTemplateChat';
import { useTemplates } from './useTemplates';

/** The ready-made sentences that the chat offers above its field. */
export function TemplateChat() {
  const styles = useStyles();
  const { container } = useColors();
  // The whole object is kept beside the parts taken from it below, because the sheets' props are
  // spread from it and its actions are passed on by name.
  const templates = useTemplates();
  // The same load serves the refresh of the list and the retry after a failure.
  const { rows, isLoading, failure, load } = templates;
  // In both sheets onClose stands after the spread, so templates.close wins over anything of that
  // name in the sheet's props. In the list, onDelete becomes undefined when canDelete is false,
  // and that is how a row learns that it may not go.
  return (
    <Page
      title="Atur Template Chat"
      scrolls={false}
      footer={
        <ButtonMain
          title="Tambah Template"
          iconLeft={<IconPlus color={container} />}
          onPress={templates.add}
        />
      }
    >
      <Text role="heading" style={styles.title}>
        Daftar Template Chat
      </Text>
      <SortableList
        data={rows}
        onArrange={templates.arrange}
        onRefresh={load}
        renderRow={(row, handle) => (
          <TemplateRow
            text={row.template}
            handle={handle}
            onEdit={() => templates.edit(row)}
            onDelete={templates.canDelete ? () => templates.askDelete(row) : undefined}
          />
        )}
        empty={
          <WithoutRows
            isLoading={isLoading}
            skeleton={<ListChatLoading />}
            failure={failure}
            onRetry={load}
            empty={<EmptyList title="Belum ada template chat" />}
          />
        }
      />
      <ModalTemplateChat {...templates.editSheet} onClose={templates.close} />
      <ModalDeleteTemplateChat {...templates.deleteSheet} onClose={templates.close} />
    </Page>
  );
}

type TemplateRowProps = {
  text: string | undefined;
  /** Of the grip at the left. */
  handle: GestureResponderHandlers;
  /**
   * Takes no argument, as the screen has already bound the row to it.
   */
  onEdit: () => void;
  /** Absent while the list is too short to lose one. */
  onDelete: (() => void) | undefined;
};

/**
 * One template with its grip and two buttons. A missing onDelete both greys the bin and disables
 * its button. The tests show the border: with three templates none can be deleted, with a fourth
 * one they can.
 */
function TemplateRow({ text, handle, onEdit, onDelete }: TemplateRowProps) {
  const colors = useColors();
  const styles = useStyles();
  // The gesture handlers sit on the grip alone, so touching the text or a button starts no drag.
  // Every label contains the template's text, which tells the buttons of one row from those of
  // another.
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

type ModalDeleteTemplateChatProps = {
  visible: boolean;
  onClose: () => void;
  handleConfirmation: () => void;
  isLoading: boolean;
};

/**
 * Confirms a deletion. During the request isLoading disables "Batal" and marks "Ya, hapus" as
 * loading, while closing the sheet is left to the caller.
 */
function ModalDeleteTemplateChat(props: ModalDeleteTemplateChatProps) {
  const { visible, onClose, handleConfirmation, isLoading } = props;
  return (
    <MessageSheet
      visible={visible}
      picture={<Illustration source={IMAGE_OSS.SetujuiOrder} height={132} />}
      heading="Hapus Template Chat?"
      onGesture={onClose}
      footer={
        <>
          <ButtonMain inverse title="Batal" disabled={isLoading} onPress={onClose} />
          <ButtonMain title="Ya, hapus" isLoad={isLoading} onPress={handleConfirmation} />
        </>
      }
    >
      Apakah Anda yakin ingin menghapus template chat yang dipiih?
    </MessageSheet>
  );
}

/**
 * The third argument is the theme's common card style; what follows it in the same object
 * overrides it, such as the smaller vertical padding.
 */
const useStyles = makeStyles((c, text, card) => ({
  title: { ...text.bold14, ...lineBelow(c), marginHorizontal: 16, paddingVertical: 12 },
  card: { ...card, ...row, paddingVertical: 4 },
  // A browser would scroll the page in place of the row.
  handle: { ...centred, width: 44, minHeight: 44, touchAction: 'none' },
  text: { ...text.regular14, flex: 1 },
}));
