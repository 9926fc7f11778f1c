import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bone } from '../../components/list/Bone';
import { WithoutRows } from '../../components/list/WithoutRows';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { useOnOpen } from '../../core/navigation/useOnFocus';
import { useGetService } from '../../core/state/useGetService';
import { PRODUCT } from '../../services/product';
import { ProductForm } from './form/ProductForm';

/** Adds a product, or changes the one that it was opened with. */
export function AddProduct({ route }: ScreenProps<'addProduct'>) {
  // Taken once: a message may hand the open form another one.
  const [id] = useState(route.params?.id);
  return id ? <EditProduct id={id} /> : <ProductForm />;
}

function EditProduct({ id }: { id: string }) {
  const { state, load } = useGetService(PRODUCT.getDetail);
  useOnOpen(() => void load(id));
  const { data, isSuccess, isError, message } = state;
  // The form keeps it to itself: what other screens load never gets into it.
  if (data._id === id) return <ProductForm product={data} />;
  const failure = isSuccess || isError ? message : undefined;
  return (
    <Page title="Ubah Produk">
      <WithoutRows
        isLoading={failure === undefined}
        failure={failure}
        onRetry={() => void load(id)}
        skeleton={
          <View style={styles.field}>
            <Bone style={styles.label} />
            <Bone style={styles.input} />
          </View>
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  label: { width: '40%' },
  input: { height: 46 },
});
