import { useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useKeepTouch } from './keepTouch';

type ScrollEvent = Parameters<NonNullable<ScrollViewProps['onScroll']>>[0];

/** While the keyboard is open, the list itself needs the touches beside the fields, to close it. */
const startsSwipe = () => !Keyboard.isVisible();

/** The scrolling part of a sheet: at its start a swipe down moves the sheet, else the content. */
export function SheetScroll({ style, onScroll, children, ...props }: ScrollViewProps) {
  const keepTouch = useKeepTouch();
  const scrolled = useRef(0);
  const rest = ({ nativeEvent }: ScrollEvent) => {
    scrolled.current = nativeEvent.contentOffset.y;
  };
  const touched = () => {
    if (scrolled.current > 0) keepTouch();
    return false;
  };
  return (
    <View style={style} onStartShouldSetResponderCapture={touched}>
      <ScrollView
        {...props}
        onScroll={(event) => {
          rest(event);
          onScroll?.(event);
        }}
        // Sparse scroll events may miss where the content came to rest.
        onScrollEndDrag={rest}
        onMomentumScrollEnd={rest}
      >
        <View style={styles.content} onStartShouldSetResponder={startsSwipe}>
          {children}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
