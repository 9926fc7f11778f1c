/*
 * Shows the seller a text that awaits agreement, with a box to tick and a button that sends the
 * agreement. pendingText picks the text from the status, agreement builds the matching request,
 * and agree sends it and then has the status read again. A new status in which the terms are
 * agreed to turns the sheet to the privacy policy, which goes the same path. Document scrolls the
 * text and offers a jump to its end.
 */
import { useRef, useState } from 'react';
import {
  ScrollView,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
} from 'react-native';
import { getTNCStatus, getTNCStatusReset } from '../../core/session/terms';
import { useAppDispatch } from '../../core/state/appState';
import { lookFor } from '../../core/state/makeSure';
import { lacksPlainSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { useChange } from '../../core/state/useChange';
import { showSnackbar } from '../../foundation/notices';
import { makeStyles, ubuntu, useRoom } from '../../foundation/theme';
import type { TncStatus } from '../../services/types/terms';
import { USER } from '../../services/user';
import { later } from '../base/Late';
import { ButtonFloat } from '../buttons/ButtonFloat';
import { ButtonMain } from '../buttons/ButtonMain';
import { Checkbox } from '../choices/Checkbox';
import { Sheet } from '../sheets/Sheet';

// Reading HTML takes more code than the rest of the sheet, which few starts show.
const Html = later(async () => (await import('../html/Html')).Html);

type ModalTNCProps = {
  visible: boolean;
  /** What the seller has agreed to, with the texts. */
  status: TncStatus;
  onBackdropPress?: () => void;
  onAgree?: () => void;
  /** The window is wider than high. */
  height?: boolean;
};

/** The terms come first, then the privacy policy. */
function pendingText({ is_tnc_agree, tnc_content, privacy_policy_content }: TncStatus) {
  return is_tnc_agree
    ? { title: 'Kebijakan Privasi', subtitle: '', text: privacy_policy_content }
    : { title: 'Syarat & Ketentuan Baru', subtitle: 'Vorna UMKM', text: tnc_content };
}

/**
 * The policy's version goes along in both cases, that of the terms only while these are what is
 * agreed to. A missing text gives empty strings, so the fields are sent all the same.
 */
function agreement(status: TncStatus) {
  const privacy_policy_version = status.privacy_policy_content?.version ?? '';
  const type = pendingText(status).text?.type ?? '';
  const body = { is_agree: true, privacy_policy_version, type };
  if (status.is_tnc_agree) return body;
  return { ...body, tnc_version: status.tnc_content?.version ?? '' };
}

/** Asks for the agreement to new terms. There is no way around it. */
export function ModalTNC(props: ModalTNCProps) {
  const { visible, status, onBackdropPress, onAgree, height: isLandscape = false } = props;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const window = useRoom();
  const [isTicked, setTicked] = useState(false);
  const { isBusy, change } = useChange();
  const { title, subtitle, text } = pendingText(status);
  // For a window 800 high the sheet is 720 and the text gets 0.7 of that, 504. In landscape, with
  // a height of 400, the text gets 0.35 of 360, which is 126.
  const sheetHeight = window.height * 0.9;

  async function agree() {
    const outcome = await change({
      about: title,
      name: `Persetujuan ${title}`,
      where: 'Buka kembali aplikasi',
      send: () => ask(() => USER.postTNCAgree(agreement(status))),
      // Reads the status anew and looks at the flag of the text that was shown: the policy's if
      // the terms were agreed to before, else that of the terms.
      isDone: () =>
        lookFor(ask(USER.getTNCStatus, lacksPlainSuccess), (now) =>
          status.is_tnc_agree ? now?.is_privacy_policy_agree : now?.is_tnc_agree,
        ),
    });
    if (outcome.end === 'outdated') return;
    if (!outcome.ok) {
      if (outcome.isAway) return;
      showSnackbar({ text: outcome.message, action: { text: 'Tutup' } });
      return;
    }
    // The order is reset, onAgree, then the new read. onAgree doesn't wait for that read, so it
    // can't count on the new status.
    dispatch(getTNCStatusReset());
    onAgree?.();
    await dispatch(getTNCStatus());
  }

  return (
    <Sheet
      visible={visible}
      onBackdrop={onBackdropPress}
      onBack={onBackdropPress}
      scrolls={false}
      height={sheetHeight}
      label={title}
      header={
        <>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.title}>{subtitle}</Text>
        </>
      }
      footer={
        <ButtonMain
          title="Setuju"
          disabled={!isTicked}
          isLoad={isBusy}
          onPress={() => void agree()}
        />
      }
    >
      <View style={[styles.document, { height: sheetHeight * (isLandscape ? 0.35 : 0.7) }]}>
        <Document key={title} html={text?.content} />
      </View>
      <Checkbox
        value={isTicked}
        onChangeValue={setTicked}
        isTNC={!status.is_tnc_agree}
        style={styles.consent}
      />
    </Sheet>
  );
}

/**
 * The sheet gives it the title as key, so another text starts at its top and without the button.
 */
function Document({ html = '' }: { html?: string }) {
  const styles = useStyles();
  const scroll = useRef<ScrollViewInstance>(null);
  const [hasMore, setHasMore] = useState(false);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The last 20 points count as the end: with a view of 500 and a content of 1500, an offset of
    // 980 is enough.
    const isAtEnd = layoutMeasurement.height + contentOffset.y >= contentSize.height - 20;
    // In that same text the button stays hidden at an offset of 150, shows at 300 and goes again
    // from 980 on.
    setHasMore(contentOffset.y > 200 && !isAtEnd);
  };
  const goDown = () => {
    // Hidden at once, as the throttled scroll events would take it away late.
    setHasMore(false);
    scroll.current?.scrollToEnd({ animated: true });
  };
  return (
    <>
      <ScrollView
        ref={scroll}
        scrollEventThrottle={400}
        onScroll={onScroll}
        contentContainerStyle={styles.content}
      >
        <Html html={html} textStyle={styles.text} />
      </ScrollView>
      <ButtonFloat title="Turun Ke Bawah ⬇" isVisible={hasMore} onPress={goDown} />
    </>
  );
}

const useStyles = makeStyles((c) => ({
  title: { fontFamily: ubuntu.bold, fontSize: 18, textAlign: 'center', color: c.text },
  // Where the screen is low the text gives way to the box under it.
  document: { flexShrink: 1 },
  content: { padding: 16 },
  text: { fontFamily: ubuntu.regular, fontSize: 14, lineHeight: 21, textAlign: 'justify' },
  consent: { paddingHorizontal: 16, paddingVertical: 12 },
}));
