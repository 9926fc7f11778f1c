/*
 * Shows the seller's own loans in two tabs, invoice and PO financing, under a shared search field.
 * `useMyLoans` supplies the access, both lists with their filters and one refresh for everything,
 * while the sums and tab counts are read from the store. The chosen tab's index is held here, as
 * it decides whose keyword the search shows and changes. Window height and search together decide
 * where the introduction goes.
 */
import { useState } from 'react';
import { Collapse } from '../../../components/accordion/Collapse';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { BadgeLoanPage } from '../../../components/loans/BadgeLoanPage';
import { Page } from '../../../components/page/Page';
import { TabView } from '../../../components/tabs/TabView';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useAppSelector } from '../../../core/state/appState';
import { useRoom } from '../../../foundation/theme';
import { hasMembers } from '../../../foundation/values';
import { useKeyboardShown } from '../../../platform/input/keyboard';
import { FINANCING_TABS } from '../financingTabs';
import { KindSearch } from '../parts/KindSearch';
import { HeaderLoan } from './HeaderLoan';
import { MyLoanTab } from './MyLoanTab';
import { handleSummaryInvoice, handleSummaryPo } from './loanTabData';
import { useMyLoans } from './useMyLoans';

/**
 * Relies on the order in `FINANCING_TABS`: invoices at 0, purchase orders at 1. The keywords, the
 * tabs and the `at === 1` of the search all count on the same order.
 */
const [INVOICE, PO] = FINANCING_TABS;

/** On a lower window the introduction would leave the lists hardly any room: it scrolls with them. */
const HIGH = 900;

/** The tab of the seller's own loans. */
export function Loan() {
  const [index, setIndex] = useState(0);
  const { access, invoice, po, refresh } = useMyLoans();
  const summary = useAppSelector(({ loan }) => loan.summary);
  const badge = useAppSelector(({ loan }) => loan.counterBadge);
  const summaryPo = useAppSelector(({ loan }) => loan.summaryPo);
  const keywords = [invoice.filters.keyword, po.filters.keyword];
  // What is found shows right below the search, also above the keyboard.
  const isSearching = useKeyboardShown() || Boolean(keywords[index]);
  // At a height of 1000 the badge stands above the tabs; at 800 it moves into the list's head
  // through `hasIntro`. During a search it is in neither place.
  const isHigh = useRoom().height >= HIGH;
  const hasIntro = !isHigh && !isSearching;
  // Only a first count shows as loading; on a reload the earlier numbers stay visible.
  const isCounting = badge.isLoading && !hasMembers(badge.data);
  // What couldn't be counted isn't none.
  const tabs = [
    { ...INVOICE, isCounting, count: badge.data.number_of_inv_financing },
    FEATURE_FLAG.PO_FINANCING
      ? { ...PO, isCounting, count: badge.data.number_of_po_financing }
      : PO,
  ];
  // The badge lies outside the wrapper, so it doesn't depend on whether the access has loaded. A
  // failed access offers the same `refresh` that the lists use.
  return (
    <Page
      white
      scrolls={false}
      header={
        <KindSearch
          title="Pinjaman"
          withoutBack
          index={index}
          keywords={keywords}
          onSearchChange={(at, keyword) => (at === 1 ? po : invoice).change({ keyword })}
        />
      }
    >
      <Collapse isOpen={isHigh && !isSearching}>
        <BadgeLoanPage />
      </Collapse>
      <WrapperLoadList state={access} onErrorPress={refresh}>
        <Collapse isOpen={!isSearching} isKept>
          <HeaderLoan />
        </Collapse>
        <TabView
          tabs={tabs}
          index={index}
          onIndexChange={setIndex}
          renderPage={({ key }) => {
            // The page is told apart by its key, not by the index, because a page may be drawn
            // while the other tab is the chosen one.
            const isPo = key === 'po_financing';
            return (
              <MyLoanTab
                isPo={isPo}
                hasIntro={hasIntro}
                data={isPo ? handleSummaryPo(summaryPo) : handleSummaryInvoice(summary)}
                loans={isPo ? po : invoice}
                refresh={refresh}
              />
            );
          }}
        />
      </WrapperLoadList>
    </Page>
  );
}
