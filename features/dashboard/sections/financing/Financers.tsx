/*
 * Shows the lenders' logos in a row that scrolls sideways, with dots below for the position.
 * Scrolling writes straight into the animated `offset`, which the dots read, so no render is
 * needed to keep them in step. Each logo calls the same `onPress`, whichever lender it is.
 */
import { useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { PageDots } from '../../../../components/cards/PageDots';
import {
  ImageLogoMandiri,
  ImageLogoPegadaian,
  ImageLogoPnm,
  ImageLogoPnms,
} from '../../../../foundation/images';
import { centred, useRoom } from '../../../../foundation/theme';
import { runsNatively } from '../../../../platform/views/motion';
import { Heading } from './Heading';

const FINANCERS = [
  { name: 'Pegadaian', logo: ImageLogoPegadaian },
  { name: 'PNM', logo: ImageLogoPnm },
  { name: 'PNM Syariah', logo: ImageLogoPnms },
  { name: 'Mandiri', logo: ImageLogoMandiri },
];
/**
 * The width of a logo's tile, the measure for the page count and the step of the dots. The three
 * must agree, so change it here and not in the styles.
 */
const TILE = 105;

/** Who lends money, side by side. */
export function Financers({ onPress }: { onPress: () => void }) {
  const { width } = useRoom();
  // Created once and kept for the component's life; a new value on each render would cut the dots
  // off from the scrolling.
  const [offset] = useState(() => new Animated.Value(0));
  // A window that shows all of them has one page.
  const pages = Math.floor(width) > FINANCERS.length * TILE ? 1 : 2;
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
      <PageDots offset={offset} pages={pages} step={TILE} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  heading: { paddingHorizontal: 16 },
  tile: { ...centred, width: TILE, height: 48 },
  logo: { width: 60, height: 30, resizeMode: 'contain' },
});
