import { useRef, type ComponentRef } from 'react';
import { Image, ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { useInsets } from '../../components/base/useInsets';
import { ButtonMain } from '../../components/basic';
import { HeaderComponent } from '../../components/form';
import { FileSourceSheet } from '../../components/upload/FileSourceSheet';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { ImageLogoVorna, ImgBumn } from '../../foundation/images';
import { makeStyles } from '../../foundation/theme';
import { KeyboardRoom } from '../../platform/KeyboardRoom';
import { canGoOn } from './form/canGoOn';
import { keepEdits } from './form/keepEdits';
import type { WizardParams } from './form/openingForm';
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

/** A failure's text stays until it is closed: the button for the next try lies above it. */
const NOTICE_ROOM = 96;

/** A seller gives the company's data, which the marketplace verifies before anything can be sold. */
export function CompleteData({ route }: ScreenProps<'complete' | 'complete-data-company'>) {
  const { initial, type } = route.params ?? {};
  // Opened again in another way, it starts anew; what was entered is kept on the device.
  return <Wizard key={`${initial} ${type}`} initial={initial} type={type} />;
}

function Wizard(params: WizardParams) {
  const styles = useStyles();
  const nav = useNav();
  const { top, bottom } = useInsets();
  const { fontScale } = useWindowDimensions();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const { form, opened, edit, fill } = useCompletionForm(params);
  const photos = useFileChoice(edit);
  const check = useNibCheck(form.formNib.nib.value, edit);
  const { isSending, onSubmit } = useSubmit(form);
  useOpening((documents, user) =>
    fill((now) => keepEdits(opened, now, fromDocuments(now, documents, user))),
  );

  const show = (steps: boolean) => {
    edit((now) => ({ ...now, steps }));
    page.current?.scrollTo({ y: 0, animated: false });
  };
  return (
    <KeyboardRoom style={[styles.screen, { paddingTop: top }]}>
      <HeaderComponent nav={nav} title="Data Perusahaan" />
      <View style={styles.logos}>
        <ImageLogoVorna height={40} />
        <Image source={ImgBumn} style={styles.partner} resizeMode="contain" />
      </View>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          styles.content,
          { paddingBottom: bottom + NOTICE_ROOM * fontScale },
        ]}
      >
        <Text role="heading" style={styles.title}>
          Lengkapi Data Perusahaan
        </Text>
        <Progress isSecond={form.steps} />
        <RejectionBox />
        {form.steps ? (
          <ProfileCompany form={form} edit={edit} fill={fill} />
        ) : (
          <LegalityData form={form} edit={edit} photos={photos} check={check} />
        )}
        {form.steps && <ButtonMain inverse title="Sebelumnya" onPress={() => show(false)} />}
        <ButtonMain
          title={form.steps ? 'Kirim' : 'Selanjutnya'}
          disabled={!canGoOn(form)}
          isLoad={isSending}
          onPress={form.steps ? onSubmit : () => show(true)}
        />
      </ScrollView>
      <FileSourceSheet {...photos.sheet} />
      <ResultModal failure={check.failure} onCloseFailure={check.closeFailure} />
    </KeyboardRoom>
  );
}

const useStyles = makeStyles((c, text) => ({
  screen: { flex: 1, backgroundColor: c.container },
  logos: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  partner: { width: 90, height: 40 },
  content: { gap: 16, padding: 16 },
  title: text.bold18,
}));
