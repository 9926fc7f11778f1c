/*
 * Lists the legal services of outside partners and opens a partner's page after the seller
 * confirms leaving the app. A press on a card hands its address up to LegalAid, which keeps it and
 * shows a dialog; the dialog's main button closes it and passes the kept address to links.open.
 * With no services set, a plain notice replaces the cards and the terms.
 */
import { useState } from 'react';
import { Image, Text, View } from 'react-native';
import { DocumentsAlert } from '../../components/badges/DocumentsAlert';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { EmptyList } from '../../components/list/EmptyList';
import { Page } from '../../components/page/Page';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../core/state/appState';
import { IllustrationGeneralWarning, LegalAidIlustration } from '../../foundation/illustrations';
import { makeStyles, row } from '../../foundation/theme';
import { links } from '../../platform/web/links';
import { getCountUnreadNotif } from '../notifications/actions';
import { SERVICES } from './partners';
import { ServiceCard } from './parts/ServiceCard';

/**
 * Built once when the module loads, since SERVICES doesn't change afterwards. Each service adds
 * its title, "oleh" and the company, so a title A by company B followed by C by D reads "A oleh B;
 * C oleh D".
 */
const PROVIDERS = SERVICES.map(({ title, company }) => `${title} oleh ${company}`).join('; ');

/** Legal help of outside partners, whose pages open outside the app. */
export function LegalAid() {
  // The dialog stays mounted and is shown through isAsking, so its notice and buttons are declared
  // once here for all the cards.
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The address outlives a cancelled dialog, which does no harm because the next press on a card
  // replaces it before the dialog shows again.
  const [chosen, setChosen] = useState('');
  const [isAsking, setAsking] = useState(false);
  // The braceless arrow with void yields undefined, so the hook isn't handed whatever dispatch
  // returns.
  useOnArrival(() => void dispatch(getCountUnreadNotif()));
  return (
    <Page title="Bantuan Hukum" white>
      <DocumentsAlert style={styles.notice} />
      <View style={styles.banner}>
        <View style={styles.texts}>
          <Text style={styles.lead}>Memberikan Solusi Bantuan Hukum kepada UMKM</Text>
          <Text style={styles.white}>
            Segala upaya yang menjamin adanya kepastian hukum untuk memberi perlindungan kepada
            konsumen dan pelaku usaha.
          </Text>
        </View>
        <Image source={LegalAidIlustration} style={styles.picture} resizeMode="contain" />
      </View>
      {SERVICES.length > 0 ? (
        <Services
          onChoose={(url) => {
            // Both updates belong to one press and React applies them together, so the dialog
            // doesn't appear with the address of an earlier choice.
            setChosen(url);
            setAsking(true);
          }}
        />
      ) : (
        <EmptyList title="Belum ada bantuan hukum yang tersedia." />
      )}
      <ModalSuccess
        opened={isAsking}
        setOpened={setAsking}
        from="register"
        customRender={<OutsideNotice />}
        showCancelBtn
        btnCancelText="Batal"
        btnText="Lanjutkan"
        onPress={() => {
          // Closing doesn't clear the address, and this handler still holds the value of its own
          // render. The opening isn't awaited, so the dialog goes away whether or not it succeeds.
          setAsking(false);
          void links.open(chosen);
        }}
      />
    </Page>
  );
}

/** What the partners offer, and whose terms hold there. */
function Services({ onChoose }: { onChoose: (url: string) => void }) {
  // Titles serve as keys of the cards, so two services must not share one.
  const styles = useStyles();
  return (
    <>
      <Text role="heading" style={styles.heading}>
        Bantuan Hukum Tersedia
      </Text>
      <View style={styles.cards}>
        {SERVICES.map((service) => (
          <ServiceCard
            key={service.title}
            service={service}
            onPress={() => onChoose(service.url)}
          />
        ))}
      </View>
      <View style={styles.line} />
      <Text role="heading" style={styles.heading}>
        Syarat & Ketentuan
      </Text>
      <Text style={styles.text}>
        Seluruh pertukaran data dalam penggunaan layanan di atas terjadi antara Anda dan grup mitra
        yang menyediakannya: {PROVIDERS}.
      </Text>
    </>
  );
}

/**
 * Takes no props: its text speaks of partners in general and needn't know which address was
 * chosen.
 */
function OutsideNotice() {
  const styles = useStyles();
  return (
    <View style={styles.outside}>
      <Image source={IllustrationGeneralWarning} style={styles.warning} resizeMode="contain" />
      <View style={styles.fill}>
        <Text role="heading" style={styles.heading}>
          Informasi
        </Text>
        <Text style={styles.text}>
          Anda akan dibawa menuju halaman rekanan Vorna UMKM yang berada di luar sistem Vorna UMKM.
          Seluruh pertukaran data dan transaksi selanjutnya terjadi antara Anda dan grup mitra.
        </Text>
      </View>
    </View>
  );
}

/**
 * The banner has a plain colour beneath its gradient, which keeps the light text on a dark ground
 * if the gradient isn't drawn.
 */
const useStyles = makeStyles((c, text) => ({
  notice: { marginHorizontal: 0, marginBottom: 0 },
  banner: {
    borderRadius: 8,
    padding: 16,
    backgroundColor: c.secondary,
    backgroundImage: `linear-gradient(25deg, ${c.secondary}, ${c.steelBlue})`,
  },
  texts: { gap: 8 },
  lead: { ...text.bold16, color: c.textSecondary },
  white: { ...text.regular12, lineHeight: 18, color: c.textSecondary },
  picture: { alignSelf: 'flex-end', width: 131, height: 101 },
  heading: { ...text.bold16, marginTop: 4 },
  cards: { gap: 50, marginTop: 4 },
  line: { height: 1, marginTop: 12, backgroundColor: c.border },
  text: { ...text.regular14, lineHeight: 21 },
  outside: { ...row, gap: 12 },
  warning: { width: 120, height: 100 },
  fill: { flex: 1, gap: 4 },
}));
