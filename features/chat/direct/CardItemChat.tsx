import { Animated } from 'react-native';
import { useSwipe } from '../../../components/presenter/useSwipe';
import { noop } from '../../../foundation/values';
import type { UserData } from '../../../services/types/user';
import { useDeciphered } from '../parts/useDeciphered';
import type { ChatMessage } from '../types';
import { BodyChat } from './BodyChat';

type CardItemChatProps = {
  item: ChatMessage;
  /** Who is signed in. */
  user: UserData;
  otherUserName: string | undefined;
  /** In hex, nothing until the sign-in has brought it: till then a text reads as it is stored. */
  privateKey: string | null;
};

/** A message at its writer's side. It gives way to a swipe, which does nothing else. */
export function CardItemChat({ item, user, otherUserName, privateKey }: CardItemChatProps) {
  const decipher = privateKey ? item.decipher : undefined;
  const text = useDeciphered({
    text: item.message ?? '',
    key: privateKey ?? '',
    iv: decipher?.iv ?? '',
    tag: decipher?.tag ?? '',
  });
  const isMe = !item.userId || item.userId === user.seller?._id;
  const { offset, handlers } = useSwipe(isMe ? 'left' : 'right', noop);
  return (
    <Animated.View style={{ transform: [{ translateX: offset }] }} {...handlers}>
      <BodyChat
        isMe={isMe}
        message={text ?? ''}
        name={isMe ? user.seller?.name : otherUserName}
        messageType={item.type}
        item={item}
      />
    </Animated.View>
  );
}
