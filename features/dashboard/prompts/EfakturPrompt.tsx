/*
 * Offers e-Faktur in a sheet and limits how often it comes back. Each load of the whitelist runs a
 * chain: the feature flag and the right of use, then the certificate, then the record of earlier
 * dismissals on the device. Swiping, the back button and both buttons of the sheet go through
 * dismiss, which raises the kept count and notes the time for the next check to read.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { WrapperModalSwipe } from '../../../components/sheets/WrapperModalSwipe';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { getCachedData, setCachedData } from '../../../foundation/deviceStorage';
import { IconGeneralDocument } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import { hasMembers } from '../../../foundation/values';
import { getSertel } from '../../tax/actions';
import { selectMayUseEfaktur } from '../../tax/selectors';

const DISMISSALS = 'efaktur-flagging';
const MOST_DISMISSALS = 3;
/**
 * Seven days of 86,400 seconds; now() and the kept date are in seconds too, not milliseconds.
 */
const WEEK_S = 604_800;

type Dismissals = { count: number; date: number };

const now = () => Math.floor(Date.now() / 1000);

/** Offers automatic tax invoices to a seller who could use them but has no certificate yet. */
export function useEfakturPrompt(whitelistLoads: number, isBankPromptVisible: boolean) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const mayUse = useAppSelector(selectMayUseEfaktur);
  const [isDue, setDue] = useState(false);

  // As an effect event it sees the latest right of use and bank prompt without depending on them,
  // so a change in those alone doesn't check again.
  const check = useEffectEvent(() => {
    if (!FEATURE_FLAG.EFAKTUR || !mayUse) return;
    const offer = () =>
      getCachedData({
        key: DISMISSALS,
        onSuccess: (text) => {
          const { count, date }: Dismissals = JSON.parse(text);
          // Both limits must hold: 2 dismissals and 8 days (691,200 s) pass, 3 dismissals fail
          // after however long, and 1 dismissal a day ago fails on the time.
          const isRested = count < MOST_DISMISSALS && now() - date >= WEEK_S;
          if (isRested && !isBankPromptVisible) setDue(true);
        },
        onError: (failure) => failure === 'empty' && setDue(true),
      });
    void dispatch(
      getSertel((certificate) => {
        if (!hasMembers(certificate)) void offer();
      }),
    );
  });
  useEffect(() => {
    // Zero means that the list hasn't loaded yet, so there is nothing to decide on.
    if (whitelistLoads > 0) check();
  }, [whitelistLoads]);

  // Accepting is counted like a dismissal, so a seller who opens the form and leaves it isn't
  // asked again for a week.
  const dismiss = (next?: 'tax-invoice') => {
    setDue(false);
    const keep = (count: number) =>
      void setCachedData({ key: DISMISSALS, value: { count, date: now() } });
    void getCachedData({
      key: DISMISSALS,
      onSuccess: (text) => keep((JSON.parse(text) as Dismissals).count + 1),
      onError: () => keep(1),
    });
    if (next) nav.navigate(next);
  };
  return { isVisible: usePromptQueue(isDue), dismiss };
}

export function EfakturPrompt({ isVisible, dismiss }: ReturnType<typeof useEfakturPrompt>) {
  const styles = useStyles();
  // Called without an argument: whatever a callback passes along would otherwise arrive as next
  // and be navigated to.
  const later = () => dismiss();
  return (
    <WrapperModalSwipe
      visible={isVisible}
      height={380}
      hideFooter
      onSwipeComplete={later}
      onBackButtonPress={later}
      label={TITLE}
    >
      <View style={styles.body}>
        <IconGeneralDocument width={300} height={180} />
        <MessageTexts title={TITLE} textStyle={styles.text}>
          Unggah sertifikat elektronik dan dapatkan Nomor Seri Faktur Pajak (NSFP) untuk pembuatan
          E-Faktur Pajak.
        </MessageTexts>
        <View style={styles.buttons}>
          <ButtonMain inverse title="Nanti Saja" onPress={later} />
          <ButtonMain title="Aktifkan E-Faktur" onPress={() => dismiss('tax-invoice')} />
        </View>
      </View>
    </WrapperModalSwipe>
  );
}

/**
 * Declared below its use, which works because the component reads it only when it renders.
 */
const TITLE = 'Buat E-Faktur Otomatis di Vorna';

const useStyles = makeStyles((_, text) => ({
  body: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  text: { ...text.regular12, lineHeight: 18 },
  buttons: { flexDirection: 'row', gap: 12, width: '100%', paddingTop: 8 },
}));
