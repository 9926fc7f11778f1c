/*
 * Shows the serial numbers in one tab for each state, with the count in the label. The chosen tab
 * lives in the view store, so the walkthrough can switch it, and the counts come from the app's
 * store. Until they have loaded once, the wrapper shows the request's state in place of the tabs.
 */
import { useState } from 'react';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { TabView } from '../../../components/tabs/TabView';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { makeStyles } from '../../../foundation/theme';
import { hasMembers } from '../../../foundation/values';
import { colors, VornaText } from '../../../kit';
import type { NsfpStatusCount } from '../../../services/types/tax';
import { NsfpList } from '../numbers/NsfpList';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { STATUS, type NsfpTab } from '../texts';
import { Step } from './Step';

const renderList = (tab: NsfpTab) => <NsfpList route={tab} />;

/** The serial numbers, by their state. */
export function StatusTabs({ action, view }: TaxInvoice) {
  const index = useViewStore(view, ({ statusIndex }) => statusIndex);
  const status = useAppSelector(({ tax }) => tax.status);
  // Each list asks for the counts when it opens. Were it taken away meanwhile, that would never end.
  const [isThere, setThere] = useState(status.isSuccess);
  // Goes one way: later reloads or failures no longer hide the tabs. Setting state while rendering
  // is fine here because the check on isThere stops it after one pass.
  if (status.isSuccess && !isThere) setThere(true);
  // Counts from an earlier answer still serve while new ones load; with none, the label is the
  // bare title.
  const isKnown = status.isSuccess || hasMembers(status.data);
  return (
    <WrapperLoadList
      state={isThere ? undefined : status}
      onErrorPress={() => void action.getStatusList()}
    >
      <TabView
        tabs={STATUS}
        index={index}
        onIndexChange={action.handleChangeStatus}
        swipes={false}
        lineless
        frame={({ key }, area) => {
          const at = STEPS[key];
          // Tabs that the walkthrough doesn't explain keep their plain area.
          if (!at) return area;
          return (
            <Step action={action} view={view} at={at}>
              {area}
            </Step>
          );
        }}
        renderLabel={({ key, title }, isChosen) => (
          <Label
            text={isKnown ? `${title} (${countOf(status.data, key)})` : title}
            isChosen={isChosen}
          />
        )}
        renderPage={renderList}
      />
    </WrapperLoadList>
  );
}

/**
 * Must agree with TAB_OF in the walkthrough, which opens the first tab for step 4 and the second
 * for step 5.
 */
const STEPS: Readonly<Record<string, readonly number[]>> = { available: [4], created: [5] };

/**
 * Adds up the rows of one state: available 3, created 2 and available 4 give 7 for "available". A
 * missing count adds 0.
 */
const countOf = (rows: readonly NsfpStatusCount[], key: string) =>
  rows.reduce((sum, { status, count = 0 }) => (status === key ? sum + count : sum), 0);

function Label({ text, isChosen }: { text: string; isChosen: boolean }) {
  const styles = useStyles();
  return (
    <VornaText
      variant={isChosen ? 'CaptionLargeSemibold' : 'CaptionLargeRegular'}
      style={[styles.chip, isChosen && styles.chosen]}
    >
      {text}
    </VornaText>
  );
}

const useStyles = makeStyles((c) => ({
  chip: {
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.tertiary100,
  },
  chosen: { borderColor: c.secondary, backgroundColor: c.background, color: c.secondary },
}));
