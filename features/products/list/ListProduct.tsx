import { useState } from 'react';
import { View } from 'react-native';
import { BadgeJasa } from '../../../components/badges/BadgeJasa';
import { CategoryFilter, FilterBand } from '../../../components/categories/CategoryFilter';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { NoneFound } from '../../../components/list/NoneFound';
import { useNav } from '../../../core/navigation/navigation';
import { useJasaActive } from '../../../core/session/useJasaActive';
import { makeStyles } from '../../../foundation/theme';
import type { ProductListItem } from '../../../services/types/product';
import { loadCategoryLevel } from '../actions';
import { DeleteProduct } from './DeleteProduct';
import { FilterBar, TypeChoice } from './FilterBar';
import { ProductBones } from './ListBones';
import { ProductCard } from './ProductCard';
import { NO_FILTER, useProducts, type ProductFilter } from './useProducts';

type ListProductProps = {
  /** All products when left out. */
  status?: number;
  /** Counts what makes all tabs load again. */
  reloads: number;
  /** The ids of products that were deleted. Until the list has loaded they are still among its rows. */
  gone: readonly string[];
  /** A product was deleted, or may have been; its id comes along when it was. */
  onChange: (gone?: string) => void;
};

/** The seller's products of one status. */
export function ListProduct({ status, reloads, gone, onChange }: ListProductProps) {
  const nav = useNav();
  const styles = useStyles();
  const jasaActive = useJasaActive();
  const { list, search, isSearched, find } = useProducts(status, reloads);
  /** As the open sheet shows it: it counts once it is applied. */
  const [filter, setFilter] = useState<ProductFilter>();
  const { type, path } = filter ?? NO_FILTER;
  const closeFilter = () => setFilter(undefined);
  const [deleted, setDeleted] = useState<ProductListItem>();

  const preview = (id?: string) => nav.navigate('detail', { id });
  const edit = (id?: string) => nav.navigate('addProduct', { id });
  return (
    <View style={styles.tab}>
      <FilterBar
        applied={search}
        onSearch={(keyword) => find({ keyword })}
        onFilter={() => setFilter(search)}
      />
      <AppList
        {...list}
        testID="products"
        renderItem={({ item }) => (
          <ProductCard
            product={item}
            jasaActive={jasaActive}
            isGone={gone.includes(item._id ?? '')}
            onPreview={preview}
            onEdit={edit}
            onDelete={setDeleted}
          />
        )}
        ListHeaderComponent={<BadgeJasa />}
        ListHeaderComponentStyle={styles.notice}
        ItemSeparatorComponent={Separator}
        contentContainerStyle={styles.rows}
        skeleton={<ProductBones />}
        empty={
          isSearched ? <NoneFound what="Produk" /> : <EmptyList title="Belum ada data apapun." />
        }
      />
      <CategoryFilter
        visible={filter !== undefined}
        path={path}
        onChange={(next) => setFilter({ type, path: next })}
        load={loadCategoryLevel}
        onSubmit={() => {
          find({ type, path });
          closeFilter();
        }}
        onReset={() => setFilter(NO_FILTER)}
        onDismiss={closeFilter}
        onBack={closeFilter}
      >
        <FilterBand title="Jenis Produk" />
        <TypeChoice type={type} onChange={(next) => setFilter({ type: next, path })} />
      </CategoryFilter>
      <DeleteProduct product={deleted} onClose={() => setDeleted(undefined)} onChange={onChange} />
    </View>
  );
}

function Separator() {
  return <View style={useStyles().line} />;
}

const useStyles = makeStyles((c) => ({
  tab: { flex: 1 },
  rows: { gap: 0, padding: 0 },
  // With `padding` alone it would have the rows' gap below it, which is none.
  notice: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 16 },
  line: { height: 2, backgroundColor: c.border },
}));
