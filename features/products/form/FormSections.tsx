/*
 * Lays out the sections of the product form and connects each to the shared state in `fields` and
 * `media`. It holds no state of its own: what the seller enters goes back through the binds,
 * `choose` and the other functions handed in, and comes down again as new props. The product type
 * steers the rest, as it decides which sections appear and which tax list is offered. Price and
 * LocalContent adapt that state to sections that need more than a plain hand-over.
 */
import { View } from 'react-native';
import { selectSeller } from '../../../core/session/selectors';
import { useJasaActive } from '../../../core/session/useJasaActive';
import { useAppSelector } from '../../../core/state/appState';
import { serviceTaxData, stuffTaxData } from '../taxOptions';
import type { FormSheet } from './FormSheets';
import { SectionInfoProduct } from './information/SectionInfoProduct';
import { NOTHING_CHOSEN } from './opening';
import type { Places } from './places';
import { SectionPriceProduct } from './price/SectionPriceProduct';
import { SectionPdn } from './sections/SectionPdn';
import { SectionShipment } from './sections/SectionShipment';
import { SectionStockProduct } from './sections/SectionStockProduct';
import { SectionTKDN } from './sections/SectionTKDN';
import { SectionTax } from './sections/SectionTax';
import { SectionTypeProduct } from './sections/SectionTypeProduct';
import { useCheckBadwords } from './useCheckBadwords';
import type { ProductFields } from './useProductFields';
import type { MediaForm } from './useProductMedia';

/**
 * `marks` holds props to spread on the views around the price, TKDN and tax sections, which lets
 * the page find and scroll to them. `openSheet` only names a sheet, as the sheets are rendered
 * beside the page and not inside a section.
 */
type FormSectionsProps = {
  fields: ProductFields;
  media: MediaForm;
  marks: Places['marks'];
  openSheet: (sheet: FormSheet) => void;
};

/** All that the seller fills in. Stock and shipment are asked of goods alone. */
export function FormSections({ fields, media, marks, openSheet }: FormSectionsProps) {
  const jasaActive = useJasaActive();
  // `choose` is called with just the keys that change, such as `{ ready }` or `{ pdn }`. Each
  // section's setter wraps its bare value in that way.
  const { information, stock, shipment, choices, choose } = fields;
  const { prodType } = choices;
  // Gates both the stock and the shipment section. When the type changes to a service they are
  // unmounted, while their values stay in `fields`, which lives higher up.
  const isGoods = prodType.stuff.checked;
  // The name gets a setter of its own, so that typing also starts the check for forbidden words.
  // The other information fields go through `bind` alone.
  const setName = useCheckBadwords(information);
  return (
    <>
      <SectionTypeProduct type={prodType} onChoose={fields.chooseType} />
      <SectionInfoProduct
        form={information.form}
        bind={information.bind}
        setName={setName}
        type={prodType}
        jasaActive={jasaActive}
        media={media}
        setImage={() => openSheet('photos')}
        marks={marks}
      />
      <View {...marks.price}>
        <Price fields={fields} jasaActive={jasaActive} />
      </View>
      {isGoods && (
        <SectionStockProduct
          form={stock.form}
          bind={stock.bind}
          setForm={stock.change}
          units={choices.units}
          clickUnit={() => openSheet('units')}
          ready={choices.ready}
          setReady={(ready) => choose({ ready })}
          isPreorder={choices.pre_order}
          setPreorder={(pre_order) => choose({ pre_order })}
        />
      )}
      <SectionPdn value={choices.pdn} setValue={(pdn) => choose({ pdn })} jasaActive={jasaActive} />
      <View {...marks.tkdn}>
        <LocalContent fields={fields} media={media} />
      </View>
      <View {...marks.tax}>
        <SectionTax
          category={prodType.service.checked ? serviceTaxData : stuffTaxData}
          selected={fields.tax}
          setSelect={fields.chooseTax}
          jasaActive={jasaActive}
        />
      </View>
      {isGoods && (
        <SectionShipment
          form={shipment.form}
          bind={shipment.bind}
          setForm={shipment.change}
          clickUnit={() => openSheet('weight')}
          shipFee={choices.freeShip}
          setShipFee={(freeShip) => choose({ freeShip })}
        />
      )}
    </>
  );
}

/**
 * Subscribes to the seller's tax status here, so that a change of it re-renders the price section
 * and not all the sections around it.
 */
function Price({ fields, jasaActive }: { fields: ProductFields; jasaActive: boolean }) {
  // Boolean turns a missing seller or an absent status into false, so the section gets a plain yes
  // or no.
  const pkpStatus = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  const { price, choices, choose } = fields;
  return (
    <SectionPriceProduct
      form={price.form}
      bind={price.bind}
      pricing={fields.pricing}
      checkedPrice={fields.checkedPrice}
      checkedTypePrice={fields.checkedTypePrice}
      value={choices.is_discount}
      setValue={(is_discount) => choose({ is_discount })}
      type={choices.prodType}
      pkpStatus={pkpStatus}
      charge={choices.prodTax}
      setCharge={(prodTax) => choose({ prodTax })}
      jasaActive={jasaActive}
    />
  );
}

function LocalContent({ fields, media }: Pick<FormSectionsProps, 'fields' | 'media'>) {
  const { tkdn, choices, choose } = fields;
  // Choosing a kind starts from `NOTHING_CHOSEN.typeTkdn` and overwrites one entry, which makes
  // the kinds exclude one another: with one kind checked, choosing `notKnown` puts the former back
  // to its unchosen entry. The section takes a list of files, so the single certificate is wrapped
  // in an array, and a missing one is passed on as it is.
  return (
    <SectionTKDN
      bind={tkdn.bind}
      setForm={tkdn.change}
      type={choices.typeTkdn}
      setType={(kind, checked) =>
        choose({ typeTkdn: { ...NOTHING_CHOSEN.typeTkdn, [kind]: { checked } } })
      }
      selectedFile={media.certificate && [media.certificate]}
      isTooLarge={media.certificateError}
      selectFile={media.selectCertificate}
      setDeleteTkdn={media.deleteCertificate}
    />
  );
}
