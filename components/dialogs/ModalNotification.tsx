import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { IconClose } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { ButtonMain } from '../buttons/ButtonMain';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { Presented } from '../presenter/Presented';

type ModalNotificationProps = {
  isVisible?: boolean;
  /** Without the row of the close icon; then only the two buttons can act. */
  headerOff?: boolean;
  onClose?: () => void;
  illustration?: ReactNode;
  mainText?: string;
  subText?: string;
  btnLeftTitle?: string;
  onLeftPress?: () => void;
  btnRightTitle?: string;
  onRightPress?: () => void;
  /** One above the other, the left one on top. */
  isBtnVertical?: boolean;
};

/** A notice that the seller has to answer: no gesture closes it. */
export function ModalNotification(props: ModalNotificationProps) {
  const { isVisible = false, headerOff = false, isBtnVertical = false, mainText } = props;
  const styles = useStyles();
  const { bottom } = useInsets();
  const share = !isBtnVertical && styles.share;
  return (
    <Presented visible={isVisible} style={styles.panel} label={mainText}>
      {!headerOff && (
        <ButtonIcon
          icon={<IconClose />}
          style={styles.close}
          onPress={props.onClose}
          label="Tutup"
        />
      )}
      <ScrollView
        style={styles.body}
        contentContainerStyle={[styles.content, headerOff && styles.top]}
      >
        {props.illustration}
        <Text role="heading" style={styles.title}>
          {mainText}
        </Text>
        <Text style={styles.text}>{props.subText}</Text>
      </ScrollView>
      <View
        style={[styles.buttons, isBtnVertical && styles.column, { paddingBottom: bottom + 16 }]}
      >
        <View style={share}>
          <ButtonMainLine title={props.btnLeftTitle} onPress={props.onLeftPress} />
        </View>
        <View style={share}>
          <ButtonMain title={props.btnRightTitle} onPress={props.onRightPress} />
        </View>
      </View>
    </Presented>
  );
}

const useStyles = makeStyles((c, text) => ({
  panel: { backgroundColor: c.container },
  close: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
  },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: 8 },
  top: { paddingTop: 24 },
  title: { ...text.semiBold16, paddingHorizontal: 16, textAlign: 'center' },
  text: {
    ...text.regular14,
    paddingHorizontal: 16,
    lineHeight: 21,
    textAlign: 'center',
    color: c.textInactive,
  },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 24 },
  column: { flexDirection: 'column' },
  share: { flex: 1 },
}));
