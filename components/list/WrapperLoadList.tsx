import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { hasMembers } from '../../foundation/values';
import { useStaleNotice } from '../notices/useStaleNotice';
import { LoadFailure } from './LoadFailure';
import { SkeletonCardTransaction } from './SkeletonCardTransaction';
import { SkeletonOrderStatus } from './SkeletonOrderStatus';

type LoadState = {
  isLoading?: boolean;
  isSuccess?: boolean;
  isError?: boolean;
  message?: string;
  data?: unknown;
};

type WrapperLoadListProps = {
  /** The request behind the children; they simply show when it is left out. */
  state?: LoadState;
  children?: ReactNode;
  /** "transaction-list" loads as order cards. */
  type?: string;
  /** What shows while it loads: the outline of what comes. */
  skeleton?: ReactNode;
  /** After a failure the children show in place of "Coba Lagi". */
  escapeError?: boolean;
  onErrorPress?: () => void;
  /** Less room than a page: a failure shows without its picture. */
  inCard?: boolean;
  /** Of a failure's texts in a card. */
  textColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

const LOADED: LoadState = { isSuccess: true };

const holdsSomething = (data: unknown) => typeof data === 'object' && hasMembers(data);

/**
 * Shows what depends on one request: a skeleton while it loads, `LoadFailure` after a failure. Held data
 * stay through both, and a short message says why they are old.
 */
export function WrapperLoadList(props: WrapperLoadListProps) {
  const { state = LOADED, children, type, style } = props;
  const { isLoading = false, isSuccess = false, isError = false, message, data } = state;
  const isReady = (!isLoading && isSuccess) || holdsSomething(data);
  useStaleNotice(isReady && isError && !isLoading ? message : undefined);
  const isOrderList = type === 'transaction-list';
  // The children keep their place between the two, so that a reload doesn't mount them again.
  return (
    <>
      {!isReady && isLoading && (
        <View style={isOrderList ? styles.orders : style}>
          {props.skeleton ?? (isOrderList ? <SkeletonCardTransaction /> : <SkeletonOrderStatus />)}
        </View>
      )}
      {(isReady || (isError && props.escapeError)) && children}
      {!isReady && isError && !props.escapeError && (
        <LoadFailure
          isSmall={props.inCard}
          message={message}
          onRetry={props.onErrorPress}
          color={props.textColor}
          style={[props.inCard && styles.card, style]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  orders: { marginVertical: 24 },
  card: { width: '100%', minHeight: 120 },
});
