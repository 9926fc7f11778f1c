import { useRef, type ReactNode } from 'react';
import {
  ActivityIndicator,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { IconLine } from '../../foundation/icons';
import { makeStyles, useColors } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { ButtonMain } from '../buttons/ButtonMain';
import { Presented } from '../presenter/Presented';
import { SheetScroll } from '../presenter/SheetScroll';

export type WrapperModalSwipeProps = {
  visible?: boolean;
  children?: ReactNode;
  /** The window's height less 80 when left out. */
  height?: number;
  onBackdropPress?: () => void;
  onSwipeComplete?: () => void;
  onBackButtonPress?: () => void;
  hideFooter?: boolean;
  titleButton?: string;
  onButtonPress?: () => void;
  disabledButton?: boolean;
  withButtonLine?: boolean;
  titleButtonLine?: string;
  onButtonLinePress?: () => void;
  /** A spinner after the children. */
  isLoading?: boolean;
  /** Called on every scroll event near the end: ignore it while a page loads. */
  onBottomReached?: () => void;
  /** Over another sheet: the page isn't darkened twice. */
  nested?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
  styleContent?: StyleProp<ViewStyle>;
  /** What a screen reader calls the sheet. */
  label?: string;
  testID?: string;
};

/** The app's bottom sheet. It closes only through the callbacks that the caller gives. */
export function WrapperModalSwipe(props: WrapperModalSwipeProps) {
  const { visible = false, hideFooter = false, nested = false, children } = props;
  const styles = useStyles();
  const window = useWindowDimensions();
  const height = props.height ?? window.height - 80;
  return (
    <Presented
      visible={visible}
      dim={nested ? 0 : 0.7}
      onBackdrop={props.onBackdropPress}
      onSwipe={props.onSwipeComplete}
      onBack={props.onBackButtonPress}
      style={[styles.sheet, { height }, props.styleContainer, props.styleContent]}
      label={props.label}
      testID={props.testID}
    >
      <View style={styles.line}>
        <IconLine />
      </View>
      <Body isLoading={props.isLoading} isLast={hideFooter} onBottomReached={props.onBottomReached}>
        {children}
      </Body>
      {!hideFooter && <Footer {...props} />}
    </Presented>
  );
}

type BodyProps = Pick<WrapperModalSwipeProps, 'children' | 'isLoading' | 'onBottomReached'> & {
  /** Nothing stands between the body and the screen's lower edge. */
  isLast: boolean;
};

function Body({ children, isLoading = false, isLast, onBottomReached }: BodyProps) {
  const { secondary } = useColors();
  const styles = useStyles();
  const { bottom } = useInsets();
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    const isNearEnd = layoutMeasurement.height + contentOffset.y + 60 >= contentSize.height;
    if (isNearEnd && contentOffset.y > 100) onBottomReached?.();
  };
  // A short list on a tall phone can't be scrolled that far: it asks for its next page at once.
  const heights = useRef({ view: 0, content: 0 });
  const measure = (measured: { view: number } | { content: number }) => {
    const { view, content } = Object.assign(heights.current, measured);
    if (view > 0 && content > 0 && content - view <= 100) onBottomReached?.();
  };
  return (
    <SheetScroll
      style={styles.body}
      contentContainerStyle={[styles.content, isLast && { paddingBottom: bottom }]}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={400}
      onScroll={onScroll}
      onLayout={({ nativeEvent }) => measure({ view: nativeEvent.layout.height })}
      onContentSizeChange={(_, height) => measure({ content: height })}
    >
      <View style={styles.children}>{children}</View>
      {isLoading && (
        <View style={styles.loading}>
          <ActivityIndicator size="small" color={secondary} />
        </View>
      )}
    </SheetScroll>
  );
}

function Footer(props: WrapperModalSwipeProps) {
  const { titleButton = 'Mengerti', titleButtonLine = 'Batal' } = props;
  const styles = useStyles();
  const { bottom } = useInsets();
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
      {props.withButtonLine && (
        <ButtonMain inverse title={titleButtonLine} onPress={props.onButtonLinePress} />
      )}
      <ButtonMain
        title={titleButton}
        disabled={props.disabledButton}
        onPress={props.onButtonPress}
      />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  sheet: { overflow: 'hidden', backgroundColor: c.container },
  line: { alignItems: 'center', paddingVertical: 12 },
  body: { flex: 1 },
  content: { flexGrow: 1 },
  children: { flexGrow: 1 },
  loading: { alignItems: 'center', paddingVertical: 12 },
  footer: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 12 },
}));
