import { useState } from 'react';
import { Animated, Image, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import {
  ImageLogoMandiri,
  ImageLogoPegadaian,
  ImageLogoPnm,
  ImageLogoPnms,
} from '../../../../foundation/images';
import { makeStyles, useRoom } from '../../../../foundation/theme';
import { runsNatively } from '../../../../platform/motion';
import { Heading } from './Heading';

const FINANCERS = [
  { name: 'Pegadaian', logo: ImageLogoPegadaian },
  { name: 'PNM', logo: ImageLogoPnm },
  { name: 'PNM Syariah', logo: ImageLogoPnms },
  { name: 'Mandiri', logo: ImageLogoMandiri },
];
const TILE = 105;

/** Who lends money, side by side. */
export function Financers({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { width } = useRoom();
  const [offset] = useState(() => new Animated.Value(0));
  // A window that shows all of them has one page.
  const pages = Math.floor(width) > FINANCERS.length * TILE ? [0] : [0, 1];
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Heading
          title="Rekomendasi Penyedia Pinjaman dengan Plafon Tinggi"
          description="Penyedia Pinjaman ini menyediakan plafon yang lebih rendah dibandingkan yang lain"
        />
      </View>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: runsNatively,
        })}
      >
        {FINANCERS.map(({ name, logo }) => (
          <Press key={name} style={styles.tile} onPress={onPress} aria-label={name}>
            <Image source={logo} style={styles.logo} />
          </Press>
        ))}
      </Animated.ScrollView>
      <View style={styles.dots}>
        {pages.map((page) => (
          <Animated.View key={page} style={[styles.dot, { opacity: fade(offset, page) }]} />
        ))}
      </View>
    </View>
  );
}

const fade = (offset: Animated.Value, page: number) =>
  offset.interpolate({
    inputRange: [(page - 1) * TILE, page * TILE, (page + 1) * TILE],
    outputRange: [0.3, 1, 0.3],
    extrapolate: 'clamp',
  });

const useStyles = makeStyles((c) => ({
  block: { gap: 12 },
  heading: { paddingHorizontal: 16 },
  tile: { alignItems: 'center', justifyContent: 'center', width: TILE, height: 48 },
  logo: { width: 60, height: 30, resizeMode: 'contain' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: c.borderDark },
}));
