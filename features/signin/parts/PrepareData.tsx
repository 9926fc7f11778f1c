/*
 * Shows a seller without a company what to prepare, or the reason why the profile could not be
 * loaded. The choice hangs on `failure` alone; the way to sign out stands below both. From the
 * preparations the seller goes on to the data-completion wizard, and from the failure back to the
 * caller through onRetry. The only state kept here is whether the sign-out question is open.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { LinkLine } from '../../../components/auth/LinkLine';
import { SignOut } from '../../../components/auth/SignOut';
import { Illustration } from '../../../components/base/Illustration';
import { useInsets } from '../../../components/base/useInsets';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { LoadFailure } from '../../../components/list/LoadFailure';
import { useNav } from '../../../core/navigation/navigation';
import { IconDocLegal, IconProfileCompany } from '../../../foundation/icons/menus';
import { IlustrationGate } from '../../../foundation/illustrations/bitmaps';
import { mailSupport } from '../../../foundation/outsideLinks';
import { makeStyles, row } from '../../../foundation/theme';

/**
 * Only an undefined `failure` means that nothing went wrong. The gate passes an empty text for an
 * error without a message, so a mere truthiness check would show the preparations to a seller
 * whose profile was never loaded.
 */
type PrepareDataProps = {
  /** Why the profile could not be loaded: the seller may have a company after all. */
  failure?: string;
  /**
   * Called from the failure notice only. The gate passes the same load that it runs whenever it
   * gets the focus.
   */
  onRetry: () => void;
};

/** Where a seller without a company goes on, or signs out again. */
export function PrepareData({ failure, onRetry }: PrepareDataProps) {
  const styles = useStyles();
  // The insets are added to the padding of the content, not of the page, so the background reaches
  // the screen's edges. With a top inset of 44 the content starts at 68, and with a bottom inset
  // of 34 it ends 50 above the edge.
  const { top, bottom } = useInsets();
  // The link merely opens the question; SignOut closes it again through the same setter.
  const [isLeaving, setLeaving] = useState(false);
  return (
    <ScrollView
      bounces={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 16 }]}
    >
      {failure === undefined ? (
        <Preparations />
      ) : (
        <LoadFailure message={failure} onRetry={onRetry} style={styles.failure} />
      )}
      <LinkLine text="Ingin memakai akun lain?" link=" Keluar" onPress={() => setLeaving(true)} />
      <SignOut isOpen={isLeaving} setOpen={setLeaving} />
    </ScrollView>
  );
}

/** What to have at hand before the company's data are asked. */
function Preparations() {
  const styles = useStyles();
  // The wizard opens above the gate, which stays mounted below and loads the profile again once it
  // has the focus back.
  const nav = useNav();
  return (
    <>
      <Illustration source={IlustrationGate} width={260} height={170} />
      <Text role="heading" style={styles.title}>
        Persiapkan Data
      </Text>
      <Text style={styles.text}>
        Setelah akun Anda aktif, jangan lupa untuk melengkapi data toko/perusahaan agar dapat mulai
        berjualan.
      </Text>
      <Text style={styles.lead}>Yang perlu dipersiapkan antara lain:</Text>
      <Card icon={<IconDocLegal />} title="Dokumen Legalitas Perusahaan" text="KTP dan NPWP" />
      <Card
        icon={<IconProfileCompany />}
        title="Profil Toko atau Perusahaan"
        text="Nama Toko/Perusahaan, Tipe, dan Alamat"
      />
      <View style={styles.button}>
        <ButtonMain title="Selanjutnya" inverse onPress={() => nav.navigate('complete')} />
      </View>
      <LinkLine
        text="Punya pertanyaan atau butuh bantuan?"
        link=" Hubungi Kami"
        onPress={mailSupport}
      />
    </>
  );
}

/**
 * The column of texts takes the width that the icon leaves, so long texts wrap beside the icon.
 */
function Card({ icon, title, text }: { icon: ReactNode; title: string; text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {icon}
      <View style={styles.cardTexts}>
        <Text style={styles.cardTitle}>{title}</Text>
        <Text style={styles.cardText}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * `content` grows to at least the height of the page, which lets the automatic margin push the
 * button down on a tall screen; on a short one the margin shrinks to nothing and the page scrolls.
 * This works because Preparations returns a fragment: its parts are direct children of the content
 * and get its gap as well. `failure` fills the same free room to centre its notice.
 */
const useStyles = makeStyles((c, text, card) => ({
  page: {
    backgroundColor: c.container,
    backgroundImage: `linear-gradient(${c.containerMilky}, ${c.container} 60%)`,
  },
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 16 },
  failure: { flex: 1, justifyContent: 'center' },
  title: { ...text.bold20, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
  lead: { ...text.semiBold14, marginTop: 8 },
  card: { ...card, ...row, gap: 12, padding: 12 },
  cardTexts: { flex: 1, gap: 2 },
  cardTitle: text.semiBold14,
  cardText: { ...text.regular12, lineHeight: 18, color: c.textInactive },
  button: { marginTop: 'auto', paddingTop: 12 },
}));
