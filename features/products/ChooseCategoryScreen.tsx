/*
 * Lets the seller pick a category level by level, or from the results of a search. All choices
 * live in useCategoryPicker; the screen draws its lists, its breadcrumb and the save button, which
 * stays disabled until isWhole. Pressing a crumb only changes which level shows, and the lists of
 * the other levels stay mounted behind it.
 */
import { Fragment, useRef, type ComponentRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Press } from '../../components/base/Press';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Page } from '../../components/page/Page';
import { FormTextSearch } from '../../components/search/FormTextSearch';
import type { ScreenProps } from '../../core/navigation/navigation';
import { IconChevronRight } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { CategoryLevel, FoundCategories } from './picker/CategoryRows';
import { useCategoryPicker } from './picker/useCategoryPicker';

/** Where a product belongs: up to three levels of categories, chosen one by one or found by name. */
export function ChooseCategory({ route }: ScreenProps<'choose-category'>) {
  const styles = useStyles();
  const picker = useCategoryPicker(route.params);
  // path holds the rows chosen so far, and one list more than that is drawn, for the next choice.
  // With two rows chosen, slice(0, 3) draws levels 0, 1 and 2, and only the one at level is
  // visible.
  const { levels, path, level, isWhole, isSearching } = picker;
  // A search puts its results where the first level is otherwise kept. Only a list that is there
  // and empty counts as finding nothing: undefined data give false, so the breadcrumb and the
  // button stay until there is an answer.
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

type BreadcrumbProps = {
  /**
   * A crumb's level is also its React key, so no two crumbs may share one.
   */
  crumbs: readonly { text: string; level: number }[];
  /** The one that shows. */
  level: number;
  onPress: (level: number) => void;
};

/** The way down to the level that shows, and back. */
function Breadcrumb({ crumbs, level, onPress }: BreadcrumbProps) {
  const styles = useStyles();
  // Used to scroll to the end whenever the row of crumbs changes its width, so that the deepest
  // crumb is in view after a choice.
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <View style={styles.bar} role="navigation" aria-label="Jalur kategori">
      <ScrollView
        ref={bar}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.crumbs}
        onContentSizeChange={() => bar.current?.scrollToEnd()}
      >
        {crumbs.map((crumb, index) => (
          <Fragment key={crumb.level}>
            {index > 0 && <IconChevronRight width={16} height={16} />}
            <Press style={styles.crumb} onPress={() => onPress(crumb.level)}>
              <Text style={[styles.text, crumb.level === level && styles.shown]}>{crumb.text}</Text>
            </Press>
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The hidden style takes a list out of the layout without unmounting it, which is what preserves
 * its scroll position. Leaving the list out of the tree instead would lose that.
 */
const useStyles = makeStyles((c, text) => ({
  search: { padding: 16 },
  level: { flex: 1 },
  hidden: { display: 'none' },
  bar: { backgroundColor: c.card },
  crumbs: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  crumb: { justifyContent: 'center', minHeight: 44 },
  text: text.regular14,
  shown: { color: c.secondaryLight, textDecorationLine: 'underline' },
}));
