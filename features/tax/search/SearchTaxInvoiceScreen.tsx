/*
 * Lets the seller type part of a serial number and lists the matches, grouped by state. The text
 * goes through useNsfpSearch to the store, and the answer comes back as the rows that AppList
 * draws; a row carries a title where a new group begins. Presses on a card go to the handlers that
 * also drive the sheets, or open the transaction through the tax screen's action.
 */
import { View } from 'react-native';
import { BackButton } from '../../../components/headers/BackButton';
import { AppList } from '../../../components/list/AppList';
import { NoneFound } from '../../../components/list/NoneFound';
import { Page } from '../../../components/page/Page';
import { InputTextSearch } from '../../../components/search/InputTextSearch';
import { CardNsfp } from '../../../components/tax/CardNsfp';
import { useNav } from '../../../core/navigation/navigation';
import { lineBelow, makeStyles, row } from '../../../foundation/theme';
import { VornaText } from '../../../kit';
import { NsfpSheets } from '../numbers/NsfpSheets';
import { useNsfpHandlers } from '../numbers/useNsfpHandlers';
import { useTaxInvoice } from '../screen/useTaxInvoice';
import { useNsfpSearch } from './useNsfpSearch';

/** Finds serial numbers of every state. */
export function SearchTaxInvoice() {
  const styles = useStyles();
  const nav = useNav();
  // The hook sets up a tax screen for this page too, with its loading on opening and its ending on
  // closing; goToDetailTransaction is what the cards need of it.
  const { action } = useTaxInvoice();
  const handlers = useNsfpHandlers();
  // hasSearched follows a successful search, so NoneFound stays away before the first one and
  // after a reset. A failed search reaches the list as its failure message instead.
  const { keyword, type, search, hasSearched, list } = useNsfpSearch();
  return (
    <Page
      scrolls={false}
      header={
        <View style={styles.bar}>
          <BackButton onPress={nav.goBack} />
          <View style={styles.field}>
            <InputTextSearch
              autoFocus
              placeholder="Cari NSFP"
              value={keyword}
              onChangeText={type}
              onClosePress={() => type('')}
              onSubmitEditing={search}
            />
          </View>
        </View>
      }
    >
      <AppList
        {...list}
        contentContainerStyle={{ gap: 8 }}
        renderItem={({ item: { item, status, title } }) => (
          <>
            {title !== undefined && (
              <VornaText role="heading" variant="BodySmallSemibold" style={styles.title}>
                {title}
              </VornaText>
            )}
            <CardNsfp
              item={item}
              id={status}
              goToDetailTransaction={action.goToDetailTransaction}
              {...handlers.card}
            />
          </>
        )}
        empty={hasSearched ? <NoneFound what="NSFP" /> : undefined}
      />
      <NsfpSheets handlers={handlers} />
    </Page>
  );
}

const useStyles = makeStyles((c) => ({
  bar: { ...row, ...lineBelow(c), gap: 4, minHeight: 56, paddingLeft: 4, paddingRight: 16 },
  field: { flex: 1 },
  title: { marginVertical: 8 },
}));
