import { StyleSheet, View } from 'react-native';
import { Bone } from '../../components/list/Bone';
import { WithoutRows } from '../../components/list/WithoutRows';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { useAppSelector } from '../../core/state/appState';
import { ProductForm } from './form/ProductForm';
import { useStoredProduct } from './form/useStoredProduct';

/** Adds a product, or changes the one that the seller has asked to change. */
export function AddProduct({ route }: ScreenProps<'addProduct'>) {
  const isEdit = useAppSelector(({ addProductReducer }) => addProductReducer.editProduct);
  const id = isEdit ? route.params?.id : undefined;
  // Each product has a form of its own: nothing of another one is left in it.
  return id ? <EditProduct key={id} id={id} /> : <ProductForm />;
}

function EditProduct({ id }: { id: string }) {
  const { product, failure, load } = useStoredProduct(id);
  if (product) return <ProductForm product={product} />;
  return (
    <Page title="Ubah Produk">
      <WithoutRows
        isLoading={failure === undefined}
        failure={failure}
        onRetry={load}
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
