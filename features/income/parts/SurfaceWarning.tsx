/*
 * Shows active notices as pages that are swiped sideways, with a row of dots when there is more
 * than one page. SurfaceWarning leaves the waiting state to KeptRoom and renders Carousel once
 * there is data. Carousel and Indicator share one animated value: scrolling writes the offset into
 * it, and the opacity of the dots follows it.
 */
import { useState } from 'react';
import { ActivityIndicator, Animated, Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { KeptRoom } from '../../../components/dashboard/KeptRoom';
import { IconAlertCircle } from '../../../foundation/icons';
import { disc, edged, makeStyles, useRoom } from '../../../foundation/theme';
import { runsNatively } from '../../../platform/views/motion';
import type { IncomeNotice } from '../../../services/types/income';
import { firstActive } from './firstActive';

type SurfaceWarningProps = {
  /** Absent until an answer has brought them. */
  data?: readonly IncomeNotice[];
  loading?: boolean;
  /**
   * Gets the whole note, although the page shows no more than three lines of it.
   */
  onPressSurface?: (note: string) => void;
};

/** A notice of three lines, with what is below it. */
const USUAL_HEIGHT = 112;

/** What the marketplace says about withdrawing, one notice at a time. */
export function SurfaceWarning({ data, loading = false, onPressSurface }: SurfaceWarningProps) {
  const styles = useStyles();
  // An empty array counts as known, because it is truthy: Carousel then renders nothing. Only
  // missing data leaves isKnown false.
  return (
    <KeptRoom
      name="income-notices"
      usual={USUAL_HEIGHT}
      isComing={loading}
      isKnown={Boolean(data)}
      skeleton={<ActivityIndicator size="large" color={styles.icon.color} style={styles.spinner} />}
    >
      {data && <Carousel data={data} onPressSurface={onPressSurface} />}
    </KeptRoom>
  );
}

/**
 * The intersection makes data required, so Carousel can be rendered only after the check for it in
 * SurfaceWarning.
 */
type CarouselProps = SurfaceWarningProps & { data: readonly IncomeNotice[] };

function Carousel({ data, onPressSurface }: CarouselProps) {
  const styles = useStyles();
  // Paging stops at multiples of the scroll view's width, so each page takes the full width. The
  // text takes 0.74 of it, for example 296 of 400.
  const { width } = useRoom();
  // Kept in state so that each render uses the same value; a new one would lose the offset. There
  // is no setter because the scroll event changes the value itself, without a render.
  const [scrollX] = useState(() => new Animated.Value(0));
  const shown = firstActive(data);
  // Stands after the hooks, which have to run in the same order on each render.
  if (shown.length === 0) return null;
  return (
    <>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: runsNatively,
        })}
      >
        {shown.map(({ note = '' }, index) => (
          <View key={index} style={[styles.page, { width }]}>
            <Press style={styles.box} onPress={() => onPressSurface?.(note)}>
              <IconAlertCircle color={styles.icon.color} />
              <Text numberOfLines={3} style={[styles.note, { width: width * 0.74 }]}>
                {note}
              </Text>
            </Press>
          </View>
        ))}
      </Animated.ScrollView>
      {shown.length > 1 && <Indicator data={data} scrollX={scrollX} />}
    </>
  );
}

type IndicatorProps = { data: readonly IncomeNotice[]; scrollX: Animated.Value };

/** A dot for each active notice, at its place among all of them. */
function Indicator({ data, scrollX }: IndicatorProps) {
  const styles = useStyles();
  const { width } = useRoom();
  return (
    <View style={styles.dots}>
      {data.map(({ isActive }, index) => {
        // Opacity is among the properties that the native driver can animate. A layout property
        // such as width would fail here whenever runsNatively turns that driver on.
        const opacity = scrollX.interpolate({
          inputRange: [(index - 1) * width, index * width, (index + 1) * width],
          outputRange: [0.4, 1, 0.4],
          extrapolate: 'clamp',
        });
        return (
          <View key={index}>
            {isActive && <Animated.View testID="dot" style={[styles.dot, { opacity }]} />}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The icon entry is also read as a plain value: its color goes to the spinner and to the icon as a
 * prop, so it has to keep that key.
 */
const useStyles = makeStyles((c, text) => ({
  spinner: { flex: 1 },
  page: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  box: {
    ...edged(c.brightOrange, c.lightOrange),
    flexGrow: 1,
    minHeight: 56,
    boxShadow: '0 1px 3px #00000026',
  },
  icon: { color: c.brightOrange },
  note: { ...text.regular12, flexShrink: 1, lineHeight: 18 },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: 6 },
  dot: { ...disc(6), margin: 4, backgroundColor: '#434142' },
}));
