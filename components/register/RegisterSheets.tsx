/*
 * Shows the menu, the detail or the deletion question for the record in the page's `opened`. Its
 * single `kind` decides which one is visible, so one step leads to the next by calling `open` with
 * another kind, and `close` serves them all. The record's review state decides what is offered:
 * during a review the menu only leads to the detail, otherwise it offers the change and the
 * deletion.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { ModalChoose } from '../choices/ModalChoose';
import { DeletionQuestion } from '../dialogs/DeletionQuestion';
import { Sheet } from '../sheets/Sheet';
import { ChangePill, OldValue, StatusPill } from './pills';
import type { Entry, Fact, RegisterOptions } from './register.types';
import type { useRegisterPage } from './useRegisterPage';

type RegisterSheetsProps<Row extends Entry> = {
  options: RegisterOptions<Row>;
  page: ReturnType<typeof useRegisterPage<Row>>;
};

/**
 * The `approval_status` of a record that the admins have yet to decide on; it equals the index of
 * the review tab in the register page.
 */
const IN_REVIEW = 1;

/**
 * The default for `reviewed`, for registers whose rows carry their approval status and changes
 * themselves.
 */
const itself = (row: Entry) => row;

/** What opens over the list: the choices of a record's dots, its detail, the question before it goes. */
export function RegisterSheets<Row extends Entry>({ options, page }: RegisterSheetsProps<Row>) {
  const { edit, removal, detail, opens, hasTabs = false, reviewed = itself } = options;
  const { opened, open, close, isRemoving } = page;
  const { kind, row } = opened;
  // Nobody waits for the admins where there are no tabs to see it by, whatever the record says.
  const review: Entry = row && hasTabs ? reviewed(row) : {};
  // Without tabs or without a row `review` is {}, so this is false and the detail leaves out its
  // review rows too.
  const isInReview = review.approval_status === IN_REVIEW;
  // False while no row is opened; with a row, true unless `isAllowed` exists and refuses it. It
  // governs the delete button in the detail's footer.
  const canGo = row !== undefined && (removal.isAllowed?.(row) ?? true);
  // Closes first, so that no sheet stays over what the edit brings up. `row` is the one this
  // render read, so closing can't take it away before it is handed on.
  const change = () => {
    close();
    if (row) edit.onPress(row);
  };
  const see = { label: detail?.choice ?? 'Lihat Detail', run: () => open('detail') };
  const choices = isInReview
    ? [see]
    : [
        { label: edit.text, run: change },
        { label: 'Hapus', run: () => open('removal') },
      ];
  // The detail has footer buttons only where pressing a card opens it directly, without the menu
  // that would offer the same steps; a record in review gets none. The menu's height follows its
  // choices: 100 for the single one in review, 200 for two.
  return (
    <>
      <ModalChoose
        visible={kind === 'choices'}
        title="Pilihan"
        withoutHeader
        height={isInReview ? 100 : 200}
        data={choices}
        onChoosePress={({ run }) => run()}
        onSwipeComplete={close}
        onBackButtonPress={close}
      />
      {detail && (
        <Sheet
          visible={kind === 'detail'}
          title={detail.title}
          onClose={close}
          onBackdrop={null}
          footer={
            opens === 'detail' &&
            !isInReview && (
              <>
                {canGo && <ButtonMain inverse title="Hapus" onPress={() => open('removal')} />}
                <ButtonMain title={edit.text} onPress={change} />
              </>
            )
          }
        >
          {row && (
            <Facts
              reviewed={review}
              unchanged={detail.unchanged}
              facts={detail.facts(row, close)}
            />
          )}
        </Sheet>
      )}
      <DeletionQuestion
        opened={kind === 'removal'}
        setOpened={close}
        title={removal.title}
        desc={removal.question}
        isLoading={isRemoving}
        canAlwaysCancel
        onPress={() => void page.remove()}
      />
    </>
  );
}

type FactsProps = {
  reviewed: Entry;
  /** Said where no change waits. */
  unchanged?: string;
  facts: Fact[];
};

/** The lines of a record's detail. Those of its review come first. */
function Facts({ reviewed, unchanged, facts }: FactsProps) {
  const styles = useStyles();
  const { approval_status, changes } = reviewed;
  // Joins the list only with a truthy `approval_status`. Without a described change the second row
  // falls back to `unchanged`.
  const review: Fact[] = [
    { label: 'Status', value: <StatusPill {...reviewed} /> },
    {
      label: 'Tipe Perubahan',
      value: changes?.desc ? <ChangePill changes={changes} /> : unchanged,
    },
  ];
  return (
    <View style={styles.facts}>
      {[...(approval_status ? review : []), ...facts].map(({ label, value, before }) => (
        <View key={label} style={styles.fact}>
          <Text style={styles.label}>{label}</Text>
          <View style={styles.values}>
            {isPlain(value) ? <Text style={styles.value}>{value}</Text> : value}
            {Boolean(before) && <OldValue>{before}</OldValue>}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Plain values need a `Text` around them in React Native; a node such as a pill is placed as it is
 * and brings its own.
 */
const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/**
 * The label keeps its width while the values shrink, so a long value wraps at the right instead of
 * squeezing its label.
 */
const useStyles = makeStyles((_, text) => ({
  facts: { gap: 16 },
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...text.regular12, flexShrink: 0 },
  values: { flexShrink: 1, alignItems: 'flex-end', gap: 4 },
  value: { ...text.semiBold12, textAlign: 'right' },
}));
