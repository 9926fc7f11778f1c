import { ModalFile } from '../../../components/upload/ModalFile';
import { UnitSheet } from './UnitSheet';
import { photosWanted } from './media';
import { unitStockStuff, weightUnits } from './units';
import type { ProductFields } from './useProductFields';
import type { MediaForm } from './useProductMedia';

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
          onClose();
          if (picked && 'assets' in picked) media.addPhotos(picked);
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
