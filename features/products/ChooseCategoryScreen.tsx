import { StyleSheet, View } from 'react-native';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Page } from '../../components/page/Page';
import { FormTextSearch } from '../../components/search/FormTextSearch';
import type { ScreenProps } from '../../core/navigation/navigation';
import { Breadcrumb } from './picker/Breadcrumb';
import { CategoryLevel, FoundCategories } from './picker/CategoryRows';
import { useCategoryPicker } from './picker/useCategoryPicker';

/** Where a product belongs: up to three levels of categories, chosen one by one or found by name. */
export function ChooseCategory({ route }: ScreenProps<'choose-category'>) {
  const picker = useCategoryPicker(route.params);
  const { levels, path, level, isWhole, isSearching } = picker;
  const findsNothing = isSearching && levels[0].data?.length === 0;
  return (
    <Page
      title="Kategori Produk"
      white
      scrolls={false}
      footer={
        !findsNothing && <ButtonMain title="Simpan" disabled={!isWhole} onPress={picker.save} />
      }
    >
      <View style={styles.search}>
        <FormTextSearch bordered placeholder="Cari Kategori" onChangeText={picker.search} />
      </View>
      {!findsNothing && <Breadcrumb crumbs={picker.crumbs} level={level} onPress={picker.show} />}
      {isSearching ? (
        <FoundCategories list={levels[0]} onChoose={picker.chooseFound} />
      ) : (
        // Those beside it stay, each where the seller has scrolled it to.
        levels.slice(0, path.length + 1).map((list, index) => (
          <View key={index} style={index === level ? styles.level : styles.hidden}>
            <CategoryLevel
              list={list}
              chosen={path[index]}
              isLast={index === 2}
              isEnd={isWhole && index === path.length - 1}
              onChoose={(row) => picker.choose(row, index)}
            />
          </View>
        ))
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { padding: 16 },
  level: { flex: 1 },
  hidden: { display: 'none' },
});
