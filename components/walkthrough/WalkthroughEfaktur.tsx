/*
 * Wraps a part of a screen and, while `visible`, explains it in a bubble with one button back and
 * one onward. It keeps no step of its own: the step number picks labels and callbacks, and the
 * caller answers a press by changing the props. The wrapping view's ref goes to `Spotlight` as the
 * target to point at.
 */
import { useRef, type ReactNode } from 'react';
import { ScrollView, View, type HostInstance, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { colors, VornaText } from '../../kit';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { Press } from '../base/Press';
import { ButtonMain } from '../buttons/ButtonMain';
import { Spotlight } from './Spotlight';

type WalkthroughEfakturProps = {
  visible: boolean;
  description: string;
  /** What the bubble shows above. */
  children?: ReactNode;
  /**
   * Also called by "Selesai" on step 5. There is no separate callback for the end, so the caller
   * has to tell from its own step that the walkthrough is over.
   */
  onNext: () => void;
  /** Of five: the first offers to skip them all, the last ends them. */
  walkthroughStep?: number;
  action: { onSkipWalkthrough: () => void; onPrevWalkthrough: () => void };
  parentWrapperStyle?: StyleProp<ViewStyle>;
};

/** One step of the walkthrough that explains the serial numbers of tax invoices. */
export function WalkthroughEfaktur(props: WalkthroughEfakturProps) {
  const { visible, description, onNext, walkthroughStep, action } = props;
  const styles = useStyles();
  const target = useRef<HostInstance>(null);
  // Without a step number this is false, so the bubble shows "Sebelumnya" and "Lanjutkan" and its
  // back button calls `onPrevWalkthrough`.
  const isFirst = walkthroughStep === 1;
  const back = (
    <Press
      style={styles.back}
      onPress={isFirst ? action.onSkipWalkthrough : action.onPrevWalkthrough}
    >
      <VornaText variant="CaptionLargeSemibold" style={{ color: colors.secondary200 }}>
        {isFirst ? 'Lewati' : 'Sebelumnya'}
      </VornaText>
    </Press>
  );
  // `collapsable={false}` keeps Android from flattening this view away, which would leave the ref
  // nothing to measure.
  return (
    <View ref={target} collapsable={false} style={props.parentWrapperStyle}>
      {props.children}
      <Spotlight visible={visible} label="Panduan E-Faktur" target={target} placement="top">
        <View style={styles.bubble}>
          <ScrollView style={styles.text}>
            <VornaText variant="BodySmallRegular">{description}</VornaText>
          </ScrollView>
          <View style={styles.buttons}>
            {/* Who steps back in a hurry doesn't skip them all. */}
            {isFirst ? back : <QuickPresses name="walkthrough">{back}</QuickPresses>}
            <QuickPresses name="walkthrough">
              <ButtonMain
                title={walkthroughStep === 5 ? 'Selesai' : 'Lanjutkan'}
                customStylesTouchable={styles.ownWidth}
                onPress={onNext}
              />
            </QuickPresses>
          </View>
        </View>
      </Spotlight>
    </View>
  );
}

/**
 * Only the text shrinks when the bubble is short of height: it scrolls while the buttons keep
 * their full size. Its `flexGrow: 0` stops a short text from stretching the bubble.
 */
const useStyles = makeStyles((c) => ({
  bubble: { flexShrink: 1, padding: 12, borderRadius: 8, backgroundColor: c.container },
  text: { flexGrow: 0, flexShrink: 1 },
  buttons: { ...row, justifyContent: 'flex-end', gap: 8, marginTop: 12 },
  back: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12 },
  ownWidth: { flexGrow: 0, flexBasis: 'auto' },
}));
