import { useNav } from '../../../core/navigation/navigation';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { chatDateFormatter } from '../../../foundation/dates';
import { setImageUrl } from '../../../foundation/files';
import { readUnreadMessage } from '../actions';
import type { ChatRoom } from '../types';
import { ListChat } from './ListChat';

/** A room, which a press opens with all that the buyer has written marked read. */
export function InboxRow({ room }: { room: ChatRoom }) {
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
      time={updatedAt ? chatDateFormatter(updatedAt) : ''}
      roomId={roomId}
      userId={sellerId}
      onPress={open}
      decryptedKey={key ?? ''}
      iv={decipher?.iv ?? ''}
      tag={decipher?.tag ?? ''}
    />
  );
}
