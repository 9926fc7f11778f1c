import { useNpwpGate } from '../useNpwpGate';
import { BankPrompt, useBankPrompt } from './BankPrompt';
import { EfakturPrompt, useEfakturPrompt } from './EfakturPrompt';
import { OrderRulePrompt } from './OrderRulePrompt';
import { StatusPrompt } from './StatusPrompt';
import { useWalkthroughs } from './useWalkthroughs';

type PromptsProps = {
  /** How often the list of e-Faktur users has loaded. */
  whitelistLoads: number;
  scrollTo: (top: number) => void;
};

/** What the dashboard puts in front of the seller. */
export function Prompts({ whitelistLoads, scrollTo }: PromptsProps) {
  const bank = useBankPrompt();
  const efaktur = useEfakturPrompt(whitelistLoads, bank.isVisible);
  useNpwpGate();
  useWalkthroughs(scrollTo);
  return (
    <>
      <StatusPrompt />
      <OrderRulePrompt />
      <BankPrompt {...bank} />
      <EfakturPrompt {...efaktur} />
    </>
  );
}
