import { useState, type ReactNode } from 'react';
import { FlatList, Text, View } from 'react-native';
import { lineBelow, makeStyles, useRoom } from '../../foundation/theme';

type CarouselProps<Item> = {
  data: readonly Item[];
  /** Renders an item as wide as `width`; `isShown` is true for the page in view alone. */
  renderPage: (item: Item, width: number, isShown: boolean) => ReactNode;
};

/** One item per page, as wide as the window, and which of how many shows. */
export function Carousel<Item>({ data, renderPage }: CarouselProps<Item>) {
  const styles = useStyles();
  const { width } = useRoom();
  const [page, setPage] = useState(0);
  return (
    <View style={styles.strip}>
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={data}
        extraData={page}
        keyExtractor={(_, index) => String(index)}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({ item, index }) => <>{renderPage(item, width, index === page)}</>}
      />
      {data.length > 0 && <Text style={styles.badge}>{`${page + 1}/${data.length}`}</Text>}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  strip: lineBelow(c),
  badge: {
    ...text.semiBold12,
    position: 'absolute',
    right: 16,
    bottom: 16,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    color: c.textSecondary,
    backgroundColor: '#00000099',
  },
}));
