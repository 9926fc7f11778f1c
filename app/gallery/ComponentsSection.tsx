/*
 * Stacks the gallery's groups of sample components on one page. None is given props here, so each
 * group brings its own examples. A new group needs its import and a place in the fragment, whose
 * order is the order on the page.
 */
import { Buttons } from './components/Buttons';
import { Dialogs } from './components/Dialogs';
import { Headers } from './components/Headers';
import { Lists } from './components/Lists';
import { LoanLists } from './components/LoanLists';
import { Loans } from './components/Loans';
import { Notices } from './components/Notices';
import { Orders } from './components/Orders';
import { Pages } from './components/Pages';
import { Payout } from './components/Payout';
import { Primitives } from './components/Primitives';
import { Searches } from './components/Searches';
import { Sheets } from './components/Sheets';
import { Shipping } from './components/Shipping';
import { Tabs } from './components/Tabs';
import { Tax } from './components/Tax';

/** The shared components, each in its states. */
export function ComponentsSection() {
  // The fragment adds no view, so the groups lie directly in the parent's layout.
  return (
    <>
      <Primitives />
      <Buttons />
      <Searches />
      <Headers />
      <Pages />
      <Lists />
      <Tabs />
      <Sheets />
      <Dialogs />
      <Notices />
      <Shipping />
      <Payout />
      <Orders />
      <Tax />
      <Loans />
      <LoanLists />
    </>
  );
}
