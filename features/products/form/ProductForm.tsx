import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { Page } from '../../../components/page/Page';
import type { ProductDetail } from '../../../services/types/product';
import { FormButtons } from './FormButtons';
import { FormNotices } from './FormNotices';
import { FormSections } from './FormSections';
import { FormSheets, type FormSheet } from './FormSheets';
import { ResultSheets } from './ResultSheets';
import { pagePlaces } from './places';
import { submissionOf } from './submission';
import { useMissing } from './useMissing';
import { useOpeningLoads } from './useOpeningLoads';
import { useProductFields } from './useProductFields';
import { useProductMedia } from './useProductMedia';
import { useResult } from './useResult';
import { useSaving } from './useSaving';

/** The form for a new product, or for a stored one. */
export function ProductForm({ product }: { product?: ProductDetail }) {
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const [places] = useState(pagePlaces);
  const [sheet, setSheet] = useState<FormSheet>();
  const result = useResult();
  const fields = useProductFields(product);
  const media = useProductMedia(product, result.report);
  useOpeningLoads(fields.choices.prodType, result.report);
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
            isPublished={product && Boolean(product.publish)}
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

const styles = StyleSheet.create({
  // The sections reach both edges.
  page: { gap: 8, padding: 0 },
});
