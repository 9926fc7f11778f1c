/*
 * Draws the welcome band over the seller's loans, with a card that shows the lenders and leads to
 * the orders open to financing. The lenders come from the store and are requested here only on a
 * retry after a failure. Beside that, the card keeps the document states and the counter of the
 * available orders current, though it shows neither: a change of access to PO financing asks for
 * the documents again, and a change of the documents asks for the counter.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { LenderChip } from '../../../components/loans/LenderChip';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { ImageBgLoan, ImageLoanAvail } from '../../../foundation/images';
import { makeStyles, row } from '../../../foundation/theme';
import { icon, VornaAnchorText, VornaText } from '../../../kit';
import { selectPoAccess } from '../selectors';
import { getListFinanceLoanApply } from '../store/loanApply/actions';
import {
  getCounterLoan,
  getStatusInvoiceFinance,
  getStatusPoFinance,
} from '../store/loanAvailable/actions';

/** The welcome over the seller's loans, with the way to the orders that can be financed. */
export function HeaderLoan() {
  const styles = useStyles();
  // The picture is laid out absolutely and comes first, so it lies behind the band, whose content
  // alone gives the header its height. The card below is built the same way.
  return (
    <View>
      <Image source={ImageBgLoan} resizeMode="cover" style={styles.picture} />
      <View style={styles.band}>
        <Text role="heading" style={styles.title}>
          Selamat Datang di Pinjaman Vorna
        </Text>
        <ButtonLoanAvailable />
      </View>
    </View>
  );
}

/** Leads to the orders that can be financed, and shows who lends. */
function ButtonLoanAvailable() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const nav = useNav();
  // The whole slice is taken, since the wrapper needs its loading and error state and the chips
  // need its data.
  const lenders = useAppSelector((state) => state.loanApply);
  useAvailableRecords();
  return (
    <View style={styles.card}>
      <Image source={ImageLoanAvail} resizeMode="cover" style={styles.picture} />
      <View style={styles.content}>
        <WrapperLoadList
          inCard
          state={lenders}
          style={styles.wait}
          onErrorPress={() => void dispatch(getListFinanceLoanApply())}
        >
          <View style={styles.row}>
            <VornaText variant="BodyLargeSemibold" style={styles.name}>
              Pinjaman Tersedia
            </VornaText>
            <VornaAnchorText
              size="md"
              label="Detail"
              iconRight={icon.ChevronRight}
              onPress={() => nav.navigate('loan-available')}
            />
          </View>
          <View style={styles.lenders}>
            {lenders.data.map((lender, index) => (
              <LenderChip key={lender.slug ?? index} lender={lender} />
            ))}
          </View>
        </WrapperLoadList>
      </View>
    </View>
  );
}

/** Keeps current what "Pinjaman Tersedia" shows first. */
function useAvailableRecords() {
  // The effects below form a chain through the store: access, then documents, then counter. The
  // hook returns nothing; whoever shows these records reads them from the store.
  const dispatch = useAppDispatch();
  const isPoAllowed = useAppSelector((state) => selectPoAccess(state).data.allowed);
  const documentPo = useAppSelector(({ loanAvailable }) => loanAvailable.documentPo);
  const documentInvoice = useAppSelector(({ loanAvailable }) => loanAvailable.documentInvoice);
  // An effect event may use `dispatch` without making it a dependency. The argument isn't read; it
  // is passed so that the effect visibly uses the value it depends on.
  const loadDocuments = useEffectEvent((_isPoAllowed: boolean | undefined) => {
    void dispatch(getStatusPoFinance());
    void dispatch(getStatusInvoiceFinance());
  });
  // `void` makes the arrow return undefined. The effect passes this result on to React, which
  // would take a returned promise for a faulty cleanup.
  const loadCounter = useEffectEvent((..._documents: unknown[]) => void dispatch(getCounterLoan()));
  // Runs on mount and again when the access changes, for instance from undefined to true once it
  // has been answered.
  useEffect(() => loadDocuments(isPoAllowed), [isPoAllowed]);
  // Runs on mount, too, and then whenever either record is replaced in the store, so the counter
  // follows the newest document states.
  useEffect(() => loadCounter(documentPo, documentInvoice), [documentPo, documentInvoice]);
}

/**
 * The two digits appended to each gradient colour are its opacity in hex: E6 is about 90 percent,
 * 99 is 60 percent, so the picture shows through more towards the right.
 */
const useStyles = makeStyles((c, text) => ({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  band: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundImage: `linear-gradient(90deg, ${c.containerMilky}E6, ${c.container}99)`,
  },
  title: text.bold14,
  card: {
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: c.container,
    boxShadow: '0 2px 6px #0000001F',
  },
  content: { gap: 16, padding: 12 },
  // As high as one row of lenders with its title, so that the tabs below stay in place.
  wait: { overflow: 'hidden', height: 66, minHeight: 66 },
  row: { ...row, gap: 8 },
  name: { flex: 1 },
  lenders: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
