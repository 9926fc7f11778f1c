import type { ReactNode } from 'react';
import { Text, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { readable } from '../../foundation/errors';
import { makeStyles, openSans, palettes } from '../../foundation/theme';
import { hasMembers } from '../../foundation/values';
import { ButtonText } from '../buttons/ButtonText';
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
  /** Held data no longer keeps the children on screen while a request runs or after it failed. */
  disablePreventLoad?: boolean;
  /** After a failure the children show in place of "Coba Lagi". */
  escapeError?: boolean;
  onErrorPress?: () => void;
  textColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

const LOADED: LoadState = { isSuccess: true };

const holdsSomething = (data: unknown) => typeof data === 'object' && hasMembers(data);

/** Shows what depends on one request: a skeleton while it loads, "Coba Lagi" after a failure. */
export function WrapperLoadList(props: WrapperLoadListProps) {
  const { state = LOADED, children, type, disablePreventLoad = false, style } = props;
  const styles = useStyles();
  const { isLoading = false, isSuccess = false, isError = false, message, data } = state;
  const isReady = (!isLoading && isSuccess) || (!disablePreventLoad && holdsSomething(data));
  const isOrderList = type === 'transaction-list';
  // The children keep their place between the two, so that a reload doesn't build them anew.
  return (
    <>
      {!isReady && isLoading && (
        <View style={isOrderList ? styles.orders : style}>
          {isOrderList ? <SkeletonCardTransaction /> : <SkeletonOrderStatus />}
        </View>
      )}
      {(isReady || (isError && props.escapeError)) && children}
      {!isReady && isError && !props.escapeError && (
        <View style={[styles.retry, style]}>
          <ButtonText
            title="Coba Lagi"
            onPress={props.onErrorPress}
            style={[styles.again, props.textColor !== undefined && { color: props.textColor }]}
          />
          {Boolean(message) && (
            <Text style={[styles.message, { color: props.textColor ?? palettes.default.text }]}>
              {readable(message ?? '')}
            </Text>
          )}
        </View>
      )}
    </>
  );
}

const useStyles = makeStyles(() => ({
  orders: { marginVertical: 24 },
  retry: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    minHeight: 120,
    paddingHorizontal: 16,
  },
  again: { paddingVertical: 12 },
  message: { fontFamily: openSans.regular, fontSize: 12, textAlign: 'center' },
}));
