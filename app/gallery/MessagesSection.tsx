/*
 * Stacks the examples of messages in a fixed order, small badges first and cards last; the
 * examples get no props from here and share no state.
 */
import { Accordions } from './messages/Accordions';
import { Badges } from './messages/Badges';
import { Cards } from './messages/Cards';
import { FeatureModals } from './messages/FeatureModals';
import { Modals } from './messages/Modals';
import { Walkthrough } from './messages/Walkthrough';

/** What tells the seller something: badges, notices, messages and walkthroughs. */
export function MessagesSection() {
  return (
    <>
      <Badges />
      <Walkthrough />
      <Accordions />
      <Modals />
      <FeatureModals />
      <Cards />
    </>
  );
}
