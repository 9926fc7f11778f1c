import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector, type AppState } from '../../core/state/appState';
import { makeStyles } from '../../foundation/theme';
import { FormDropdown } from '../choices/FormDropdown';
import { useDelayedReport } from '../search/useDelayedReport';

type FormSlice = AppState['addProductReducer'];
export type Category = Pick<FormSlice['category'][number], 'value' | 'label'>;

export type LevelRequest = {
  /** The category above; the first level has none. */
  parentId?: string;
  keyword?: string;
  loadType: 'init' | 'search' | 'loadmore';
};

export type CategoryFieldsProps = {
  /** The chosen categories from the first level down. */
  path: readonly Category[];
  onChange: (path: Category[]) => void;
  /** Fills the store's list of a level, 0 to 2. */
  load: (level: number, request: LevelRequest) => void;
};

const LEVELS = [
  {
    text: 'Pilih Kategori',
    rows: 'category',
    paginator: 'paginator',
    isLoading: 'isLoadingCategory',
  },
  {
    text: 'Pilih Sub Kategori',
    rows: 'categoryChild',
    paginator: 'childPaginator',
    isLoading: 'isLoadingChild',
  },
  {
    text: 'Pilih Sub SubKategori',
    rows: 'categoryGrand',
    paginator: 'grandPaginator',
    isLoading: 'isLoadingGrand',
  },
] as const;

/** A category to filter by: one field for each level, the next once the one above is chosen. */
export function CategoryFields(props: CategoryFieldsProps) {
  const styles = useStyles();
  return (
    <View style={styles.fields}>
      {LEVELS.slice(0, props.path.length + 1).map(({ text }, level) => (
        <LevelField key={text} level={level} {...props} />
      ))}
    </View>
  );
}

function LevelField({ level, path, onChange, load }: CategoryFieldsProps & { level: number }) {
  const { text, rows, paginator, isLoading } = LEVELS[level] ?? LEVELS[0];
  const data = useAppSelector(({ addProductReducer }) => addProductReducer[rows]);
  const hasMore = useAppSelector((state) => state.addProductReducer[paginator]?.hasNextPage);
  const isBusy = useAppSelector(({ addProductReducer }) => addProductReducer[isLoading]);
  const [isOpen, setOpen] = useState(false);
  // Nothing while the sheet is closed: a text that still rests then must not search any more.
  const [typed, setTyped] = useState<string>();
  const parentId = path[level - 1]?.value;
  const keyword = typed && typed.length >= 3 ? typed : undefined;

  useDelayedReport(typed ?? '', typed === undefined ? undefined : 800, () =>
    load(level, { parentId, keyword, loadType: keyword ? 'search' : 'init' }),
  );
  const choose = (category: Category) => {
    setTyped(undefined);
    onChange([...path.slice(0, level), category]);
    if (level < 2) load(level + 1, { parentId: category.value, loadType: 'init' });
  };
  return (
    <FormDropdown
      data={data}
      selItem={path[level]}
      setSelItem={choose}
      open={isOpen}
      setOpen={setOpen}
      onSearch={setTyped}
      onReset={() => {
        setTyped(undefined);
        load(level, { parentId, loadType: 'init' });
      }}
      onBottomReached={() => {
        if (hasMore && !isBusy) load(level, { parentId, keyword, loadType: 'loadmore' });
      }}
      isLoading={isBusy}
      titleModal="Kategori"
      placeholderSearch="Cari kategori"
      customFieldName={text}
      whiteSearch
      greyBackground
      rightIcon
      nested
    />
  );
}

const useStyles = makeStyles(() => ({ fields: { gap: 12 } }));
