/*
 * Renders the three sheets that the sections ask for by name: one for photos and two for units.
 * The parent holds the name of the open sheet, and each sheet compares it with its own. A pick is
 * written to `media` or `fields`, and `onClose` clears the name.
 */
import { ModalChoose } from '../../../components/choices/ModalChoose';
import { ModalFile } from '../../../components/upload/ModalFile';
import { photosWanted } from './media';
import { unitStockStuff, weightUnits } from './units';
import type { ProductFields } from './useProductFields';
import type { MediaForm } from './useProductMedia';

/**
 * One name instead of three flags, so two sheets can't be open at once.
 */
export type FormSheet = 'photos' | 'units' | 'weight';

type FormSheetsProps = {
  open: FormSheet | undefined;
  onClose: () => void;
  fields: ProductFields;
  media: MediaForm;
};

/** The sheets in which the seller picks photos and units. */
export function FormSheets({ open, onClose, fields, media }: FormSheetsProps) {
  return (
    <>
      <ModalFile
        open={open === 'photos'}
        justImage
        hideDocument
        multiple
        maxFile={photosWanted(media)}
        onSwipeComplete={onClose}
        onSelectDocument={(picked) => {
          // The sheet closes whatever was picked. A result without `assets` holds no photos and is
          // dropped; the check also narrows the type for `addPhotos`.
          onClose();
          if ('assets' in picked) media.addPhotos(picked);
        }}
      />
      <UnitSheet
        visible={open === 'units'}
        title="Satuan Stok Unit"
        units={unitStockStuff}
        chosen={fields.choices.units}
        onChoose={fields.chooseUnit}
        onClose={onClose}
      />
      <UnitSheet
        visible={open === 'weight'}
        title="Satuan Berat Produk"
        units={weightUnits}
        chosen={fields.shipment.form.weightUnit.value}
        onChoose={fields.chooseWeightUnit}
        onClose={onClose}
      />
    </>
  );
}

type UnitSheetProps = {
  visible: boolean;
  title: string;
  units: { value: string; label?: string }[];
  chosen: string;
  onChoose: (unit: string) => void;
  onClose: () => void;
};

/** The units that a stock or a weight can be given in. */
function UnitSheet({ visible, title, units, chosen, onChoose, onClose }: UnitSheetProps) {
  // Button, backdrop, back key and swipe all end in the same `onClose`, so none of them can leave
  // the parent believing that the sheet is open.
  return (
    <ModalChoose
      visible={visible}
      title={title}
      data={units}
      selItem={{ value: chosen }}
      height={330}
      onClosePress={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      onSwipeComplete={onClose}
      onChoosePress={({ value }) => {
        // Choosing also closes the sheet; dismissing it leaves the former unit as it was.
        onChoose(value);
        onClose();
      }}
    />
  );
}
