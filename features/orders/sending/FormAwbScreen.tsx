/*
 * Shows the facts of an order and takes its waybill number, for a first entry or for a change to
 * an existing one. The state and the steps are kept in the form hook; this screen only binds them
 * to the page and to the dialog. The button in the footer calls ask, and the dialog's button calls
 * submit, so a number isn't submitted straight from the page.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { FormMain } from '../../../components/fields/FormMain';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { Page } from '../../../components/page/Page';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { asText, getShippingAddress } from '../../../foundation/text';
import { makeStyles } from '../../../foundation/theme';
import type { ShippingAddress } from '../../../services/types/order';
import { useFormAwb } from './useFormAwb';

/** The waybill number of an order that the seller's own courier brings. */
export function FormAwb({ route }: ScreenProps<'formAwb'>) {
  // Page and dialog share this one form, so the dialog confirms the same number that stands in the
  // field.
  const form = useFormAwb(route.params);
  const { detail, isChange, isLoading, resi } = form;
  // Gives way to "Loading..." while the form is busy. The button is disabled then, and also as
  // long as the number is empty.
  const title = isChange ? 'Ubah' : 'Simpan';
  return (
    <>
      <Page
        white
        title={isChange ? 'Ubah AWB' : 'Kirim Pesanan'}
        footer={
          <ButtonMain
            title={isLoading ? 'Loading...' : title}
            disabled={!resi.value || isLoading}
            onPress={form.ask}
          />
        }
      >
        <Fact name="Nomor SO">
          {detail.sales_order_number ? `#${detail.sales_order_number}` : '-'}
        </Fact>
        <Fact name="Informasi Jasa Kirim">Kurir Pribadi (Private)</Fact>
        <Fact name="Alamat Pengiriman">{addressOf(detail.shipping_address)}</Fact>
        <FormMain
          {...form.bind('resi')}
          label="Nomor Resi"
          hasSymbol
          placeholder="Masukan nomor resi"
          message={resi.error ? 'Mohon masukan Resi' : ''}
        />
      </Page>
      <ModalSuccess
        opened={form.isConfirming}
        setOpened={form.cancel}
        from="register"
        title="Konfirmasi AWB"
        desc="Pastikan data AWB Anda sudah benar."
        showCancelBtn
        btnCancelText="Nanti Saja"
        btnText="Konfirmasi"
        onPress={form.submit}
      />
    </>
  );
}

/**
 * Takes any node as its content, but puts it inside a Text, so it suits text and not whole views.
 */
function Fact({ name, children }: { name: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <SectionTitle>{name}</SectionTitle>
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

/**
 * The default covers an order whose detail has no address yet: the fields are then undefined, and
 * asText deals with them one by one.
 */
function addressOf(to: ShippingAddress = {}) {
  const [name, phone, street] = [to.recipient, to.recipient_phone, to.address].map(asText);
  // The line break puts name and phone on the first line, and the street with the rest of the
  // address on the second.
  return `${name} - ${phone} \n${street} ${getShippingAddress(to)}`;
}

const useStyles = makeStyles((_c, text) => ({
  fact: { gap: 4 },
  text: { ...text.regular14, lineHeight: 21 },
}));
