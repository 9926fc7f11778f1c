/*
 * Shows the signable orders as a searchable, paged list and leads from a card to the order or its
 * documents. useEsignList supplies the rows, the keyword and the load handlers; the screen adds
 * layout and navigation. Typing in the header changes the keyword in the hook, which comes back as
 * new rows through the props spread into ListPage. Card presses carry the order's invoice number
 * to the next screen.
 */
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { NavSearch } from '../../../components/headers/NavSearch';
import { EmptyList } from '../../../components/list/EmptyList';
import { NoneFound } from '../../../components/list/NoneFound';
import { ListPage } from '../../../components/page/ListPage';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { IllustrationGeneralDocument } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';
import { VornaButton } from '../../../kit';
import type { EsignOrder } from '../../../services/types/esign';
import { EsignIntro } from './EsignIntro';
import { useEsignList } from './useEsignList';

/** The orders whose documents the seller can sign and stamp. */
export function Esign({ route }: ScreenProps<'esign-list'>) {
  const nav = useNav();
  // Whatever the hook returns besides these three lands in info and is spread into EsignIntro, so
  // a field added to the hook reaches the intro too.
  const { orders, keyword, setKeyword, ...info } = useEsignList();
  // An order without an invoice number is keyed by its index. With a keyword, an empty list reads
  // as a failed search; without one, as having no documents yet.
  return (
    <ListPage
      {...orders}
      testID="esign-orders"
      header={
        <NavSearch
          title="E-Sign & E-Materai"
          placeholder="Cari Nomor INV"
          value={keyword}
          onSearchChange={setKeyword}
        />
      }
      ListHeaderComponent={<EsignIntro {...info} dataPrivyId={route.params?.dataPrivyId} />}
      keyExtractor={({ invoice_number }, index) => invoice_number ?? String(index)}
      contentContainerStyle={{ gap: 8 }}
      renderItem={({ item }) => (
        <CardEsign
          data={item}
          onPressDetail={() =>
            nav.navigate('detailTransaction', { transaction_id: item.invoice_number })
          }
          onPreviewPress={() =>
            nav.navigate('esign-detail', { invoice_number: item.invoice_number })
          }
        />
      )}
      empty={
        keyword ? (
          <NoneFound what="Dokumen" />
        ) : (
          <EmptyList picture={IllustrationGeneralDocument} title="Belum ada dokumen" />
        )
      }
    />
  );
}

type CardEsignProps = {
  data: EsignOrder;
  onPreviewPress: () => void;
  onPressDetail: () => void;
};

/**
 * The handlers take no arguments because renderItem has already bound them to the order. A missing
 * number or name becomes an empty text.
 */
function CardEsign({ data, onPreviewPress, onPressDetail }: CardEsignProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View>
        <Text style={styles.caption}>Nomor Invoice</Text>
        <ButtonText title={data.invoice_number ?? ''} onPress={onPressDetail} />
      </View>
      <View>
        <Text style={styles.caption}>Pembeli</Text>
        <Text style={styles.buyer}>{data.buyer_name ?? ''}</Text>
      </View>
      <VornaButton size="sm" label="Lihat Dokumen" onPress={onPreviewPress} />
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 12, padding: 16 },
  caption: { ...text.regular12, color: c.textAshen },
  buyer: { ...text.bold14, marginTop: 4 },
}));
