import { Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { BackButton } from '../../../components/headers/BackButton';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { setImageUrl } from '../../../foundation/files';
import { IconMore } from '../../../foundation/icons';
import { disc, makeStyles, row } from '../../../foundation/theme';
import { AvatarChat } from './AvatarChat';

type NavChatProps = {
  /** Gives the back button, where there is a screen to go back to. */
  navigation?: { canGoBack: () => boolean; goBack: () => void };
  /** A room of the inbox, or one that an order is about to open: that has no members yet. */
  channel?: { title?: string; name?: string; avatar?: string; userId?: string[] };
  isOnline?: boolean;
  isSetting?: boolean;
  openSetting?: () => void;
  /** Called after going back. */
  onBackPress?: () => void;
  hideShadow?: boolean;
};

/** The bar over a chat: whom the seller writes with. */
export function NavChat(props: NavChatProps) {
  const { navigation, channel, isOnline = false, onBackPress } = props;
  const styles = useStyles();
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  const hasPartner = channel?.userId?.some((id) => id !== sellerId) ?? false;
  const goBack = () => {
    navigation?.goBack();
    onBackPress?.();
  };
  return (
    <View style={[styles.bar, !props.hideShadow && styles.shadow]}>
      {navigation?.canGoBack() && <BackButton onPress={goBack} />}
      <View>
        <AvatarChat images={channel?.avatar ? [{ uri: setImageUrl(channel.avatar) }] : []} />
        <View style={[styles.dot, isOnline && styles.online]} />
      </View>
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {channel?.title || channel?.name}
        </Text>
        {hasPartner && (
          <Text style={[styles.presence, isOnline && styles.isOnline]}>
            {isOnline ? 'Online' : 'Offline'}
          </Text>
        )}
      </View>
      {props.isSetting && (
        <ButtonIcon
          icon={<IconMore />}
          onPress={props.openSetting}
          look="square"
          label="Pengaturan chat"
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { ...row, height: 56, paddingHorizontal: 4, backgroundColor: c.container, zIndex: 1 },
  shadow: { boxShadow: '2px 4px 12px rgba(0, 0, 0, 0.1)' },
  dot: {
    ...disc(12),
    position: 'absolute',
    right: 3,
    bottom: -1,
    borderWidth: 2,
    borderColor: c.container,
    backgroundColor: c.disabled,
  },
  online: { backgroundColor: c.success },
  texts: { flex: 1, marginHorizontal: 8 },
  name: text.semiBold16,
  presence: { ...text.regular12, color: c.disabledDark },
  isOnline: { color: c.success },
}));
