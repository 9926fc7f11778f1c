/*
 * Puts the order detail together from one view object. `useOrderDetail` makes it from the route's
 * params, and sections and footers alike receive it whole, so they agree on the order and share
 * its operations. The state of the request is read separately and goes to the list wrapper, along
 * with the skeleton and the retry. Sheets and notices stand beside the page rather than in it.
 */
import { View } from 'react-native';
import { SectionGuard } from '../../../components/guard/SectionGuard';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { Page } from '../../../components/page/Page';
import { PromptQueue } from '../../../components/presenter/promptQueue';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { useAppSelector } from '../../../core/state/appState';
import { lineAbove, makeStyles } from '../../../foundation/theme';
import { OrderFlowSheets } from '../OrderFlowSheets';
import { DeliveryHints } from '../delivery/DeliveryHints';
import { NsfpAlert } from './NsfpAlert';
import { OrderBones } from './OrderBones';
import { AutomaticBillNotice, KlpdNotice } from './OrderNotices';
import { footersOf } from './footersOf';
import { BuyerSection } from './sections/BuyerSection';
import { DocumentsSection } from './sections/DocumentsSection';
import { PaymentSection } from './sections/PaymentSection';
import { ProductsSection } from './sections/ProductsSection';
import { ShipmentSection } from './sections/ShipmentSection';
import { StatusSection } from './sections/StatusSection';
import { useOrderDetail } from './useOrderDetail';

/**
 * From top to bottom as on the page. The first gets no line above it, whichever it is, and the
 * component's name serves as key, so no two may share one.
 */
const SECTIONS = [
  StatusSection,
  ProductsSection,
  PaymentSection,
  BuyerSection,
  DocumentsSection,
  ShipmentSection,
];

/** One order, whole, with what the seller can do next at the bottom. */
export function DetailTransaction({ route }: ScreenProps<'detailTransaction'>) {
  const styles = useStyles();
  const view = useOrderDetail(route.params);
  const request = useAppSelector((state) => state.transaction.detailTransaction);
  // May be empty for an order that leaves nothing to do; `footer` is then `false` instead of an
  // empty bar.
  const footers = footersOf(view.order, view.facts);
  // The nesting matters: `DeliveryHints` asks the prompt queue for its turn, so it has to be
  // inside `PromptQueue`, and it has to enclose the page because the stops in there get their
  // bubble from it.
  return (
    <PromptQueue>
      <DeliveryHints order={view.order}>
        <Page
          white
          title="Detail Pesanan"
          contentStyle={styles.page}
          footer={
            footers.length > 0 && (
              <View style={styles.footers}>
                {footers.map((Footer) => (
                  <Footer key={Footer.name} {...view} />
                ))}
              </View>
            )
          }
        >
          <WrapperLoadList
            skeleton={<OrderBones />}
            state={request}
            onErrorPress={view.operations.onFetchAPI}
          >
            <NsfpAlert />
            {SECTIONS.map((Section, index) => (
              <SectionGuard key={Section.name}>
                <View style={[styles.section, index > 0 && styles.line]}>
                  <Section {...view} />
                </View>
              </SectionGuard>
            ))}
          </WrapperLoadList>
        </Page>
      </DeliveryHints>
      <OrderFlowSheets flows={view.flows} />
      <KlpdNotice order={view.order} />
      <AutomaticBillNotice order={view.order} />
    </PromptQueue>
  );
}

/**
 * The page gives up its own padding and gap, and each section brings 16 of its own. That lets the
 * line between two sections run the full width.
 */
const useStyles = makeStyles((c) => ({
  page: { padding: 0, gap: 0 },
  section: { gap: 12, padding: 16 },
  line: lineAbove(c),
  footers: { flex: 1, gap: 8 },
}));
