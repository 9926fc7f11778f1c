import { Image } from 'react-native';
import { ImageTrash } from '../../foundation/images/bitmaps';
import { ButtonMain } from '../buttons/ButtonMain';
import { ModalChoose } from '../choices/ModalChoose';
import { ModalSuccess } from '../dialogs/ModalSuccess';
import { Sheet } from '../sheets/Sheet';
import { Facts } from './Facts';
import type { Entry, RegisterOptions } from './register.types';
import type { useRegisterPage } from './useRegisterPage';

type RegisterSheetsProps<Row extends Entry> = {
  options: RegisterOptions<Row>;
  page: ReturnType<typeof useRegisterPage<Row>>;
};

const IN_REVIEW = 1;

const itself = (row: Entry) => row;

/** What opens over the list: the choices of a record's dots, its detail, the question before it goes. */
export function RegisterSheets<Row extends Entry>({ options, page }: RegisterSheetsProps<Row>) {
  const { edit, removal, detail, opens, reviewed = itself } = options;
  const { opened, open, close, isRemoving } = page;
  const { kind, row } = opened;
  const isInReview = row !== undefined && reviewed(row).approval_status === IN_REVIEW;
  const canGo = row !== undefined && (removal.isAllowed?.(row) ?? true);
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
              reviewed={reviewed(row)}
              unchanged={detail.unchanged}
              facts={detail.facts(row, close)}
            />
          )}
        </Sheet>
      )}
      <ModalSuccess
        opened={kind === 'removal'}
        setOpened={close}
        from="register"
        illustration={<Image source={ImageTrash} style={TRASH} resizeMode="contain" />}
        title={removal.title}
        desc={removal.question}
        showCancelBtn
        btnCancelText="Tidak"
        btnText="Yakin"
        isLoading={isRemoving}
        canAlwaysCancel
        onPress={() => void page.remove()}
      />
    </>
  );
}

const TRASH = { width: 106, height: 105 };
