import type { FormState } from '../../../../foundation/form/formState';
import type { useForm } from '../../../../foundation/form/useForm';
import type { PickedFile } from '../../../../platform/files';
import type { TaxOption } from '../../taxOptions';
import type { ProductSubmission, ProductType } from '../../types';
import type { SHIPMENT, STOCK, TKDN } from '../fields';

type Form<Fields extends FormState> = ReturnType<typeof useForm<Fields>>;

/**
 * The fields of a section: `form` holds them, `<FormMain {...bind('stockUnit')} />` draws one.
 * `setForm` stores what isn't stored as it was typed.
 */
export type FieldProps<Fields extends FormState> = Pick<Form<Fields>, 'form' | 'bind'> & {
  setForm: Form<Fields>['change'];
};

export type TypeProps = {
  type: ProductType;
  /** `checked` is what the pressed type becomes. */
  onPressType: (kind: keyof ProductType, checked: boolean) => void;
};

export type StockProps = FieldProps<typeof STOCK> & {
  units: string;
  /** Opens the sheet of units. */
  clickUnit: () => void;
  ready: boolean;
  setReady: (ready: boolean) => void;
  isPreorder: boolean;
  setPreorder: (isPreorder: boolean) => void;
};

export type PdnProps = { value: boolean; setValue: (value: boolean) => void; jasaActive: boolean };

export type TkdnProps = FieldProps<typeof TKDN> & {
  type: ProductSubmission['typeTkdn'];
  /** `checked` is what the pressed kind becomes. */
  setType: (kind: 'certThird' | 'notKnown', checked: boolean) => void;
  /** The certificate, null for none. */
  selectedFile: PickedFile[] | null;
  selectFile: () => void;
  setDeleteTkdn: () => void;
};

export type TaxProps = {
  category: TaxOption[];
  selected: TaxOption | null;
  setSelect: (option: TaxOption) => void;
  /** No type of product is chosen yet. */
  disabled: boolean;
  jasaActive: boolean;
};

export type ShipmentProps = FieldProps<typeof SHIPMENT> & {
  /** Opens the sheet of weight units. The chosen one is `form.weightUnit`. */
  clickUnit: () => void;
  shipFee: boolean;
  setShipFee: (shipFee: boolean) => void;
};
