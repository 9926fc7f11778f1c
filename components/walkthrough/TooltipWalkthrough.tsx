import { useRef, type ReactNode } from 'react';
import {
  ScrollView,
  Text,
  View,
  type HostInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { infoSaldoRefund } from '../../foundation/outsideLinks';
import { makeStyles, outlined, palettes, row } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { TextLink } from '../base/TextLink';
import { ButtonMain } from '../buttons/ButtonMain';
import { ButtonText } from '../buttons/ButtonText';
import { Spotlight } from './Spotlight';

export type TooltipWalkthroughProps = {
  /** What the bubble points at. */
  children?: ReactNode;
  visible?: boolean;
  /** "top" or "bottom" of the target; the roomier side when left out. */
  placement?: string;
  /** Above the title. */
  titleCustom?: ReactNode;
  title?: string;
  description?: string;
  /** A link after the description. It leads to the article on withdrawing income. */
  descLink?: string;
  /** Makes it one step of a walkthrough, with a counter. */
  maxStep?: number;
  /** Counted from 1. */
  currentStep?: number;
  first?: boolean;
  /** The last step: its button calls `onDone`. */
  end?: boolean;
  useMoreMargin?: boolean;
  onSkip?: () => void;
  onPrevious?: () => void;
  onNext?: () => void;
  onDone?: () => void;
  titleClose?: string;
  /** Called by the button of a single hint and by a tap beside any bubble. */
  onClose?: () => void;
  customBtnTitle?: string;
  withoutButton?: boolean;
  /** Replaces the style of the bubble's content. */
  customStyle?: StyleProp<ViewStyle>;
  /** Of the bubble, to shift it. */
  tooltipStyle?: StyleProp<ViewStyle>;
  /** Points at `subContainer` and leaves the children out. */
  isHide?: boolean;
  subContainer?: ReactNode;
};

const HINT_WIDTH = 277;

/** Explains one element of a screen. The screen shows, hides and moves it on. */
export function TooltipWalkthrough(props: TooltipWalkthroughProps) {
  const { visible = false, isHide = false, maxStep } = props;
  const target = useRef<HostInstance>(null);
  return (
    <View ref={target} collapsable={false}>
      {isHide ? props.subContainer : props.children}
      <Spotlight
        visible={visible}
        label={props.title}
        target={target}
        placement={props.placement}
        maxWidth={maxStep === undefined ? HINT_WIDTH : undefined}
        style={props.tooltipStyle}
        onPressBeside={props.onClose}
      >
        <Bubble {...props} />
      </Spotlight>
    </View>
  );
}

function Bubble(props: TooltipWalkthroughProps) {
  const { title, description, descLink } = props;
  const styles = useStyles();
  return (
    <View style={props.customStyle ?? styles.content}>
      <ScrollView style={styles.texts}>
        {props.titleCustom}
        {Boolean(title) && <Text style={styles.title}>{title}</Text>}
        {(Boolean(description) || Boolean(descLink)) && (
          <Text style={styles.description}>
            {description}
            {Boolean(descLink) && (
              <TextLink style={styles.link} onPress={infoSaldoRefund}>
                {` ${descLink}`}
              </TextLink>
            )}
          </Text>
        )}
      </ScrollView>
      <BubbleFooter {...props} />
    </View>
  );
}

/** The steps' counter and buttons, or the one button of a single hint. */
function BubbleFooter(props: TooltipWalkthroughProps) {
  const { maxStep, first = false, end = false, onSkip, onPrevious } = props;
  const styles = useStyles();
  const small = { customStylesTouchable: styles.ownWidth, customStylesTitle: styles.label };
  if (!maxStep) {
    if (props.withoutButton) return null;
    return (
      <View style={[styles.row, styles.end]}>
        <QuickPresses name="walkthrough">
          <ButtonMain {...small} title={props.customBtnTitle || 'Tutup'} onPress={props.onClose} />
        </QuickPresses>
      </View>
    );
  }
  return (
    <View style={[styles.row, (first || props.useMoreMargin) && styles.more]}>
      <Text style={styles.counter}>{`${props.currentStep ?? ''}/${maxStep}`}</Text>
      <View style={styles.buttons}>
        {onSkip && <ButtonText title="Lewati" onPress={onSkip} style={styles.skip} />}
        <QuickPresses name="walkthrough">
          {onPrevious && !first && (
            <ButtonMain
              {...small}
              title="Sebelumnya"
              onPress={onPrevious}
              customStylesBtn={styles.previous}
              customStylesTitle={[styles.label, styles.previousLabel]}
            />
          )}
          <ButtonMain
            {...small}
            title={end ? 'Selesai' : props.titleClose || 'Selanjutnya'}
            onPress={end ? props.onDone : props.onNext}
          />
        </QuickPresses>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  content: { flexShrink: 1, padding: 12, borderRadius: 8, backgroundColor: c.container },
  texts: { flexGrow: 0, flexShrink: 1 },
  title: { ...text.medium14, marginBottom: 4 },
  description: { ...text.regular12, lineHeight: 18 },
  link: { color: c.textHighlight ?? palettes.default.textHighlight },
  row: { ...row, gap: 8, marginTop: 12 },
  end: { justifyContent: 'flex-end' },
  more: { marginBottom: 8 },
  counter: { ...text.regular12, color: c.textInactive },
  buttons: { ...row, flexWrap: 'wrap', justifyContent: 'flex-end', flex: 1, gap: 8 },
  ownWidth: { flexGrow: 0, flexBasis: 'auto' },
  label: { fontSize: 12 },
  skip: { paddingVertical: 12, fontSize: 12 },
  previous: { ...outlined(c), backgroundColor: c.container },
  previousLabel: { color: c.text },
}));
