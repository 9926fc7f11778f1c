import type { FormState } from '../../../../foundation/form/formState';
import type { useForm } from '../../../../foundation/form/useForm';
import type { PickedFile } from '../../../../platform/files/files';
import type { useDynamicPricingForm } from '../../pricing/useDynamicPricingForm';
import type { TaxOption } from '../../taxOptions';
import type { ProductSubmission, ProductType } from '../../types';
import type { informationFields, PRICE, SHIPMENT, STOCK, TKDN } from '../fields';
import type { Places } from '../places';
import type { MediaForm } from '../useProductMedia';

type Form<Fields extends FormState> = ReturnType<typeof useForm<Fields>>;

export type Pricing = ReturnType<typeof useDynamicPricingForm>;
type Information = ReturnType<typeof informationFields>;

/**
 * The fields of a section: `form` holds them, `<FormMain {...bind('stockUnit')} />` renders one.
 * `setForm` stores what isn't stored as it was typed.
 */
type FieldProps<Fields extends FormState> = Pick<Form<Fields>, 'form' | 'bind'> & {
  setForm: Form<Fields>['change'];
};

export type TypeProps = {
  type: ProductType;
  /** `checked` is what the pressed type becomes. */
  onPressType: (kind: keyof ProductType, checked: boolean) => void;
};

export type InformationProps = Pick<FieldProps<Information>, 'form' | 'bind'> & {
  /** Stores the name as it is typed. */
  setName: (name: string) => void;
  type: ProductType;
  jasaActive: boolean;
  media: MediaForm;
  /** Opens the picker of photos. */
  setImage: () => void;
  marks: Places['marks'];
};

export type PriceProps = Pick<FieldProps<typeof PRICE>, 'bind' | 'form'> & {
  /** The prices themselves, in every type of price. */
  pricing: Pricing;
  /** The `id` of the chosen type of price, 0 for none. */
  checkedPrice: number;
  checkedTypePrice: (id: number) => void;
  /** An earlier price shows, struck through. */
  value: boolean;
  setValue: (value: boolean) => void;
  type: ProductType;
  /** The seller charges VAT; `charge` is whether it comes on top of this price. */
  pkpStatus: boolean;
  charge: boolean;
  setCharge: (charge: boolean) => void;
  jasaActive: boolean;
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

export type TkdnProps = Pick<FieldProps<typeof TKDN>, 'bind' | 'setForm'> & {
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
