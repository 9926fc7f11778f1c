/*
 * Shows tables of how many loan submissions were approved and how many were cancelled or rejected,
 * one tab for each kind of financing. The selected tab's key becomes the `kind` by which
 * `evaluationRows` picks the rows from the evaluation in the store. `Page` reads that evaluation
 * itself, and `Table` draws either set of rows, so both tables keep the same columns.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { TabView } from '../../../../components/tabs/TabView';
import { useAppSelector } from '../../../../core/state/appState';
import { lineBelow, makeStyles, openSans, outlined, row } from '../../../../foundation/theme';
import { selectPoAccess } from '../../../loans/selectors';
import { selectLoanEvaluation } from '../../selectors';
import { Heading } from './Heading';
import { evaluationRows, monthBefore, type FinancingKind } from './evaluationRows';

/**
 * `as const` keeps the key a literal, which lets `renderPage` pass it on as a `FinancingKind`.
 */
const INVOICE = { key: 'invoice', title: 'Invoice Financing' } as const;
const PO = { key: 'po', title: 'PO Financing' } as const;
/**
 * Invoice financing comes first in both lists, so index 0 means the same tab when the purchase
 * order tab is added later.
 */
const TABS = { default: [INVOICE], whitelist: [INVOICE, PO] };

/** How the seller's submissions fared this month and the month before. */
export function Evaluation() {
  const styles = useStyles();
  const [index, setIndex] = useState(0);
  // Compared with `true`, so the second tab stays away until access is known to be granted.
  // `Bills` hands on the raw value instead, where undefined means not known yet.
  const isAllowedPo = useAppSelector((state) => selectPoAccess(state).data?.allowed === true);
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Heading title="Evaluasi Pengajuan" />
      </View>
      <TabView
        tabs={isAllowedPo ? TABS.whitelist : TABS.default}
        index={index}
        onIndexChange={setIndex}
        renderPage={({ key }) => <Page kind={key} />}
      />
    </View>
  );
}

function Page({ kind }: { kind: FinancingKind }) {
  const styles = useStyles();
  const { data } = useAppSelector(selectLoanEvaluation);
  // Worked out on each render from the kind and the stored evaluation; nothing is kept here that
  // could go stale.
  const { accepted, rejected } = evaluationRows(kind, data);
  return (
    <View style={styles.page}>
      <Heading
        title="Persetujuan Pengajuan Pinjaman"
        description="Evaluasi jumlah transaksi yang pengajuannya disetujui"
      />
      <Table header="Jenis Persetujuan" rows={accepted} />
      <Heading
        title="Pembatalan Pengajuan Pinjaman"
        description="Evaluasi penyebab pembatalan atau penolakan dari Penyedia Pinjaman maupun Pembeli"
      />
      <Table header="Jenis Pembatalan" rows={rejected} />
    </View>
  );
}

/**
 * Named after the accepted rows, but the rejected ones go through the same type, so both must keep
 * one shape: a name and the two counts.
 */
type TableProps = { header: string; rows: ReturnType<typeof evaluationRows>['accepted'] };

function Table({ header, rows }: TableProps) {
  const styles = useStyles();
  // Asked again with every change of the store: a month may end while the page is open.
  const lastMonth = useAppSelector(() => monthBefore(new Date()));
  // The name is the key of a row, so it must be unique within a table. A count that is missing
  // shows as 0.
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.header]}>
        <Text style={[styles.kind, styles.bold]}>{header}</Text>
        <Text style={[styles.count, styles.bold]}>Jumlah di bulan ini</Text>
        <Text style={[styles.count, styles.bold]}>{`Jumlah dibulan ${lastMonth}`}</Text>
      </View>
      {rows.map(({ name, now, before }) => (
        <View key={name} style={styles.row}>
          <Text style={styles.kind}>{name}</Text>
          <Text style={styles.count}>{now ?? 0}</Text>
          <Text style={styles.count}>{before ?? 0}</Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((c, text) => {
  // Shared by the three columns, so their text lines up. Their `flex` values of 1.2, 1 and 1 split
  // what padding and gaps leave: of 320 units the kind takes 120 and each count 100.
  const line = { ...text.regular12, lineHeight: 18 };
  return {
    block: { gap: 12 },
    heading: { paddingHorizontal: 16 },
    page: { gap: 12, padding: 16 },
    table: { ...outlined(c), borderRadius: 8 },
    row: { ...row, gap: 8, minHeight: 44, paddingHorizontal: 8, paddingVertical: 4 },
    header: { ...lineBelow(c), backgroundColor: c.card },
    kind: { ...line, flex: 1.2 },
    count: { ...line, flex: 1 },
    bold: { fontFamily: openSans.bold },
  };
});
