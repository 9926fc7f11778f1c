import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Text, View, type ImageSourcePropType } from 'react-native';
import { Press } from '../../../components/base/Press';
import { useNav } from '../../../core/navigation/navigation';
import { useOnOpen } from '../../../core/navigation/useOnFocus';
import { onSignOut } from '../../../core/session/onSignOut';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { chatDateFormatter } from '../../../foundation/dates';
import { setImageUrl } from '../../../foundation/files';
import { bubble, lineBelow, makeStyles } from '../../../foundation/theme';
import type { Stop } from '../../../platform/cloud/cloud.types';
import { countReadMessage, readUnreadMessage, stopOf } from '../actions';
import { attachmentText, lineOf } from '../room/texts';
import type { ChatMessage, ChatRoom } from '../types';
import { AvatarChat } from './AvatarChat';
import { useDeciphered } from './useDeciphered';

type ListChatProps = {
  avatars: ImageSourcePropType[];
  totalUser?: number;
  title?: string;
  /** The last message, plain or enciphered. */
  description?: string;
  time: string;
  /** When anything in the room has last changed, in milliseconds. */
  changedAt?: number;
  roomId: string;
  /** Whose own messages don't count as unread. */
  userId?: string;
  onPress: () => void;
  decryptedKey: string;
  iv: string;
  tag: string;
};

/** One room of the inbox. */
export function ListChat(props: ListChatProps) {
  const { title, description, time, iv, tag } = props;
  const styles = useStyles();
  const text = useDeciphered(description, props.decryptedKey, { iv, tag });
  const { unread, attachment } = useRoomNews(props);
  return (
    <Press style={styles.row} onPress={props.onPress}>
      <AvatarChat images={props.avatars} total={props.totalUser} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={2} style={styles.message}>
          {lineOf(text) || attachment}
        </Text>
      </View>
      <View style={styles.end}>
        <Text style={styles.time}>{time}</Text>
        {unread > 0 && (
          <View style={styles.badge} aria-label={`${unread} belum dibaca`}>
            <Text style={styles.count}>{unread}</Text>
          </View>
        )}
      </View>
    </Press>
  );
}

/** `attachment` stands for the newest message if that came without a text. */
type RoomNews = { unread: number; attachment: string };

/** By room. On the way back to the list it shows until there is newer. */
const knownNews = new Map<string, RoomNews>();
onSignOut(() => knownNews.clear());

/**
 * Follows the room that the row first showed for as long as the row is there. Where the cloud refuses
 * that, the room's next change begins it again.
 */
function useRoomNews({ roomId, userId, changedAt }: ListChatProps) {
  const dispatch = useAppDispatch();
  const [news, setNews] = useState(() => knownNews.get(roomId) ?? { unread: 0, attachment: '' });
  const take = (unread: number, newest?: ChatMessage) => {
    const latest = { unread, attachment: newest ? attachmentText(newest) : '' };
    knownNews.set(roomId, latest);
    setNews(latest);
  };
  const stopFollowing = useRef<Stop>(undefined);
  const end = () => {
    stopFollowing.current?.();
    stopFollowing.current = undefined;
  };
  const follow = useEffectEvent((_changedAt?: number) => {
    if (stopFollowing.current) return;
    stopFollowing.current = stopOf(dispatch(countReadMessage(roomId, userId, take, end)));
  });
  useEffect(() => follow(changedAt), [changedAt]);
  useOnOpen(() => end);
  return news;
}

type InboxRowProps = { room: ChatRoom; today: number };

/** A room, which a press opens with all that the buyer has written marked read. */
export function InboxRow({ room, today }: InboxRowProps) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  const key = useAppSelector(({ inbox }) => inbox.privateKey);
  const { roomId, avatar, userId, title, lastMessage, decipher, updatedAt } = room;
  const open = () => {
    void dispatch(readUnreadMessage(roomId));
    nav.navigate('inbox-chat', { item: room });
  };
  return (
    <ListChat
      avatars={avatar ? [{ uri: setImageUrl(avatar) }] : []}
      totalUser={userId.length}
      title={title}
      description={lastMessage ?? undefined}
      time={updatedAt ? chatDateFormatter(updatedAt, today) : ''}
      changedAt={updatedAt?.getTime()}
      roomId={roomId}
      userId={sellerId}
      onPress={open}
      decryptedKey={key ?? ''}
      iv={decipher?.iv ?? ''}
      tag={decipher?.tag ?? ''}
    />
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...lineBelow(c), flexDirection: 'row', gap: 12, minHeight: 64, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  title: text.bold14,
  message: { ...text.regular12, color: c.textAshen },
  end: { alignItems: 'flex-end', gap: 8 },
  time: { ...text.regular12, color: c.textAshen },
  badge: { ...bubble, backgroundColor: c.danger },
  count: { ...text.semiBold12, color: c.container },
}));
