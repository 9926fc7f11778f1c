import { LoaderComponent } from '../../components/base/LoaderComponent';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Page } from '../../components/page/Page';
import { InputDate } from './InputDate';
import { useSetHolidayDate } from './useSetHolidayDate';

/** The seller closes the store for a holiday. */
export function SetHolidayDate() {
  const { startDate, endDate, isLoading, ...actions } = useSetHolidayDate();
  return (
    <Page
      title="Atur Tanggal Libur"
      white
      footer={
        <>
          <ButtonMain inverse title="Batal" onPress={actions.cancel} />
          <ButtonMain
            title="Simpan"
            disabled={!startDate || !endDate}
            onPress={actions.saveButtonTapped}
          />
        </>
      }
    >
      <InputDate label="Mulai" date={startDate} onSubmit={actions.startDateTapped} />
      <InputDate label="Selesai" date={endDate} minDate={startDate} onSubmit={actions.setEndDate} />
      <LoaderComponent loading={isLoading} />
    </Page>
  );
}
