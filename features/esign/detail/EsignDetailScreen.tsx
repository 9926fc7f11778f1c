/*
 * Shows one order with its invoice number, its buyer and a card for each of its documents. The
 * invoice number from the route is the key for loading, viewing and signing alike. A single `load`
 * serves the retry button, the pull to refresh, the return to the app and the cards that look for
 * a signing link, so all of them ask for the same order.
 */
import { useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { Page } from '../../../components/page/Page';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { usePulled } from '../../../core/state/usePulled';
import { makeStyles } from '../../../foundation/theme';
import { appState } from '../../../platform/app/appState';
import { useGetEsignOrderDetail } from '../requests';
import { CardDocument } from './CardDocument';
import { useShowDocument } from './useShowDocument';

/** The documents of one order, to sign, stamp and view. */
export function EsignDetail({ route }: ScreenProps<'esign-detail'>) {
  // May be undefined when the route has no params; it is passed on as it is.
  const invoice = route.params?.invoice_number;
  const nav = useNav();
  const styles = useStyles();
  const { getEsignOrderDetail, load, pulled } = useEsignDetail(invoice);
  // `shown` is the type of the document now being opened, one for the whole screen. The cards
  // compare it only when it is defined; otherwise a document without a type would count as opening
  // while nothing is.
  const { shown, show } = useShowDocument(invoice);
  // The defaults give the header empty texts while the detail lacks these fields; missing `files`
  // become an empty list further down.
  const { invoice_number = '', buyer_name = '', files } = getEsignOrderDetail.data;
  return (
    <Page title="Detail Dokumen" {...pulled} contentStyle={styles.page}>
      <WrapperLoadList state={getEsignOrderDetail} onErrorPress={() => void load()}>
        <View style={styles.head}>
          <View>
            <Text style={styles.caption}>Nomor Invoice</Text>
            <ButtonText
              title={invoice_number}
              onPress={() => nav.navigate('detailTransaction', { transaction_id: invoice })}
            />
          </View>
          <View>
            <Text style={styles.caption}>Pembeli</Text>
            <Text style={styles.buyer}>{buyer_name}</Text>
          </View>
        </View>
        <View style={styles.documents}>
          <Text style={styles.caption}>Dokumen</Text>
          {(files ?? []).map((document, index) => (
            <CardDocument
              key={document.type ?? index}
              invoice={invoice}
              detailEsign={document}
              isOpening={shown !== undefined && shown === document.type}
              onShow={() => void show(document.type)}
              reload={load}
            />
          ))}
        </View>
      </WrapperLoadList>
    </Page>
  );
}

/** One order with its documents, loaded again whenever the seller comes from the provider's page. */
function useEsignDetail(invoice: string | undefined) {
  const { getEsignOrderDetail, getEsignOrderDetailLoad } = useGetEsignOrderDetail();
  // Returns the outcome as well, which `useCardDocument` needs to read the fresh order.
  const load = () => getEsignOrderDetailLoad(invoice);
  const pulled = usePulled(load);
  // The listener below is registered once. As an effect event, `again` still calls the `onRefresh`
  // of the latest render instead of the one from the first.
  const again = useEffectEvent(pulled.onRefresh);
  // What `onChange` returns becomes the cleanup of the effect. The listener doesn't look at the
  // new state: it loads again on each change that is reported to it.
  useEffect(() => appState.onChange(() => again()), []);
  return { getEsignOrderDetail, load, pulled };
}

/**
 * The page gives up its own gap and padding so that the background of `head` can reach the edges;
 * `head` and `documents` bring their own 16.
 */
const useStyles = makeStyles((c, text) => ({
  page: { gap: 0, padding: 0 },
  head: { gap: 12, padding: 16, backgroundColor: c.container },
  caption: { ...text.regular12, color: c.textAshen },
  buyer: { ...text.bold14, marginTop: 4 },
  documents: { gap: 8, padding: 16 },
}));
