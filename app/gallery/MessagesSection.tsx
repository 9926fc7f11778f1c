import { Accordions } from './messages/Accordions';
import { Badges } from './messages/Badges';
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
    </>
  );
}
