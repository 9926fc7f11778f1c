/*
 * Assembles the product form and owns what its parts share: field values, media, the open sheet,
 * the result and the saving. Fields come first, because the media, the categories and the
 * submission depend on the chosen type. Saving passes through a question about the tax, whose
 * answer either saves or leads back to the tax section. The first missing entry is worked out on
 * each render and handed to the buttons, which can then take the seller to it.
 */
import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { Page } from '../../../components/page/Page';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { useLatest } from '../../../core/state/useLatest';
import { IconInfoDanger } from '../../../foundation/icons';
import type { ProductDetail } from '../../../services/types/product';
import { getShipment } from '../../shipping/actions';
import { getCategories, getNpsStatus } from '../actions';
import type { ProductType } from '../types';
import { FormButtons } from './FormButtons';
import { FormNotices } from './FormNotices';
import { FormSections } from './FormSections';
import { FormSheets, type FormSheet } from './FormSheets';
import { kindOf } from './opening';
import { pagePlaces, type Places } from './places';
import { firstMissing } from './saveRule';
import { submissionOf } from './submission';
import { useProductFields, type ProductFields } from './useProductFields';
import { useProductMedia, type MediaForm } from './useProductMedia';
import { useResult } from './useResult';
import { useSaving, type Saving } from './useSaving';

/** The form for a new product, or for a stored one. */
export function ProductForm({ product }: { product?: ProductDetail }) {
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  // The function itself is passed, not its result, so the places are made once per mounted form
  // and the marks stay the same between renders.
  const [places] = useState(pagePlaces);
  const [sheet, setSheet] = useState<FormSheet>();
  const result = useResult();
  const fields = useProductFields(product);
  // `media` needs the kind of product, so this call has to follow `useProductFields`. Both hooks
  // below report to the same `result` that saving uses.
  const media = useProductMedia(product, kindOf(fields.choices.prodType), result.report);
  useOpeningLoads(fields.choices.prodType, result.report);
  // `submission` is a function, so the data is put together when saving asks for it and not on
  // each render. `reset` has to clear fields and media alike, or the next product would inherit
  // photos or a certificate from the last one; scrolling to the top then makes the form look newly
  // opened.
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
  const { missing, showMissing } = useMissing(fields, media, places);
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
            missing={missing}
            showMissing={showMissing}
            isPublished={product && saving.isPublished}
          />
        }
      >
        <FormNotices product={product} />
        <FormSections fields={fields} media={media} marks={places.marks} openSheet={setSheet} />
      </Page>
      <FormSheets open={sheet} onClose={() => setSheet(undefined)} fields={fields} media={media} />
      <ResultSheets saving={saving} onCheck={() => places.show('tax')} />
    </>
  );
}

/** Asks whether the tax is right before a product is saved, and shows how it went. */
function ResultSheets({ saving, onCheck }: { saving: Saving; onCheck: () => void }) {
  // The second sheet is open for as long as there is a result, so `goOn` serves both its button
  // and its dismissal. Its `from` becomes false when the result has a `next`, and 'register'
  // otherwise.
  const { result } = saving;
  return (
    <>
      <ModalSuccess
        opened={saving.isConfirming}
        setOpened={saving.cancel}
        from="register"
        illustration={<IconInfoDanger width={100} height={100} />}
        title="Cek Kembali Detail Perpajakan Anda"
        desc="Pastikan detail perpajakan Anda sudah sesuai"
        btnText="Ya, Sudah Sesuai"
        onPress={saving.save}
        showCancelBtn
        btnCancelText="Cek Kembali"
        cancelBtnPress={onCheck}
      />
      <ModalSuccess
        opened={result !== undefined}
        // A product that is saved mustn't stay in the form, to be saved again.
        setOpened={saving.goOn}
        from={!result?.next && 'register'}
        title={result?.title}
        btnText="OK"
        onPress={saving.goOn}
      />
    </>
  );
}

/** The first thing that saving lacks, and the way to it on the page. */
function useMissing(fields: ProductFields, media: MediaForm, places: Places) {
  // Reduced to a boolean in the selector, so that a reloaded list causes no render here unless it
  // turns from empty to filled or back.
  const hasThird = useAppSelector(
    ({ addProductReducer }) => addProductReducer.categoryGrand.length > 0,
  );
  const missing = firstMissing(fields, media, media.path, hasThird);
  // `showMissing` reads through `latest` when it is pressed. It therefore captures neither the
  // fields nor the missing entry of one render, both of which can change with a letter typed.
  const latest = useLatest({ fields, missing });
  return {
    missing: missing?.name,
    showMissing() {
      const now = latest();
      if (!now.missing) return;
      // A missing entry comes in two shapes: one names a place on the page to scroll to, the other
      // a field within a group, and that group shows it.
      if ('place' in now.missing) places.show(now.missing.place);
      else now.fields[now.missing.group].show(now.missing.field);
    },
  };
}

/** What a form that has just opened needs from the marketplace. */
function useOpeningLoads({ service }: ProductType, report: (outcome: Outcome) => void) {
  const dispatch = useAppDispatch();
  // `report` may be a new function on each render. As an effect event it stays out of the
  // dependencies, so a new one doesn't load the categories again.
  const reportOutcome = useEffectEvent(report);
  // These run when the form mounts, not when the type changes. Their outcomes aren't reported,
  // unlike that of the categories.
  useEffect(() => {
    void dispatch(getNpsStatus());
    void dispatch(getProfile());
    void dispatch(getShipment());
  }, [dispatch]);

  // Services are asked for as 2 and goods as 1, which is also the answer while neither is checked.
  // Being a number, it restarts the effect below only when the kind really changes.
  const type_product = service.checked ? 2 : 1;
  useEffect(() => {
    void dispatch(getCategories({ type_product })).then(reportOutcome);
  }, [dispatch, type_product]);
}

const styles = StyleSheet.create({
  // The sections reach both edges.
  page: { gap: 8, padding: 0 },
});
