/*
 * Draws the tabbed form for entering serial numbers: the tab with the key `many` asks for a first
 * and a last number, any other for a single one. The tab index and everything entered live in the
 * view store, from which `Entry` and `Fields` each select their own part; no component here keeps
 * state. Input goes out through `action` and is shown again only once the store holds it.
 */
import { View } from 'react-native';
import { Checkbox } from '../../../components/choices/Checkbox';
import { FormMain } from '../../../components/fields/FormMain';
import { PickerField } from '../../../components/fields/PickerField';
import { TabView } from '../../../components/tabs/TabView';
import { useViewStore } from '../../../core/state/viewStore';
import { formatDate } from '../../../foundation/dates';
import { IconCalendar, IconDocument, IconDocuments } from '../../../foundation/icons';
import { useColors } from '../../../foundation/theme';
import { VornaText } from '../../../kit';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { NSFP_TAB } from '../texts';

/** One number, or a range by its first and last one. */
export function Entry({ action, view }: TaxInvoice) {
  const index = useViewStore(view, ({ routeIndex }) => routeIndex);
  return (
    <TabView
      tabs={NSFP_TAB}
      index={index}
      // Another tab starts over; a press on the one in view must cost nothing.
      onIndexChange={(next) => next !== index && action.handleChangeRouteIndex(next)}
      renderLabel={({ key, title }, isChosen) => (
        <Label isRange={key === 'many'} title={title} isChosen={isChosen} />
      )}
      renderPage={({ key }) => <Fields isRange={key === 'many'} action={action} view={view} />}
    />
  );
}

type LabelProps = { isRange: boolean; title: string; isChosen: boolean };

/**
 * One colour serves both icon and title, so the two can't differ when the choice moves.
 */
function Label({ isRange, title, isChosen }: LabelProps) {
  const { secondary, textInactive } = useColors();
  const color = isChosen ? secondary : textInactive;
  const Icon = isRange ? IconDocuments : IconDocument;
  return (
    <>
      <Icon width={20} height={20} color={color} />
      <VornaText variant="BodySmallSemibold" style={{ color }}>
        {title}
      </VornaText>
    </>
  );
}

/**
 * Both tabs read the same `newNsfp`, so the start number is one field under two labels. The
 * single-number tab merely leaves the last number undrawn; its value in the store isn't cleared
 * here.
 */
function Fields({ isRange, action, view }: TaxInvoice & { isRange: boolean }) {
  const { date, startNumber, endNumber, isChecked, errorStartNumber, errorEndNumber } =
    useViewStore(view, ({ newNsfp }) => newNsfp);
  return (
    <View style={{ gap: 16, paddingTop: 16 }}>
      <PickerField
        label="Tanggal NSFP Dibuat"
        text={formatDate(date, 'DD/MM/Y')}
        icon={<IconCalendar width={20} height={20} />}
        onPress={action.toggleDatePicker}
      />
      <FormMain
        {...NUMBER}
        label={isRange ? 'Nomor Awal' : 'Nomor Seri Faktur Pajak'}
        value={startNumber}
        onChangeText={action.setStartNumber}
        message={errorStartNumber}
      />
      {isRange && (
        <FormMain
          {...NUMBER}
          label="Nomor Akhir"
          value={endNumber}
          onChangeText={action.setEndNumber}
          message={errorEndNumber}
        />
      )}
      <Checkbox
        label="Pastikan nomor yang diisi sudah benar karena tidak bisa diubah."
        value={isChecked}
        onChangeValue={action.setNsfpCheckbox}
      />
    </View>
  );
}

/**
 * Thirteen digits without separators: the placeholder's groups of 3, 2 and 8 digits make 13,
 * though with its dash and dot it is 15 characters long.
 */
const NUMBER = { type: 'number-pad', maxLength: 13, placeholder: '000-00.00000000' } as const;
