/*
 * Puts together the page for automatic tax invoices from one `useTaxInvoice` result, which is
 * spread into the header, the body and the sheets. Two conditions choose the body: without the
 * feature flag it is the maintenance notice; with it, an active certificate leads to the card, the
 * stock and the tabs, and anything else to the activation. The bar at the foot needs both. The
 * sheets and dialogs stand beside the page and are mounted whatever the body shows.
 */
import { HeaderAction } from '../../../components/headers/HeaderAction';
import { HeaderComponent } from '../../../components/headers/HeaderComponent';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { Page } from '../../../components/page/Page';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useNav } from '../../../core/navigation/navigation';
import { useAppSelector } from '../../../core/state/appState';
import { useOnDoubt } from '../../../core/state/useOnDoubt';
import { IconSearchProduct } from '../../../foundation/icons';
import { useColors } from '../../../foundation/theme';
import { hasMembers } from '../../../foundation/values';
import { Activation } from '../activation/Activation';
import { Dialogs } from '../activation/Dialogs';
import { Maintenance } from '../activation/Maintenance';
import { Questions } from '../activation/Questions';
import { AddSheet } from '../adding/AddSheet';
import { CertificateCard } from '../stock/CertificateCard';
import { OutOfStock } from '../stock/OutOfStock';
import { SortSheet } from '../stock/SortSheet';
import { StatusTabs } from '../stock/StatusTabs';
import { PictureStep } from '../stock/Step';
import { StockBar } from '../stock/StockBar';
import { UploadSheet } from '../upload/UploadSheet';
import { useTaxInvoice, type TaxInvoice as Screen } from './useTaxInvoice';

/** Automatic tax invoices: the certificate that signs them, and the stock of their numbers. */
export function TaxInvoice() {
  const screen = useTaxInvoice();
  // Loads everything again when the hook reports a doubt, as the data on screen may then differ
  // from what the server holds.
  useOnDoubt(() => void screen.action.getData());
  const sertel = useAppSelector(({ tax }) => tax.sertel);
  // A missing certificate is an empty object and counts as inactive. So does one that couldn't be
  // loaded, which is why the choice below sits inside `WrapperLoadList`: a failure shows there and
  // not as an activation.
  const isActive = Boolean(sertel.data.is_active);
  const isOn = FEATURE_FLAG.EFAKTUR;
  return (
    <>
      <Page
        scrolls={false}
        header={<Header {...screen} />}
        footer={isOn && isActive && <StockBar {...screen} />}
      >
        {isOn ? (
          <WrapperLoadList state={sertel} onErrorPress={() => void screen.action.getData()}>
            {isActive ? (
              <>
                <CertificateCard {...screen} />
                <OutOfStock {...screen} />
                <StatusTabs {...screen} />
              </>
            ) : (
              <Activation {...screen} />
            )}
          </WrapperLoadList>
        ) : (
          <Maintenance />
        )}
      </Page>
      <Questions {...screen} />
      <UploadSheet {...screen} />
      <SortSheet {...screen} />
      <AddSheet {...screen} />
      <Dialogs {...screen} />
      <PictureStep {...screen} />
    </>
  );
}

/**
 * Depends on the certificate alone, not on the flag, so the search stays within reach during
 * maintenance. An inactive certificate still has members: it gets the usual border but no search.
 */
function Header({ action }: Screen) {
  const nav = useNav();
  const { background } = useColors();
  const hasCertificate = useAppSelector(({ tax }) => hasMembers(tax.sertel.data));
  const isActive = useAppSelector(({ tax }) => Boolean(tax.sertel.data.is_active));
  return (
    <HeaderComponent
      title="E-Faktur Pajak"
      nav={nav}
      borderless={!hasCertificate}
      style={!hasCertificate && { backgroundColor: background }}
      actions={
        isActive && (
          <HeaderAction
            title="Cari NSFP"
            icon={<IconSearchProduct />}
            onPress={action.goToSearch}
          />
        )
      }
    />
  );
}
