/*
 * Shows full-page messages in place of the orders when the seller still lacks documents or access,
 * or has to wait for an answer. The exported components choose picture, words and way out, and all
 * of them hand these to the private `Notice`, which does the layout. Only the request for access
 * keeps state: whether its form is open. It reports back through `reload`, so that the page can
 * move on to another message.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, View, type ImageSourcePropType } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { TextLink } from '../../../components/base/TextLink';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { ModalApplyWhitelist } from '../../../components/loans/ModalApplyWhitelist';
import { useFinancePage } from '../../../components/loans/useFinancePage';
import { useNav } from '../../../core/navigation/navigation';
import { ImageNonWhitelist, ImagePoBefore, ImagePoSubmitted } from '../../../foundation/images';
import { makeStyles, openSans } from '../../../foundation/theme';
import type { UserData } from '../../../services/types/user';

/** `page` is the feature's name. */
export function IncompleteDocument({ page }: { page: string }) {
  const styles = useStyles();
  const nav = useNav();
  // The link in the text leads to the finance page with the requirements, while the button goes to
  // the seller's own documents.
  const openFinancePage = useFinancePage();
  return (
    <Notice
      picture={ImagePoBefore}
      title={`Oops, Anda belum melengkapi dokumen pendukung untuk menggunakan ${page}!`}
      text={
        <>
          {'Silakan lengkapi persyaratan dokumen untuk dapat menggunakan fitur ini. '}
          {'Klik di sini untuk melihat persyaratan dokumen: '}
          <TextLink style={styles.link} onPress={openFinancePage}>
            Lihat Selengkapnya.
          </TextLink>
        </>
      }
      button="Lengkapi Dokumen"
      onPress={() => nav.navigate('document')}
    />
  );
}

/** The marketplace looks at the documents, or at the request for access. */
export function InreviewDocument({ isRequestAccess = false }: { isRequestAccess?: boolean }) {
  // Title and text are chosen as a pair, so the words of the two waits can't get mixed.
  const [title, text] = isRequestAccess
    ? [
        'Proses Pengajuan Akses PO Financing Sedang Dalam Pengajuan',
        'Silakan tunggu 1x24 jam, untuk informasi lebih lanjut silahkan hubungi Admin terkait.',
      ]
    : [
        'Validasi dokumen Anda \nsedang diproses',
        'Proses validasi dokumen akan memakan waktu sampai 3 hari kerja, mohon menunggu!',
      ];
  // No button here: the seller can only wait.
  return <Notice picture={ImagePoSubmitted} title={title} text={text} />;
}

/** The seller has no access yet, or none any more. `reload` follows each way out of the request. */
export function RequestPoFinancing({ data, reload }: { data: UserData; reload: () => void }) {
  const [isAsking, setAsking] = useState(false);
  // The modal has this one callback for leaving, so the access is loaded again even when nothing
  // was sent. The form is closed first, because the reload may replace this whole notice.
  const close = () => {
    setAsking(false);
    reload();
  };
  return (
    <>
      <Notice
        picture={ImageNonWhitelist}
        title="Maaf, Anda belum mendapat akses ke halaman PO Financing!"
        text="Silakan ajukan terlebih dahulu untuk dapat menggunakan fitur ini."
        button="Ajukan Akses PO Financing"
        onPress={() => setAsking(true)}
      />
      <ModalApplyWhitelist visible={isAsking} onBackdropPress={close} data={data} />
    </>
  );
}

type NoticeProps = {
  picture: ImageSourcePropType;
  title: string;
  /**
   * A node rather than a string, since `IncompleteDocument` puts a link inside its sentence.
   */
  text: ReactNode;
  /**
   * Left out, it drops the button altogether, and `onPress` then has no effect.
   */
  button?: string;
  onPress?: () => void;
};

/**
 * Scrolls, so that a long message and its button stay reachable on a low screen.
 */
function Notice({ picture, title, text, button, onPress }: NoticeProps) {
  const styles = useStyles();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Illustration source={picture} width={250} height={150} />
      <MessageTexts title={title} textStyle={styles.text}>
        {text}
      </MessageTexts>
      {button !== undefined && (
        <View style={styles.button}>
          <ButtonMain title={button} onPress={onPress} />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * The button's box takes 70% of the width, as the content is centred and wouldn't stretch it.
 */
const useStyles = makeStyles((c) => ({
  content: { alignItems: 'center', gap: 12, padding: 16 },
  text: { color: c.textAshen },
  link: { fontFamily: openSans.bold, color: c.secondary },
  button: { flexDirection: 'row', width: '70%', marginTop: 8 },
}));
