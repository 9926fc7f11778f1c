/*
 * Draws the bottom row of a walkthrough bubble in one of two forms, chosen by whether there is a
 * number of steps. A single hint gets one closing button or nothing; a tour gets its counter and
 * the buttons for moving through it. It keeps no state: the owner holds the current step and
 * changes it through the callbacks.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { ButtonText } from '../buttons/ButtonText';
import type { TooltipWalkthroughProps } from './TooltipWalkthrough';

/** The steps' counter and buttons, or the one button of a single hint. */
export function BubbleFooter(props: TooltipWalkthroughProps) {
  const { maxStep, first = false, end = false, onSkip, onPrevious } = props;
  const styles = useStyles();
  // Spread first on each button, so a later prop replaces its counterpart whole. That is why
  // “Sebelumnya” lists the label style again beside its own.
  const small = { customStylesTouchable: styles.ownWidth, customStylesTitle: styles.label };
  // A maxStep of 0 counts as a single hint too. withoutButton is looked at only in this form.
  if (!maxStep) {
    if (props.withoutButton) return null;
    return (
      <View style={[styles.row, styles.end]}>
        <ButtonMain {...small} title={props.customBtnTitle || 'Tutup'} onPress={props.onClose} />
      </View>
    );
  }
  // Step 2 of 5 reads “2/5”; without a current step only “/5” remains. On the last step `end` wins
  // over titleClose and sends the press to onDone instead of onNext.
  return (
    <View style={[styles.row, (first || props.useMoreMargin) && styles.more]}>
      <Text style={styles.counter}>{`${props.currentStep ?? ''}/${maxStep}`}</Text>
      <View style={styles.buttons}>
        {onSkip && <ButtonText title="Lewati" onPress={onSkip} style={styles.skip} />}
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
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  end: { justifyContent: 'flex-end' },
  more: { marginBottom: 8 },
  counter: { ...text.regular12, color: c.textInactive },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    flex: 1,
    gap: 8,
  },
  ownWidth: { flexGrow: 0, flexBasis: 'auto' },
  label: { fontSize: 12 },
  skip: { paddingVertical: 12, fontSize: 12 },
  previous: { borderWidth: 1, borderColor: c.border, backgroundColor: c.container },
  previousLabel: { color: c.text },
}));
