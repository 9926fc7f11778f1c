/*
 * Draws the row for the draft invoice and decides on each press where it leads. With
 * WEBVIEW_DOCUMENT on, the page's link goes to the preview screen, which is asked to offer a
 * download. With it off, a dialog sends the seller to the desktop website instead. Whether that
 * dialog is open is state of this component alone.
 */
import { useState } from 'react';
import { Illustration } from '../../../../../components/base/Illustration';
import { ModalMain } from '../../../../../components/dialogs/ModalMain';
import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { useNav } from '../../../../../core/navigation/navigation';
import { analyticsLog } from '../../../../../core/reporting/analytics';
import { IMAGE_OSS } from '../../../../../foundation/illustrations';
import { documentPage } from '../../../documents/documentPage';
import { ListDocument } from './ListDocument';

/** The bill as it is before the order is paid. */
export function ProformaDocument({ invoice }: { invoice?: string }) {
  const nav = useNav();
  const [isMissing, setMissing] = useState(false);
  const close = () => setMissing(false);
  const show = () => {
    analyticsLog('detail_transaksi_dokumen_invoice');
    // The event is logged before this check, so a press counts even where the page is switched
    // off. Returning here keeps the dialog and the navigation from happening together.
    if (!FEATURE_FLAG.WEBVIEW_DOCUMENT) return setMissing(true);
    const link = documentPage('proforma', invoice);
    nav.navigate('previewDocument', { link, title: 'Proforma Invoice', withDownload: true });
  };
  return (
    <>
      <ListDocument title="Draft/Proforma Invoice" onShowPress={show} />
      <ModalMain
        visible={isMissing}
        illustration={<Illustration source={IMAGE_OSS.NotAvailable} height={180} />}
        title="Sedang Dalam Pengembangan"
        description="Silahkan mengunduh melalui website desktop"
        buttonTitle="Saya Mengerti"
        onButtonPress={close}
        onBackdropPress={close}
      />
    </>
  );
}
