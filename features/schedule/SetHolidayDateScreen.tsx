/*
 * Lets the seller choose the first and the last day of a holiday and save them. Each field opens a
 * sheet whose calendar works on a draft; "Pilih" hands the draft to the form, and closing the
 * sheet otherwise leaves the form as it was. The form's days live in `useSetHolidayDate`, which
 * empties the last day when the first is confirmed, so saving stays disabled until both are there.
 */
import { useState } from 'react';
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Calendar } from '../../components/dates/Calendar';
import { today } from '../../components/dates/days';
import { PickerField } from '../../components/fields/PickerField';
import { Page } from '../../components/page/Page';
import { WhileOpen } from '../../components/presenter/WhileOpen';
import { Sheet } from '../../components/sheets/Sheet';
import type { ScreenProps } from '../../core/navigation/navigation';
import { dateFormatter } from '../../foundation/dates';
import { IconCalendar } from '../../foundation/icons';
import { useSetHolidayDate } from './useSetHolidayDate';

/** The seller closes the store for a holiday. */
export function SetHolidayDate({ route }: ScreenProps<'set-holiday-date'>) {
  // The params matter for the first render alone; afterwards the hook's state holds the days. The
  // last day can't precede the later of the first day and today: for a holiday from 10 August that
  // is the 10th when changed on the 5th, and the 12th when changed on the 12th.
  const { startDate, endDate, isLoading, ...actions } = useSetHolidayDate(route.params);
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
      <InputDate
        label="Selesai"
        date={endDate}
        // One that runs already ends today at the earliest.
        minDate={startDate && startDate > today() ? startDate : today()}
        onSubmit={actions.setEndDate}
      />
      <LoaderComponent loading={isLoading} />
    </Page>
  );
}

type InputDateProps = {
  /** Above the field, and the title of the calendar's sheet. */
  label: string;
  /**
   * Null while no day is chosen; the field then shows its placeholder.
   */
  date: Date | null;
  /** Today when left out. */
  minDate?: Date | null;
  /** Also without a new choice: it confirms the day that the calendar shows, if any. */
  onSubmit: (date: Date | null) => void;
};

/** A day of the holiday, chosen in a month calendar. */
function InputDate(props: InputDateProps) {
  const { label, date, onSubmit } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <PickerField
      label={label}
      text={dateFormatter(date, 'dddd, DD MMM yyyy')}
      placeholder="Pilih Tanggal"
      icon={<IconCalendar width={20} height={20} />}
      onPress={() => setOpen(true)}
    >
      <WhileOpen visible={isOpen}>
        <DaySheet
          {...props}
          visible={isOpen}
          onClose={() => setOpen(false)}
          onSubmit={(chosen) => {
            // Passed on even if the day is unchanged. For the first day that matters, as
            // confirming it empties the last one.
            onSubmit(chosen);
            setOpen(false);
          }}
        />
      </WhileOpen>
    </PickerField>
  );
}

type DaySheetProps = InputDateProps & { visible: boolean; onClose: () => void };

function DaySheet({ label, date, minDate, onSubmit, visible, onClose }: DaySheetProps) {
  // The draft. `date` is read when the sheet mounts, so a change to it afterwards would not move
  // the calendar's selection.
  const [selection, setSelection] = useState(date);
  return (
    <Sheet
      visible={visible}
      title={label}
      onClose={onClose}
      footer={<ButtonMain title="Pilih" onPress={() => onSubmit(selection)} />}
    >
      <Calendar
        isSingle
        isOutlined
        startDate={selection}
        minDate={minDate ?? today()}
        onDateChange={setSelection}
      />
    </Sheet>
  );
}
