/*
 * Shows one product as it stands on one side of a tax change, followed by the seller's income for
 * the whole order on that side. The side decides which figures taxesOf, pricesOf and incomeOf
 * read, and which taxes get the warning sign. Picture, name, measure and price come from the order
 * itself, so they are the same before and after.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Collapse } from '../../../../components/accordion/Collapse';
import { Press } from '../../../../components/base/Press';
import { DropdownDetail } from '../../../../components/orders/DropdownDetail';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { IconCarretDown, IconInfoWarn } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import { measureOf, ProductLine } from '../ProductLines';
import { Rule } from '../Rule';
import { amountOf } from '../texts';
import { incomeOf, pricesOf, taxesOf, type Side } from './sides';

type ChangedProductProps = {
  title: string;
  order: TransactionOrder;
  /** Of the product in the order. */
  index: number;
  /**
   * With a record its figures replace the order's own; fees still come from the order. If the
   * order's grand total is 100000 and the seller gains 95000, the fees are 5000, so a record with
   * a grand total of 90000 gives an income of 85000.
   */
  side: Side;
};

/** One product before or after the change, with what the whole order brings then. */
export function ChangedProduct({ title, order, index, side }: ChangedProductProps) {
  const styles = useStyles();
  // Each card folds by itself and starts open. The total stands outside the Collapse and stays
  // visible when the price lines are folded away.
  const [isOpen, setOpen] = useState(true);
  // An index without a product gives an empty one, so the card is still drawn.
  const product = order.products?.[index] ?? {};
  return (
    <>
      <SectionTitle>{title}</SectionTitle>
      <ProductLine {...product} measure={measureOf(product)} />
      <View>
        {taxesOf(order, side, index).map(({ text, isMarked }) => (
          <View key={text} style={styles.tax}>
            <Text style={styles.text}>{text}</Text>
            {isMarked && (
              <View accessible role="img" aria-label="Berubah">
                <IconInfoWarn />
              </View>
            )}
          </View>
        ))}
      </View>
      <Rule />
      <Collapse isOpen={isOpen}>
        <DropdownDetail noAction data={pricesOf(order, side)} />
      </Collapse>
      <View style={styles.total}>
        <Text style={styles.name}>Total Pendapatan Penjual</Text>
        <Text style={styles.amount}>{amountOf(incomeOf(order, side))}</Text>
        <Press
          aria-label="Rincian pendapatan"
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
        >
          <IconCarretDown />
        </Press>
      </View>
    </>
  );
}

const useStyles = makeStyles((_, text) => ({
  tax: { ...row, gap: 8 },
  text: { ...text.regular12, lineHeight: 18 },
  total: { ...row, gap: 8 },
  name: { ...text.bold12, flex: 1, lineHeight: 18 },
  amount: text.bold14,
}));
