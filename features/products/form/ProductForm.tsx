import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { BadgeAlert, BadgeJasa, DocumentsAlert } from '../../../components/basic';
import { Page } from '../../../components/page/Page';
import { ModalFile } from '../../../components/primitive';
import { selectSeller } from '../../../core/session/selectors';
import { useJasaActive } from '../../../core/session/useJasaActive';
import { useAppSelector } from '../../../core/state/appState';
import { useLatest } from '../../../core/state/useLatest';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import type { ProductDetail } from '../../../services/types/product';
import { serviceTaxData, stuffTaxData } from '../taxOptions';
import type { ProductType } from '../types';
import { FormButtons } from './FormButtons';
import { ResultSheets } from './ResultSheets';
import { RevisionNotice } from './RevisionNotice';
import { UnitSheet } from './UnitSheet';
import { SectionInfoProduct } from './information/SectionInfoProduct';
import { photosWanted } from './media';
import { NOTHING_CHOSEN } from './opening';
import { pagePlaces } from './places';
import { SectionPriceProduct } from './price/SectionPriceProduct';
import { firstMissing } from './saveRule';
import { SectionPdn } from './sections/SectionPdn';
import { SectionShipment } from './sections/SectionShipment';
import { SectionStockProduct } from './sections/SectionStockProduct';
import { SectionTKDN } from './sections/SectionTKDN';
import { SectionTax } from './sections/SectionTax';
import { SectionTypeProduct } from './sections/SectionTypeProduct';
import { submissionOf } from './submission';
import { unitStockStuff, weightUnits } from './units';
import { useCheckBadwords } from './useCheckBadwords';
import { useOpeningLoads } from './useOpeningLoads';
import { useProductFields } from './useProductFields';
import { useProductMedia } from './useProductMedia';
import { useResult } from './useResult';
import { useSaving } from './useSaving';

/** Sent back by the marketplace to be corrected. */
const IN_REVISION = 4;

/** The form for a new product, or for a stored one. */
export function ProductForm({ product }: { product?: ProductDetail }) {
  const jasaActive = useJasaActive();
  const pkpStatus = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  const isSuspended = useAppSelector(
    (state) => selectSeller(state)?.status === SELLER_STATUS.SUSPENDED,
  );
  const hasThird = useAppSelector(
    ({ addProductReducer }) => addProductReducer.categoryGrand.length > 0,
  );
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const result = useResult();
  const fields = useProductFields(product);
  const { information, price, tkdn, stock, shipment, choices, choose } = fields;
  const { prodType } = choices;
  const isGoods = prodType.stuff.checked;
  const media = useProductMedia(product, result.report);
  const setName = useCheckBadwords(information);
  useOpeningLoads(prodType, result.report);
  const saving = useSaving({
    product,
    result,
    submission: () => submissionOf(fields, media, media.path),
    reset() {
      fields.reset();
      media.reset();
      page.current?.scrollTo({ y: 0 });
    },
  });
  const [sheet, setSheet] = useState<'photos' | 'units' | 'weight'>();
  const close = () => setSheet(undefined);
  const [places] = useState(pagePlaces);
  const { marks } = places;
  const missing = firstMissing(fields, media, media.path, hasThird);
  const latest = useLatest({ fields, missing });
  const showMissing = () => {
    const now = latest();
    if (!now.missing) return;
    if ('place' in now.missing) places.show(now.missing.place);
    else now.fields[now.missing.group].show(now.missing.field);
  };

  const { onPressType } = fields;
  const { setPath } = media;
  const chooseType = (kind: keyof ProductType, checked: boolean) => {
    onPressType(kind, checked);
    // Goods and services have categories of their own.
    if (jasaActive) setPath([]);
  };
  return (
    <>
      <Page
        ref={page}
        title={product ? 'Ubah Produk' : 'Tambah Produk'}
        contentStyle={styles.page}
        footer={
          <FormButtons
            isBusy={saving.isBusy}
            onSave={saving.confirm}
            onPublish={saving.publish}
            missing={missing?.name}
            showMissing={showMissing}
            isPublished={product && Boolean(product.publish)}
          />
        }
      >
        <View style={styles.notices}>
          {isSuspended && <BadgeAlert type="suspend" customContainerStyle={styles.notice} />}
          <DocumentsAlert style={styles.notice} />
          {product?.status?.id === IN_REVISION && (
            <RevisionNotice reason={product.unpublish_reason} />
          )}
          <BadgeJasa />
        </View>
        <View {...marks.type}>
          <SectionTypeProduct type={prodType} onPressType={chooseType} />
        </View>
        <SectionInfoProduct
          form={information.form}
          bind={information.bind}
          setName={setName}
          type={prodType}
          jasaActive={jasaActive}
          media={media}
          setImage={() => setSheet('photos')}
          marks={marks}
        />
        <View {...marks.price}>
          <SectionPriceProduct
            form={price.form}
            bind={price.bind}
            pricing={fields.pricing}
            checkedPrice={fields.checkedPrice}
            checkedTypePrice={fields.checkedTypePrice}
            value={choices.is_discount}
            setValue={(is_discount) => choose({ is_discount })}
            type={prodType}
            pkpStatus={pkpStatus}
            charge={choices.prodTax}
            setCharge={(prodTax) => choose({ prodTax })}
            jasaActive={jasaActive}
          />
        </View>
        {isGoods && (
          <SectionStockProduct
            form={stock.form}
            bind={stock.bind}
            setForm={stock.change}
            units={choices.units}
            clickUnit={() => setSheet('units')}
            ready={choices.ready}
            setReady={(ready) => choose({ ready })}
            isPreorder={choices.pre_order}
            setPreorder={(pre_order) => choose({ pre_order })}
          />
        )}
        <SectionPdn
          value={choices.pdn}
          setValue={(pdn) => choose({ pdn })}
          jasaActive={jasaActive}
        />
        <View {...marks.tkdn}>
          <SectionTKDN
            bind={tkdn.bind}
            setForm={tkdn.change}
            type={choices.typeTkdn}
            setType={(kind, checked) =>
              choose({ typeTkdn: { ...NOTHING_CHOSEN.typeTkdn, [kind]: { checked } } })
            }
            selectedFile={media.certificate && [media.certificate]}
            selectFile={media.selectCertificate}
            setDeleteTkdn={media.deleteCertificate}
          />
        </View>
        <View {...marks.tax}>
          <SectionTax
            category={prodType.service.checked ? serviceTaxData : stuffTaxData}
            selected={choices.selTax}
            setSelect={(selTax) => choose({ selTax })}
            disabled={!isGoods && !prodType.service.checked}
            jasaActive={jasaActive}
          />
        </View>
        {isGoods && (
          <SectionShipment
            form={shipment.form}
            bind={shipment.bind}
            setForm={shipment.change}
            clickUnit={() => setSheet('weight')}
            shipFee={choices.freeShip}
            setShipFee={(freeShip) => choose({ freeShip })}
          />
        )}
      </Page>
      <ModalFile
        open={sheet === 'photos'}
        justImage
        hideDocument
        multiple
        maxFile={photosWanted(media)}
        onSwipeComplete={close}
        onSelectDocument={(picked) => {
          close();
          if (picked && 'assets' in picked) media.addPhotos(picked);
        }}
      />
      <UnitSheet
        visible={sheet === 'units'}
        title="Satuan Stok Unit"
        units={unitStockStuff}
        chosen={choices.units}
        onChoose={fields.chooseUnit}
        onClose={close}
      />
      <UnitSheet
        visible={sheet === 'weight'}
        title="Satuan Berat Produk"
        units={weightUnits}
        chosen={shipment.form.weightUnit.value}
        onChoose={fields.chooseWeightUnit}
        onClose={close}
      />
      <ResultSheets saving={saving} onCheck={() => places.show('tax')} />
    </>
  );
}

const styles = StyleSheet.create({
  // The sections reach both edges.
  page: { gap: 8, padding: 0 },
  notices: { gap: 12, padding: 16, paddingBottom: 8 },
  notice: { marginHorizontal: 0, marginBottom: 0 },
});
