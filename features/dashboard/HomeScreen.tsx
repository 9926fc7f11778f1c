/*
 * Lays out the seller's home page as one scrolling column of sections, with the prompts beside it.
 * A single call of useHome supplies the balance, the load counter and the refresh, which are
 * handed down from here, so the sections follow the same loads. The prompt queue encloses both the
 * page and the prompts, while the load context reaches only the page. Most sections have a guard
 * of their own, so that one which fails doesn't take its neighbours with it.
 */
import { useRef } from 'react';
import { Text, View, type ScrollViewInstance } from 'react-native';
import { BadgeInfoPerusahaan } from '../../components/badges/BadgeInfoPerusahaan';
import { InfoDashboard } from '../../components/dashboard/InfoDashboard';
import { Guard } from '../../components/guard/Guard';
import { SectionGuard, SectionLoads } from '../../components/guard/SectionGuard';
import { AskFirst } from '../../components/page/AskFirst';
import { PromptQueue } from '../../components/presenter/promptQueue';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { useNav } from '../../core/navigation/navigation';
import { IconWallet } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { os } from '../../platform/app/os';
import { Alerts } from './parts/Alerts';
import { Banners } from './parts/Banners';
import { HomeScroll } from './parts/HomeScroll';
import { IncomeBadge } from './parts/IncomeBadge';
import { Menu } from './parts/Menu';
import { StoreRating } from './parts/StoreRating';
import { Prompts } from './prompts/Prompts';
import { Financing } from './sections/financing/Financing';
import { useFundAccess } from './useFundAccess';
import { useHome } from './useHome';

/** The seller's day at a glance. Each section shows what it has and follows its own records. */
export function Home() {
  const styles = useStyles();
  const nav = useNav();
  // Handed to HomeScroll and read by scrollTo, which lets the menu and the prompts move a page
  // that they don't own.
  const page = useRef<ScrollViewInstance>(null);
  const { balance, loads, reload, refreshing, refresh, whitelistLoads } = useHome();
  // Asked once for both the income badge and the menu, so the two can't disagree about the access.
  const hasFundAccess = useFundAccess();
  // The offset is measured from the top of the scrolled content. Before the page is mounted the
  // ref is null and the call does nothing.
  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: true });
  // The prompts stand outside HomeScroll, so they don't scroll with the sections, and their guard
  // is given the load counter directly. The banners count as still coming while that counter is 0;
  // from 1 on they don't. The income badge needs both the feature flag and the fund access, and
  // the financing block with its heading is drawn on Android alone.
  return (
    <PromptQueue>
      <SectionLoads value={{ loads, reload }}>
        <HomeScroll ref={page} onRefresh={refresh}>
          <AskFirst>
            {FEATURE_FLAG.SHOW_INCOME_BALANCE && hasFundAccess && <IncomeBadge {...balance} />}
            <SectionGuard>
              <Alerts />
            </SectionGuard>
            <BadgeInfoPerusahaan navigation={nav} />
            <SectionGuard>
              <Banners isComing={loads === 0} />
            </SectionGuard>
            <SectionGuard>
              <InfoDashboard refreshing={refreshing} />
            </SectionGuard>
            <SectionGuard>
              <Menu hasFundAccess={hasFundAccess} scrollTo={scrollTo} />
            </SectionGuard>
            <SectionGuard>
              <StoreRating />
            </SectionGuard>
            {os === 'android' && (
              <>
                <View style={styles.heading}>
                  <IconWallet />
                  <Text role="heading" style={styles.title}>
                    Financing
                  </Text>
                </View>
                <Financing refreshing={refreshing} navigation={nav} />
              </>
            )}
          </AskFirst>
        </HomeScroll>
      </SectionLoads>
      <Guard of={loads}>
        <Prompts whitelistLoads={whitelistLoads} scrollTo={scrollTo} />
      </Guard>
    </PromptQueue>
  );
}

/**
 * Only the heading of the Android financing block uses these styles.
 */
const useStyles = makeStyles((_, text) => ({
  heading: { ...row, gap: 8, padding: 16 },
  title: text.bold16,
}));
