import { ScrollView, StyleSheet, type NativeScrollEvent, type ScrollViewProps } from 'react-native';
import { Spinner } from '../base/Spinner';

type AppScrollViewProps = ScrollViewProps & {
  /** Room under the content, which also belongs to its end. */
  bottomPadding: number;
  /** Called again with every movement near the end: ignore it while a page loads. */
  onReachEnd: () => void;
  /** A spinner under the content. */
  loaderBottom?: boolean;
};

const END = 50;
/** Short content is at its end from the start; it has no further page. */
const LEAST_OFFSET = 100;

function isCloseToBottom(event: NativeScrollEvent, bottomPadding: number) {
  const { layoutMeasurement, contentOffset, contentSize } = event;
  const seen = layoutMeasurement.height + contentOffset.y;
  return seen + bottomPadding + END >= contentSize.height && contentOffset.y > LEAST_OFFSET;
}

/** A scroll view that says when its end is near. A list of records is better off in `AppList`. */
export function AppScrollView(props: AppScrollViewProps) {
  const { bottomPadding, onReachEnd, loaderBottom = false, children, ...rest } = props;
  return (
    <ScrollView
      {...rest}
      contentContainerStyle={{ paddingBottom: bottomPadding }}
      scrollEventThrottle={400}
      onScroll={({ nativeEvent }) => {
        if (isCloseToBottom(nativeEvent, bottomPadding)) onReachEnd();
      }}
    >
      {children}
      {loaderBottom && <Spinner size="large" style={styles.loader} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ loader: { marginVertical: 40 } });
