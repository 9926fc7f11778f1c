/*
 * Lays out the page for a seller whose e-Faktur isn't active. The certificate in the store is
 * turned into a stage, and that one stage then decides the picture, the title, the subtitle, the
 * rejection notice and the buttons, so they can't disagree. The view store adds the day of
 * processing, which only some subtitles use. The texts scroll, while the buttons and the link to
 * the questions stay in a foot below them.
 */
import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { useKeptFoot } from '../../../components/notices/foot';
import { PageEnd } from '../../../components/page/pageEnd';
import { useIsCovered } from '../../../core/navigation/useIsCovered';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { formatDate } from '../../../foundation/dates';
import { ImageEmptyCertificate } from '../../../foundation/images';
import { VornaAlert } from '../../../kit';
import { Backdrop } from '../screen/Backdrop';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { ActivationButtons } from './ActivationButtons';
import { Benefits } from './Benefits';
import { Logos, Title } from './Heading';
import { QuestionsLink } from './Questions';
import { pictureOf, stageOf, type Stage } from './stage';

function subtitleOf({ info }: Stage, processDate: number | null) {
  // Only an info that has a data member gets the date; the others show their subtitle unchanged,
  // or none if they lack one.
  if (!('data' in info)) return 'subtitle' in info ? info.subtitle : undefined;
  // Without a day the sentence ends before it.
  if (processDate === null) return info.subtitle.split('\n')[0];
  // The date is joined on directly, so the text must bring its own trailing space. With
  // "Sent.\nChecked by " and a date, the second line ends in that date and a full stop; with null
  // only "Sent." is left.
  return info.subtitle + formatDate(processDate, 'DD MMM Y HH:mm.');
}

/** What a seller without an active certificate sees: how to get one, or how far it is. */
export function Activation({ action, view }: TaxInvoice) {
  const certificate = useAppSelector(({ tax }) => tax.sertel.data);
  const processDate = useViewStore(view, (state) => state.processDate);
  // The foot's padding is 8 more than what the page end asks for: 34 there gives 42 here.
  const paddingBottom = use(PageEnd) + 8;
  const measure = useKeptFoot({ isOff: useIsCovered() });
  const stage = stageOf(certificate);
  const picture = pictureOf(stage);
  return (
    <Backdrop source={ImageEmptyCertificate} style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Logos />
        {picture !== undefined && <Illustration source={picture} height={180} />}
        <Title title={stage.info.title} subtitle={subtitleOf(stage, processDate)} />
        {stage.isRejected && (
          <VornaAlert variant="warning" description={certificate.status_efaktur_message} />
        )}
        <Benefits />
      </ScrollView>
      <View style={[styles.foot, { paddingBottom }]} onLayout={measure}>
        <ActivationButtons action={action} view={view} stage={stage} />
        <QuestionsLink onPress={action.toggleModalQnA} />
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16 },
  foot: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
});
