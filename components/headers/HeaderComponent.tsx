import { NavigationRouteContext } from '@react-navigation/native';
import { use, type ReactNode } from 'react';
import {
  Text,
  View,
  type StyleProp,
  type TextProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type { RouteKey } from '../../core/navigation/params';
import { selectIsSuspended } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { makeStyles, row } from '../../foundation/theme';
import { FittedText } from '../../platform/views/FittedText';
import { BadgeAlert } from '../badges/BadgeAlert';
import { BackButton } from './BackButton';
import { HeaderAction } from './HeaderAction';

type HeaderComponentProps = {
  /** Gives the back button, where there is a screen to go back to. */
  nav?: { canGoBack: () => boolean; goBack: () => void };
  title?: string;
  borderless?: boolean;
  /** The action at the right end: `Icon`, or else `sideTitleText`, which also names the icon. */
  rightButton?: boolean;
  action?: () => void;
  Icon?: ReactNode;
  sideTitleText?: string;
  /** Any further actions at the right end. */
  actions?: ReactNode;
  /** A back button of the screen's own. */
  specificNav?: boolean;
  particularNav?: () => void;
  numberOfLines?: number;
  /** A title without room for its lines becomes smaller instead of being cut. */
  shrinks?: boolean;
  ellipsizeMode?: TextProps['ellipsizeMode'];
  styleTitle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Where a suspended seller still works on orders or on what led to the suspension. */
const WITHOUT_BANNER: ReadonlySet<string> = new Set<RouteKey>([
  'companyProfile',
  'shipment',
  'addProduct',
  'detailTransaction',
  'statusTransaction',
  'detailSo',
  'deliveryStatus',
  'detailChange',
  'detailInvoice',
  'sendBill',
  'bast',
  'previewDocument',
  'completeProfile',
]);

function useSuspension() {
  const route = use(NavigationRouteContext)?.name ?? '';
  const isSuspended = useAppSelector(selectIsSuspended);
  return isSuspended && !WITHOUT_BANNER.has(route) && !route.toLowerCase().includes('form');
}

/** The standard bar at the top of a screen. */
export function HeaderComponent(props: HeaderComponentProps) {
  const { nav, title, borderless = false, numberOfLines = 2, Icon } = props;
  const Title = props.shrinks ? FittedText : Text;
  const styles = useStyles();
  const isSuspended = useSuspension();
  return (
    <>
      <View style={[styles.bar, !borderless && styles.border, props.style]}>
        {nav?.canGoBack() && <BackButton onPress={nav.goBack} />}
        {props.specificNav && <BackButton onPress={props.particularNav} />}
        <Title
          key={title}
          role="heading"
          numberOfLines={numberOfLines}
          ellipsizeMode={props.ellipsizeMode}
          style={[styles.title, props.styleTitle]}
        >
          {title}
        </Title>
        {props.rightButton && (
          <HeaderAction title={props.sideTitleText} icon={Icon} onPress={props.action} />
        )}
        {props.actions}
      </View>
      {isSuspended && <BadgeAlert type="suspend" customContainerStyle={styles.banner} />}
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { ...row, minHeight: 56, paddingHorizontal: 4, backgroundColor: c.container },
  banner: { marginTop: 16 },
  border: { borderBottomWidth: 2, borderBottomColor: c.border },
  title: { ...text.semiBold16, flex: 1, marginHorizontal: 12 },
}));
