import { type StyleProp, type ViewStyle } from 'react-native';
import { useRoom } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet, type SheetProps } from './Sheet';
import { callerGestures, type CallerGestures } from './callerGestures';

type WrapperModalSwipeProps = Pick<
  SheetProps,
  'visible' | 'children' | 'isLoading' | 'nested' | 'label' | 'testID'
> &
  CallerGestures & {
    /** The window's height less 80 when left out. */
    height?: number;
    hideFooter?: boolean;
    titleButton?: string;
    onButtonPress?: () => void;
    disabledButton?: boolean;
    withButtonLine?: boolean;
    titleButtonLine?: string;
    onButtonLinePress?: () => void;
    /** Called on every scroll event near the end: ignore it while a page loads. */
    onBottomReached?: () => void;
    styleContainer?: StyleProp<ViewStyle>;
    styleContent?: StyleProp<ViewStyle>;
  };

/** A sheet whose whole content scrolls. It closes only through the callbacks that the caller gives. */
export function WrapperModalSwipe(props: WrapperModalSwipeProps) {
  const { titleButton = 'Mengerti', titleButtonLine = 'Batal' } = props;
  const window = useRoom();
  return (
    <Sheet
      {...props}
      isWide
      height={props.height ?? window.height - 80}
      {...callerGestures(props)}
      onEndReached={props.onBottomReached}
      style={[props.styleContainer, props.styleContent]}
      footer={
        !props.hideFooter && (
          <>
            {props.withButtonLine && (
              <ButtonMain inverse title={titleButtonLine} onPress={props.onButtonLinePress} />
            )}
            <ButtonMain
              title={titleButton}
              disabled={props.disabledButton}
              onPress={props.onButtonPress}
            />
          </>
        )
      }
    />
  );
}
