import { useState } from 'react';
import { View } from 'react-native';
import {
  useAppDispatch,
  useAppSelector,
  type AppState,
  type Thunk,
} from '../../core/state/appState';
import type { Outcome } from '../../core/state/outcome';
import { useOwnLoad } from '../../core/state/useOwnLoad';
import { categoryPath } from '../../foundation/lists';
import { FormDropdown } from '../choices/FormDropdown';
import { useDelayedReport } from '../search/useDelayedReport';
import { LEVELS } from './levels';

type FormSlice = AppState['addProductReducer'];
type Row = FormSlice['category'][number];
export type Category = Pick<Row, 'value' | 'label'>;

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
  /** A search result from further down also fills the fields of the categories that it lies in. */
  fillsAbove?: boolean;
  /** Fills the store's list of a level, 0 to 2. */
  load: (level: number, request: LevelRequest) => Thunk<Promise<Outcome>>;
};

const NONE: readonly never[] = [];
const TEXTS = ['Pilih Kategori', 'Pilih Sub Kategori', 'Pilih Sub SubKategori'];

/** A category to filter by: one field for each level, the next once the one above is chosen. */
export function CategoryFields(props: CategoryFieldsProps) {
  return (
    <View style={{ gap: 12 }}>
      {TEXTS.slice(0, props.path.length + 1).map((text, level) => (
        <LevelField key={text} level={level} {...props} />
      ))}
    </View>
  );
}

function LevelField(props: CategoryFieldsProps & { level: number }) {
  const { level, path, onChange, fillsAbove = false } = props;
  const dispatch = useAppDispatch();
  const { load, failure } = useOwnLoad(props.load);
  const { rows, paginator, isLoading } = LEVELS[level] ?? LEVELS[0];
  const data = useAppSelector(({ addProductReducer }) => addProductReducer[rows]);
  const hasMore = useAppSelector((state) => state.addProductReducer[paginator]?.hasNextPage);
  const isBusy = useAppSelector(({ addProductReducer }) => addProductReducer[isLoading]);
  const [isOpen, setOpen] = useState(false);
  // Nothing until the seller searches, nor once the sheet is closed: a text that still rests then must
  // not search any more.
  const [typed, setTyped] = useState<string>();
  const parentId = path[level - 1]?.value;
  const keyword = typed && typed.length >= 3 ? typed : undefined;

  const reload = () => load(level, { parentId, keyword, loadType: keyword ? 'search' : 'init' });
  useDelayedReport(typed ?? '', typed === undefined ? undefined : 800, reload);
  const choose = (category: Category & Pick<Row, 'parent_data'>) => {
    setTyped(undefined);
    const chosen =
      fillsAbove && category.parent_data
        ? categoryPath(category).map(({ value, label }) => ({ value, label }))
        : [...path.slice(0, level), category];
    onChange(chosen);
    // Each field below a new choice offers what lies in that.
    chosen.slice(0, 2).forEach(({ value }, above) => {
      if (above < level && value === path[above]?.value) return;
      void dispatch(props.load(above + 1, { parentId: value, loadType: 'init' }));
    });
  };
  return (
    <FormDropdown
      // The categories of before would pass for what a failed search has found.
      data={keyword && failure !== undefined ? NONE : data}
      selItem={path[level]}
      setSelItem={choose}
      open={isOpen}
      setOpen={(next) => {
        setOpen(next);
        // Other screens fill the same lists.
        if (next) load(level, { parentId, loadType: 'init' });
      }}
      onSearch={(text) => setTyped((before) => (text || before !== undefined ? text : before))}
      onReset={() => {
        setTyped(undefined);
        load(level, { parentId, loadType: 'init' });
      }}
      onBottomReached={() => {
        if (!hasMore || isBusy) return;
        void dispatch(props.load(level, { parentId, keyword, loadType: 'loadmore' }));
      }}
      isLoading={isBusy}
      failure={failure}
      onRetry={reload}
      titleModal="Kategori"
      placeholderSearch="Cari kategori"
      customFieldName={TEXTS[level]}
      whiteSearch
      greyBackground
      rightIcon
      nested
    />
  );
}
