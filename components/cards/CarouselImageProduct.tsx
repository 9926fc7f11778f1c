import { useState } from 'react';
import { FlatList, Text, useWindowDimensions, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';

type MediaItem = { type?: string; asset_ref?: string };
type CarouselImageProductProps = { data?: readonly MediaItem[]; onPress?: () => void };

const NO_ITEMS: readonly MediaItem[] = [];

/** A product's pictures, one per page; its videos are left out. */
export function CarouselImageProduct({ data = NO_ITEMS, onPress }: CarouselImageProductProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const pictures = data.filter(({ type }) => type === 'image');
  return (
    <View style={styles.strip}>
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={pictures}
        keyExtractor={(_, index) => String(index)}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({ item }) => (
          <Press onPress={onPress} aria-label="Foto produk" style={{ width }}>
            <FileImage
              source={{ uri: item.asset_ref }}
              resizeMode="contain"
              style={{ width, height: width }}
            />
          </Press>
        )}
      />
      {pictures.length > 0 && <Text style={styles.badge}>{`${page + 1}/${pictures.length}`}</Text>}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  strip: { borderBottomWidth: 1, borderColor: c.border },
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
