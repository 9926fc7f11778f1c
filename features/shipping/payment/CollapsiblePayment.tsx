/*
 * Shows a title that unfolds into numbered payment steps. The only state is whether it is open,
 * and it starts closed; title, steps and account number come from the parent. The whole section,
 * steps included, lies inside one pressable.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Collapse } from '../../../components/accordion/Collapse';
import { Press } from '../../../components/base/Press';
import { ListNumber } from '../../../components/list/ListNumber';
import { IconChevronDown, IconChevronUp } from '../../../foundation/icons';
import { lineAbove, makeStyles, row } from '../../../foundation/theme';

type CollapsiblePaymentProps = { title?: string; virtualAccount?: string; data?: string[] };

/** One way to pay into a virtual account, step by step. */
export function CollapsiblePayment(props: CollapsiblePaymentProps) {
  // The account number replaces its placeholder wherever a step has it: with 8801, "Transfer ke
  // VIRTUAL_ACCOUNT_NUMBER" reads "Transfer ke 8801". Without a number the placeholder is replaced
  // by nothing.
  const { title, virtualAccount = '', data = [] } = props;
  const styles = useStyles();
  // Each section has its own flag, so opening one leaves the others as they are.
  const [isOpen, setOpen] = useState(false);
  return (
    <Press
      style={styles.section}
      onPress={() => setOpen(!isOpen)}
      aria-expanded={isOpen}
      aria-label={title}
    >
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        {isOpen ? <IconChevronUp /> : <IconChevronDown />}
      </View>
      <Collapse isOpen={isOpen}>
        <View style={styles.steps}>
          {data.map((step, index) => (
            <ListNumber
              key={index}
              number={index + 1}
              value={step.replaceAll('VIRTUAL_ACCOUNT_NUMBER', virtualAccount)}
            />
          ))}
        </View>
      </Collapse>
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  section: { ...lineAbove(c), padding: 12, paddingHorizontal: 16 },
  head: { ...row, justifyContent: 'space-between', minHeight: 24 },
  title: { ...text.medium16, flex: 1 },
  steps: { gap: 8, paddingTop: 12 },
}));
