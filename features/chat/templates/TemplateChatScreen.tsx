import { Text } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { EmptyList } from '../../../components/list/EmptyList';
import { SortableList } from '../../../components/list/SortableList';
import { WithoutRows } from '../../../components/list/WithoutRows';
import { Page } from '../../../components/page/Page';
import { IconPlus } from '../../../foundation/icons/controls';
import { makeStyles, useColors } from '../../../foundation/theme';
import { ListChatLoading } from '../parts/ListChatLoading';
import { ModalDeleteTemplateChat } from './ModalDeleteTemplateChat';
import { ModalTemplateChat } from './ModalTemplateChat';
import { TemplateRow } from './TemplateRow';
import { useTemplates } from './useTemplates';

/** The ready-made sentences that the chat offers above its field. */
export function TemplateChat() {
  const styles = useStyles();
  const { container } = useColors();
  const templates = useTemplates();
  const { rows, isLoading, failure, load } = templates;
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
        data={isLoading ? [] : rows}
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

const useStyles = makeStyles((c, text) => ({
  title: {
    ...text.bold14,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: c.border,
  },
}));
