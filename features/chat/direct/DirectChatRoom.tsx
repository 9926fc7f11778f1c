/*
 * Shows the newest messages of one room in an inverted list, from what the `CoreChat` slice holds.
 * The data comes in two steps: the room's id is looked up to find its `messageCollectionId`, and
 * that in turn opens the feed of messages. Leaving the room stops the feed but keeps the messages
 * in the store, so the next room has to clear them first.
 */
import { useEffect, useLayoutEffect } from 'react';
import { Spinner } from '../../../components/base/Spinner';
import { AppList } from '../../../components/list/AppList';
import { Page } from '../../../components/page/Page';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { selectUser } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { stopOf } from '../operations/listen';
import { NavChat } from '../parts/NavChat';
import { CardItemChat } from './CardItemChat';
import { InputTextChat } from './InputTextChat';
import { FIRESTORE_LAST_MESSAGE_STATUS } from './actionTypes';
import { getConversationByRoomId, getLatestMessages, resetRoomConversation } from './actions';

/**
 * The newest messages of a room, to be read alone. No route leads here: `InboxChat` is the chat.
 */
export function DirectChatRoom({ route }: ScreenProps<'inbox-chat'>) {
  // The route may come without params; then there is no room to look up, and the list stays empty.
  const item = route.params?.item;
  const nav = useNav();
  const user = useAppSelector(selectUser);
  const privateKey = useAppSelector(({ inbox }) => inbox.privateKey);
  const messages = useAppSelector(({ CoreChat }) => CoreChat.lastMessage);
  const isLoading = useAppSelector(({ CoreChat }) => CoreChat.isLoadingLastMessage);
  useMessages(item?.roomId);
  return (
    <Page
      header={<NavChat navigation={nav} channel={item} isSetting />}
      scrolls={false}
      footer={<InputTextChat disabled />}
    >
      <AppList
        inverted
        data={messages}
        renderItem={({ item: message }) => (
          <CardItemChat
            item={message}
            user={user}
            otherUserName={item?.title}
            privateKey={privateKey}
          />
        )}
        ListFooterComponent={isLoading ? <Spinner /> : undefined}
      />
    </Page>
  );
}

function useMessages(roomId: string | undefined) {
  const dispatch = useAppDispatch();
  // Undefined until the lookup has succeeded, since the slice holds `{}` for no room.
  const place = useAppSelector(({ CoreChat }) => CoreChat.roomConversation.messageCollectionId);
  // Before the first render: the messages of the room before are still there.
  useLayoutEffect(() => {
    // Comes before the check of `roomId`, so that a route without a room shows an empty list, too,
    // and not the last room's messages.
    dispatch(FIRESTORE_LAST_MESSAGE_STATUS.reset());
    if (!roomId) return undefined;
    void dispatch(getConversationByRoomId(roomId));
    // Runs when the screen goes and also when `roomId` changes, before the new room is looked up.
    return () => {
      dispatch(resetRoomConversation());
    };
  }, [dispatch, roomId]);
  // Opens the feed once the place is known. When the place changes, React runs the cleanup first,
  // so the old feed is stopped before the new one starts.
  useEffect(
    () => (place ? stopOf(dispatch(getLatestMessages(place))) : undefined),
    [dispatch, place],
  );
}
