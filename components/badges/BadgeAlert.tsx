/*
 * Builds a banner from three tables keyed by `type`: the heading, the caption's segments and an
 * optional action below them. Most actions navigate, but two stay inside: "suspend" unfolds its
 * caption and "order-limit" opens a dialog. Both of those states are local, so a remounted banner
 * starts folded and with the dialog closed.
 */
import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { selectUser } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { mailSupport } from '../../foundation/outsideLinks';
import { VornaText } from '../../kit/VornaText';
import { VornaAnchorText } from '../../kit/link/VornaAnchorText';
import { colors } from '../../kit/theme';
import { config } from '../../platform/app/config';
import { Gap } from '../base/Gap';
import { ModalOrderLimit } from '../dialogs/ModalOrderLimit';
import { NoticeBox } from './NoticeBox';
import {
  ACTION,
  CAPTION,
  TITLE,
  type BadgeAlertSegment,
  type BadgeAlertType,
  type NoticeNav,
} from './badgeAlertTexts';

type BadgeAlertProps = {
  type?: BadgeAlertType;
  /** Of "default" and "rejected"; the others have their own. */
  title?: string;
  /** The text of "default", the reason of "rejected". */
  description?: string;
  /**
   * Without it the links are still drawn, but pressing one that should open a screen does nothing.
   */
  navigation?: NoticeNav;
  withoutIcon?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** A banner about something that holds the seller up, with the way to settle it. */
export function BadgeAlert(props: BadgeAlertProps) {
  const { type = 'default', title, description, navigation } = props;
  const user = useAppSelector(selectUser);
  // Lifts the three-line limit of "suspend", and also brings in the support address, which the end
  // of that caption leads up to.
  const [isExpanded, setExpanded] = useState(false);
  const [isExplained, setExplained] = useState(false);
  // `ACTION` hands this to "suspend" and "order-limit" alone, so the second branch stands for
  // "order-limit" even though it names no type.
  const act = () => (type === 'suspend' ? setExpanded(!isExpanded) : setExplained(true));
  const heading = TITLE(title)[type];
  // Undefined for "default" and "seller-uncomplete", which have no entry; no link is drawn below
  // the caption then.
  const action = ACTION(navigation, act, isExpanded)[type];
  return (
    <>
      <NoticeBox
        icon={props.withoutIcon ? null : undefined}
        style={[styles.banner, props.customContainerStyle]}
      >
        {Boolean(heading) && <VornaText variant="BodySmallBold">{heading}</VornaText>}
        <Gap vertical={4} />
        <VornaText
          variant="CaptionLargeRegular"
          numberOfLines={type === 'suspend' && !isExpanded ? 3 : undefined}
        >
          {CAPTION(user, description, navigation)[type].map((segment, index) => (
            <Segment key={index} {...segment} />
          ))}
        </VornaText>
        {isExpanded && (
          <VornaAnchorText size="sm" label={config('SUPPORT_EMAIL')} onPress={mailSupport} />
        )}
        {action && <VornaAnchorText size="sm" label={action.label} onPress={action.onPress} />}
      </NoticeBox>
      <ModalOrderLimit visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

/**
 * Drawn inside the caption's text, so the segments run on as one paragraph and count together
 * towards its line limit. Only the link kind carries `onPress`, which is why it is told apart
 * first.
 */
function Segment(segment: BadgeAlertSegment) {
  if (segment.type === 'link') {
    return (
      <VornaText
        role="link"
        variant="CaptionLargeBold"
        style={{ color: colors.primary500 }}
        onPress={segment.onPress}
      >
        {segment.text}
      </VornaText>
    );
  }
  const variant = segment.type === 'bold' ? 'CaptionLargeBold' : 'CaptionLargeRegular';
  return <VornaText variant={variant}>{segment.text}</VornaText>;
}

const styles = StyleSheet.create({ banner: { marginHorizontal: 16, marginBottom: 16 } });
