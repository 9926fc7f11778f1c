/*
 * Lists the ways to pay as an accordion, each with its numbered steps. The groups go straight to
 * AccordionComponent, which calls back for a header and a body per group and says which one is
 * active. No open state is kept here; the header only turns its caret by the flag it is given.
 */
import { Text, View } from 'react-native';
import { AccordionComponent } from '../../../../components/accordion/AccordionComponent';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { IconChevronDown, IconChevronUp } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import type { PaymentInformation } from '../../../../services/types/payment';
import { Rule } from '../Rule';

/**
 * Both types are taken from PaymentInformation, so they follow any change made there. NonNullable
 * strips the optional part at each level, as an index into a possibly undefined type would not
 * compile.
 */
type Bank = NonNullable<NonNullable<PaymentInformation['payment_info']>['bank_info']>;
type Group = NonNullable<Bank['instructions']>[number];

/** "Cara Pembayaran", one way open at a time. */
export function PaymentSteps({ groups }: { groups: readonly Group[] | undefined }) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.title}>
        <SectionTitle>Cara Pembayaran</SectionTitle>
      </View>
      <Rule />
      <AccordionComponent
        data={groups}
        renderHeader={(content, _, isActive) => (
          <RenderHeader content={content} isActive={isActive} />
        )}
        renderContent={(content) => <RenderContent content={content} />}
      />
    </>
  );
}

function RenderHeader({ content, isActive }: { content: Group; isActive: boolean }) {
  const styles = useStyles();
  // The caret points up while the group is open. The capital initial matters: JSX would take a
  // lowercase name for a built-in element.
  const Caret = isActive ? IconChevronUp : IconChevronDown;
  return (
    <View style={styles.header}>
      <Text style={styles.name}>{content.type}</Text>
      <Caret width={20} height={20} />
    </View>
  );
}

function RenderContent({ content }: { content: Group }) {
  // The index serves as key and, plus one, as the number: the first step reads "1.". A group
  // without text gives an empty body.
  const styles = useStyles();
  return (
    <View style={styles.steps}>
      {content.text?.map((step, index) => (
        <View key={index} style={styles.step}>
          <Text style={styles.number}>{`${index + 1}.`}</Text>
          <Text style={styles.text}>{step}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * minWidth keeps the step texts aligned behind one-digit numbers and lets longer numbers grow.
 */
const useStyles = makeStyles((_, text) => ({
  title: { alignItems: 'center' },
  header: { ...row, gap: 8 },
  name: { ...text.bold12, flex: 1 },
  steps: { gap: 4, paddingBottom: 12 },
  step: { flexDirection: 'row', gap: 8 },
  number: { ...text.regular12, lineHeight: 18, minWidth: 16 },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
}));
