import { useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { IconDelivery, IconInfo, IconMoney } from '../../foundation/icons';
import { rupiahIfKnown } from '../../foundation/money';
import { makeStyles, openSans, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { TooltipWalkthrough } from '../walkthrough/TooltipWalkthrough';

type OrderLocationProps = {
  /** The buyer's district, city, province and zip code. */
  address?: string;
  /** What the buyer paid for shipping; nothing until that is known. */
  cost?: number;
  /** The seller pays the courier: what the buyer paid is no gain and no loss. */
  isTempo: boolean;
};

/** Where an order goes, and what the buyer has paid for that. */
export function OrderLocation({ address, cost, isTempo }: OrderLocationProps) {
  const styles = useStyles();
  const amount = <Text style={styles.strong}>{rupiahIfKnown(cost)}</Text>;
  return (
    <View style={styles.lines}>
      {Boolean(address) && (
        <Line icon={<IconDelivery />}>
          {'Dikirim ke '}
          <Text style={styles.strong}>{address}</Text>
        </Line>
      )}
      <Line icon={<IconMoney />} end={!isTempo && <Explanation />}>
        {'Ongkir yang dibayar pembeli '}
        {isTempo && '\n'}
        {amount}
      </Line>
    </View>
  );
}

type LineProps = { icon: ReactNode; end?: ReactNode; children: ReactNode };

function Line({ icon, end, children }: LineProps) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      {icon}
      <Text style={styles.text} numberOfLines={2}>
        {children}
      </Text>
      {end}
    </View>
  );
}

function Explanation() {
  const [isOpen, setOpen] = useState(false);
  return (
    <TooltipWalkthrough
      visible={isOpen}
      withoutButton
      description="Nominal yang sudah di bayar pembeli, sehingga selisih dengan ongkir yang dipilih menjadi keuntungan/tanggungan penjual."
      onClose={() => setOpen(false)}
    >
      <Press onPress={() => setOpen(!isOpen)} aria-label="Info ongkir" isSmall>
        <IconInfo width={20} height={20} />
      </Press>
    </TooltipWalkthrough>
  );
}

const useStyles = makeStyles((_c, text) => ({
  lines: { gap: 8 },
  line: { ...row, gap: 8 },
  text: { ...text.regular14, flexShrink: 1 },
  strong: { fontFamily: openSans.bold },
}));
