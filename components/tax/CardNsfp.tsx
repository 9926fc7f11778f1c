/*
 * Draws one serial number as a card. The tab's `id` picks the layout: in "available" the number
 * with a delete button, elsewhere the number with its order's invoice number, two dates and the
 * actions of CardNsfpActions. The record's own status only changes the colours. The card keeps no
 * state: each press is handed to the parent with the record's `_id` or the invoice number.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../foundation/dates';
import { IconDelete } from '../../foundation/icons';
import { formatNsfp } from '../../foundation/numbers';
import { colors, VornaText } from '../../kit';
import type { NsfpRecord } from '../../services/types/tax';
import { Press } from '../base/Press';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { CardNsfpActions } from './CardNsfpActions';

export type CardNsfpProps = {
  /**
   * A record without an order has no `efaktur`, which is why its fields are read with `?.` and
   * shown as a dash.
   */
  item: NsfpRecord;
  /** The state whose tab it is in. */
  id: string;
  /**
   * Gets the bare serial number as the record holds it, not the formatted one that the card shows.
   */
  toggleModalDelete: (id: string, serialNumber: string) => void;
  /** "confirm" ends a cancellation that waits; else the seller is asked for the reasons first. */
  toggleModalCancelReason: (invoiceNumber: string, kind?: 'confirm') => void;
  /**
   * This and the download take the record's `_id`, while the order's page and the cancellation
   * take the invoice number. All are plain strings, so the compiler won't notice a mix-up.
   */
  handleCheckVoucher: (id: string) => void;
  handleDownload: (id: string) => void;
  goToDetailTransaction: (invoiceNumber: string) => void;
};

/** A tax invoice's serial number: one in stock, or with the order that used it. */
export function CardNsfp(props: CardNsfpProps) {
  const { item, id } = props;
  const { _id = '', serial_number = '', efaktur } = item;
  // Judged by the record's status and not by the tab, so a "failed" record is tinted red whichever
  // tab lists it.
  const isLost = item.status === 'canceled' || item.status === 'failed';
  // Built once, because both layouts below begin with it.
  const number = (
    <Fact title="Nomor Seri Faktur Pajak">
      <VornaText variant="BodySmallBold">{formatNsfp(serial_number)}</VornaText>
    </Fact>
  );
  if (id === 'available') {
    return (
      <View style={[styles.card, styles.row, isLost && styles.lost]}>
        {number}
        <ButtonIcon
          icon={<IconDelete width={20} height={20} />}
          look="framed"
          style={styles.button}
          label={`Hapus ${formatNsfp(serial_number)}`}
          onPress={() => props.toggleModalDelete(_id, serial_number)}
        />
      </View>
    );
  }
  // Reached by each `id` other than "available". One that CardNsfpActions has no case for still
  // gets the card, just without buttons.
  return (
    <View style={[styles.card, isLost && styles.lost]}>
      <View style={styles.row}>
        {number}
        <Fact title="Nomor Invoice">
          <Invoice number={efaktur?.invoice_number} onPress={props.goToDetailTransaction} />
        </Fact>
      </View>
      <View style={styles.row}>
        <Fact title="Tanggal Pembelian">
          <Day date={efaktur?.transaction_date} />
        </Fact>
        <Fact title="Tanggal Faktur Pajak">
          <Day date={efaktur?.invoice_date} />
        </Fact>
      </View>
      <CardNsfpActions {...props} />
    </View>
  );
}

/**
 * A small title above its value. With `flex: 1`, two of them in a row share the width equally, so
 * the columns of both rows line up.
 */
function Fact({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.fact}>
      <VornaText variant="CaptionLargeRegular" style={styles.title}>
        {title}
      </VornaText>
      {children}
    </View>
  );
}

/**
 * A missing date and an empty one both give "-", so `formatDate` is called only with text.
 */
const Day = ({ date }: { date: string | undefined }) => (
  <VornaText variant="BodySmallRegular">{date ? formatDate(date, 'DD/MM/Y') : '-'}</VornaText>
);

type InvoiceProps = { number: string | undefined; onPress: (number: string) => void };

/**
 * Without a number there is a dash and no link, so `onPress` never gets an empty number from here.
 */
function Invoice({ number, onPress }: InvoiceProps) {
  if (!number) return <VornaText variant="BodySmallRegular">-</VornaText>;
  return (
    <Press role="link" isSmall onPress={() => onPress(number)}>
      <VornaText variant="BodySmallRegular" style={styles.link}>{`#${number}`}</VornaText>
    </Press>
  );
}

/**
 * `lost` stands after `card` in the style arrays and so replaces its border colour and background;
 * the rest of `card` stays.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderDark,
    backgroundColor: colors.backgroundPrimary,
  },
  lost: { borderColor: colors.error500, backgroundColor: '#FFFAFA' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  fact: { flex: 1, gap: 4 },
  title: { color: colors.textSecondary },
  link: { color: colors.primary500, textDecorationLine: 'underline' },
  button: { borderRadius: 8, borderColor: colors.borderDark },
});
