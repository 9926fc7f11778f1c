/*
 * Renders the two-page form in which a seller enters the company's data and hands it in. A single
 * form state from `useCompletionForm` is passed to the photo, licence-check and submit hooks and
 * to both pages, so turning the page loses no entry. The `steps` field decides which page shows.
 * The first missing field blocks the main button, and the footer gets its name.
 */
import { useRef, type ComponentRef } from 'react';
import { Image, Text, View, type ScrollView } from 'react-native';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { HeaderComponent } from '../../components/headers/HeaderComponent';
import { FormFoot } from '../../components/page/FormFoot';
import { Page } from '../../components/page/Page';
import { FileSourceSheet } from '../../components/upload/FileSourceSheet';
import { useNav } from '../../core/navigation/navigation';
import { ImageLogoVorna, ImgBumn } from '../../foundation/images';
import { lineBelow, makeStyles, row } from '../../foundation/theme';
import { firstMissing } from './form/firstMissing';
import { fromDocuments } from './form/sources';
import { LegalityData } from './pages/LegalityData';
import { ProfileCompany } from './pages/ProfileCompany';
import { Progress } from './parts/Progress';
import { RejectionBox } from './parts/RejectionBox';
import { ResultModal } from './parts/ResultModal';
import { useCompletionForm } from './wizard/useCompletionForm';
import { useFileChoice } from './wizard/useFileChoice';
import { useNibCheck } from './wizard/useNibCheck';
import { useOpening } from './wizard/useOpening';
import { useSubmit } from './wizard/useSubmit';

/**
 * A seller gives the company's data, which the marketplace verifies before anything can be sold.
 */
export function CompleteData() {
  const styles = useStyles();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const wizard = useCompletionForm();
  const { form, change } = wizard;
  const photos = useFileChoice(wizard);
  const check = useNibCheck(wizard);
  const { isSending, onSubmit } = useSubmit(form);
  // The callback converts the loaded documents and user with `fromDocuments` and gives the result
  // to `learn`. It sets no field itself, which leaves what the seller has typed to the wizard's
  // rules.
  useOpening((documents, user) => wizard.learn(fromDocuments(documents, user)));

  const isSecond = form.steps.value;
  // `undefined` means that nothing is missing; it alone enables the main button, on both pages.
  const missing = firstMissing(form);
  // The page is a form field rather than local state, so a draft saved with `steps` true can open
  // on the second page again. Both pages share one scroll view: without the jump to the top, the
  // second page would begin at the offset where the first was left.
  const show = (second: boolean) => {
    change('steps', second);
    page.current?.scrollTo({ y: 0, animated: false });
  };
  return (
    <Page
      ref={page}
      white
      header={<Header />}
      contentStyle={styles.content}
      footer={
        <FormFoot missing={missing?.name} showMissing={() => missing && wizard.show(missing.field)}>
          {isSecond && <ButtonMain inverse title="Sebelumnya" onPress={() => show(false)} />}
          <ButtonMain
            title={isSecond ? 'Kirim' : 'Selanjutnya'}
            disabled={missing !== undefined}
            isLoad={isSending}
            onPress={isSecond ? onSubmit : () => show(true)}
          />
        </FormFoot>
      }
    >
      <Text role="heading" style={styles.title}>
        Lengkapi Data Perusahaan
      </Text>
      <Progress isSecond={isSecond} />
      <RejectionBox />
      {isSecond ? (
        <ProfileCompany wizard={wizard} />
      ) : (
        <LegalityData wizard={wizard} photos={photos} check={check} />
      )}
      <FileSourceSheet {...photos.sheet} />
      <ResultModal failure={check.failure} onCloseFailure={check.closeFailure} />
    </Page>
  );
}

function Header() {
  const styles = useStyles();
  const nav = useNav();
  return (
    <>
      <HeaderComponent nav={nav} title="Data Perusahaan" />
      <View style={styles.logos}>
        <ImageLogoVorna height={28} />
        <Image source={ImgBumn} style={styles.partner} resizeMode="contain" />
      </View>
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  logos: {
    ...row,
    ...lineBelow(c),
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  partner: { width: 64, height: 28 },
  content: { gap: 16, paddingTop: 12 },
  title: text.bold16,
}));
