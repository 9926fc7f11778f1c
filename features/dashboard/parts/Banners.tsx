/*
 * Shows the left and right banners as one row of pages with dots below. `Banners` merges the two
 * lists and gives `KeptRoom` a skeleton and the usual height, and `Carousel` draws the pages. The
 * page number follows the scroll position alone: a press on a dot scrolls the pager, and the
 * scroll events then move the lit dot.
 */
import { useRef, useState } from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
} from 'react-native';
import { Press } from '../../../components/base/Press';
import { SafeImage } from '../../../components/base/SafeImage';
import { KeptRoom } from '../../../components/dashboard/KeptRoom';
import { Bone } from '../../../components/list/Bone';
import { useNav } from '../../../core/navigation/navigation';
import { useAppSelector } from '../../../core/state/appState';
import { makeStyles, useRoom } from '../../../foundation/theme';
import { QuickPresses } from '../../../platform/input/pressPlaces';
import { links } from '../../../platform/web/links';
import type { DashboardBanner } from '../../../services/types/dashboard';
import { selectLeftBanners, selectRightBanners } from '../selectors';

/** The web page of the sellers' fees, which the app has a screen for. */
const FEE_PAGE = 'biaya-transaksi-penjual';

/** What the page dots and the space below them add to a banner. */
const BELOW = 40;

/**
 * Half the width less 42: a window 375 wide gives 187.5 − 42 = 145.5. Skeleton, reserved room and
 * pictures all use it, so the page keeps its layout when the banners arrive.
 */
const bannerHeight = (width: number) => width / 2 - 42;

/** How wide the phone is whose banner has the pictures' own shape; a wider one cuts their ends off. */
const DRAWN_FOR = 375;

/** The marketplace's banners, one at a time. `isComing`: the page's first load is under way. */
export function Banners({ isComing }: { isComing: boolean }) {
  const { width } = useRoom();
  const left = useAppSelector(selectLeftBanners);
  const right = useAppSelector(selectRightBanners);
  // Left banners come first, and those without a truthy `status` drop out. Either list may be
  // missing. An empty list still counts as known below, since an empty array is truthy, but then
  // no carousel is drawn.
  const banners = [...(left ?? []), ...(right ?? [])].filter(({ status }) => status);
  return (
    <KeptRoom
      name="banners"
      usual={bannerHeight(width) + BELOW}
      isComing={isComing}
      isKnown={Boolean(left ?? right)}
      skeleton={<Bone style={{ height: bannerHeight(width), borderRadius: 0 }} />}
    >
      {banners.length > 0 && <Carousel banners={banners} />}
    </KeptRoom>
  );
}

function Carousel({ banners }: { banners: DashboardBanner[] }) {
  const styles = useStyles();
  const nav = useNav();
  const { width } = useRoom();
  const pager = useRef<ScrollViewInstance>(null);
  const [page, setPage] = useState(0);
  // A reload can bring fewer banners while `page` keeps its value. With page 3 and two banners
  // left this gives min(3, 1) = 1, so a dot stays lit. The list must not be empty, which `Banners`
  // checks before it renders this.
  const active = Math.min(page, banners.length - 1);

  const open = (link = '') => {
    // Matches the fee page anywhere in the link, so the host and any query around it do not
    // matter.
    if (link.includes(FEE_PAGE)) nav.navigate('managementFee');
    else void links.open(link);
  };
  // Each picture is as wide as the window, so offset divided by width is the page. At width 375 an
  // offset of 150 gives 0.4 and page 0, while 200 gives 0.53 and page 1: the dot changes halfway.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPage(Math.round(nativeEvent.contentOffset.x / width));
  return (
    <View style={styles.block}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={follow}
      >
        {banners.map(({ link, banner_mobile }, index) => (
          <Press
            key={index}
            role="link"
            aria-label={`Banner ${index + 1}`}
            onPress={() => open(link)}
          >
            <SafeImage
              source={{ uri: `https://${banner_mobile}` }}
              style={[{ width, height: bannerHeight(width) }, width > DRAWN_FOR && styles.whole]}
            />
          </Press>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        <QuickPresses>
          {banners.map((_, index) => (
            <Press
              key={index}
              style={styles.dotArea}
              hitSlop={{ top: 16, bottom: 16 }}
              aria-label={`Ke banner ${index + 1}`}
              aria-selected={index === active}
              onPress={() => pager.current?.scrollTo({ x: index * width, animated: true })}
            >
              <View style={[styles.dot, index === active && styles.activeDot]} />
            </Press>
          ))}
        </QuickPresses>
      </View>
    </View>
  );
}

/**
 * `activeDot` is applied after `dot`, so its width of 24 and full opacity replace the 8 and 0.3.
 */
const useStyles = makeStyles((c) => ({
  block: { marginBottom: 16 },
  whole: { resizeMode: 'contain' },
  dots: { flexDirection: 'row', justifyContent: 'center', paddingTop: 8 },
  dotArea: { paddingHorizontal: 4, paddingVertical: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, opacity: 0.3, backgroundColor: c.secondary },
  activeDot: { width: 24, opacity: 1 },
}));
