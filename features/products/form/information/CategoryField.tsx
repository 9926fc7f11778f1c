import { ActivityIndicator, View } from 'react-native';
import { PickerField, type PickerProps } from '../../../../components/fields/PickerField';
import { useNav } from '../../../../core/navigation/navigation';
import { useAppDispatch } from '../../../../core/state/appState';
import { IconCarretDown } from '../../../../foundation/icons';
import { useColors } from '../../../../foundation/theme';
import { categoryReset } from '../../actions';
import type { ProductType } from '../../types';
import { categoryText, type CategoryPath } from '../categories';
import { nounOf } from '../opening';
import { RecommendedCategory } from './RecommendedCategory';
import { useRecommendedCategory } from './useRecommendedCategory';

type CategoryFieldProps = Pick<PickerProps, 'ref'> & {
  /** The product's name, by which categories are recommended. */
  name: string;
  type: ProductType;
  path: CategoryPath;
  setPath: (path: CategoryPath) => void;
};

/** The product's category: from the picker, or one that fits the name. */
export function CategoryField({ ref, name, type, path, setPath }: CategoryFieldProps) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { secondaryLight } = useColors();
  const found = useRecommendedCategory(name, type.stuff.checked ? '1' : '2');
  const chosen = categoryText(path);
  const open = () => {
    dispatch(categoryReset());
    nav.navigate('choose-category', {
      selected: [...path],
      prodType: type,
      setSelect: (first) => setPath([first]),
      setChildSelect: setPath,
      setGrandSelect: setPath,
    });
  };
  return (
    <View style={{ gap: 8 }}>
      <PickerField
        ref={ref}
        required
        hasSymbol
        label={`Kategori ${nounOf(type)}`}
        text={chosen}
        placeholder="Pilih Kategori Produk"
        icon={<IconCarretDown />}
        onPress={open}
      />
      {found.categories.length > 0 && (
        <RecommendedCategory categories={found.categories} chosen={chosen} onChoose={setPath} />
      )}
      {found.isLoading && <ActivityIndicator size={25} color={secondaryLight} />}
    </View>
  );
}
