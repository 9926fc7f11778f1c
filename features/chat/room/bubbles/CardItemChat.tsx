import { Animated, Text, View } from 'react-native';
import { useSwipe } from '../../../../components/presenter/useSwipe';
import { selectSeller } from '../../../../core/session/selectors';
import { useAppSelector } from '../../../../core/state/appState';
import { dateFormatter } from '../../../../foundation/dates';
import { makeStyles } from '../../../../foundation/theme';
import { useDeciphered } from '../../parts/useDeciphered';
import type { ChatMessage } from '../../types';
import { CardChat } from './CardChat';

type CardItemChatProps = {
  message: ChatMessage;
  /** The one before it, whose day may be the same. */
  older: ChatMessage | undefined;
  partner: string | undefined;
  /** Given the message and its text as it reads, for an answer. */
  setReplyQuote: (quoted: { item: ChatMessage; message: string }) => void;
};

/** Without a time from the database yet, it counts as written now. */
const dayOf = ({ timestamp }: ChatMessage) => dateFormatter(timestamp ?? undefined, 'DD MMM YYYY');

/** A message at its writer's side, below its day if it is the first of it. A swipe answers it. */
export function CardItemChat({ message, older, partner, setReplyQuote }: CardItemChatProps) {
  const styles = useStyles();
  const seller = useAppSelector(selectSeller);
  const key = useAppSelector(({ inbox }) => inbox.privateKey);
  const text = useDeciphered(message.message, key, message.decipher);
  const isMe = !message.userId || message.userId === seller?._id;
  const { offset, handlers } = useSwipe(isMe ? 'left' : 'right', () =>
    setReplyQuote({ item: message, message: text }),
  );
  const day = dayOf(message);
  return (
    <View>
      {(!older || dayOf(older) !== day) && <Text style={styles.day}>{day}</Text>}
      <Animated.View
        style={[styles.row, isMe && styles.mine, { transform: [{ translateX: offset }] }]}
        {...handlers}
      >
        <CardChat data={message} isMe={isMe} name={isMe ? seller?.name : partner} message={text} />
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  day: { ...text.regular12, marginBottom: 12, textAlign: 'center', color: c.textAshen },
  row: { flexDirection: 'row' },
  mine: { justifyContent: 'flex-end' },
}));
