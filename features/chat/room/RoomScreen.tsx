import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { AppList } from '../../../components/list/AppList';
import { Page } from '../../../components/page/Page';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useNpwpGate } from '../../dashboard/actions';
import { getDocumentList } from '../../documents/actions';
import { ListChatLoading } from '../parts/ListChatLoading';
import { NavChat } from '../parts/NavChat';
import { CardItemChat } from './bubbles/CardItemChat';
import { InputTextChat } from './composer/InputTextChat';
import { quoteOf, rowsOf, type MessageRow } from './messages';
import type { RoomItem } from './room';
import { ModalChatSetting } from './sheets/ModalChatSetting';
import { ModalDownloadTranscript } from './sheets/ModalDownloadTranscript';
import { ModalKeySetting } from './sheets/ModalKeySetting';
import { useLocationRelay } from './useLocationRelay';
import { useRoomFeed } from './useRoomFeed';
import { useSending } from './useSending';
import { useTranscript } from './useTranscript';

const NO_ROOM: RoomItem = {};

/** A chat with a buyer. */
export function InboxChat({ route }: ScreenProps<'inbox-chat'>) {
  const item = route.params?.item ?? NO_ROOM;
  useRoomGate();
  const nav = useNav();
  const list = useRef<FlatList<MessageRow>>(null);
  const isOnline = useAppSelector(({ inboxChat }) => inboxChat.isPartnerOnline);
  const { messages, find, retry, partner, isOpening, failure } = useRoomFeed(item);
  const { draft, product, onSend, sendLocation } = useSending({
    item,
    messages,
    find,
    onSent: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
  });
  const transcript = useTranscript(item, partner);
  useLocationRelay(sendLocation);
  const { sheet, close } = transcript;
  return (
    <Page
      header={
        <NavChat
          navigation={nav}
          channel={item}
          isOnline={isOnline}
          isSetting
          openSetting={transcript.openMenu}
        />
      }
      scrolls={false}
      footer={<InputTextChat draft={draft} product={product} onSend={onSend} />}
    >
      <AppList
        ref={list}
        // What shows in the place of messages would be upside down.
        inverted={messages.length > 0}
        data={rowsOf(messages)}
        renderItem={({ item: { message, older } }) => (
          <CardItemChat
            message={message}
            older={older}
            partner={item.title}
            setReplyQuote={(quoted) => draft.set({ quote: quoteOf(quoted) })}
          />
        )}
        isLoading={isOpening}
        skeleton={<ListChatLoading />}
        failure={failure}
        onRetry={retry}
      />
      <ModalChatSetting
        visible={sheet === 'menu'}
        channel={item}
        onBackdropPress={close}
        onPress={transcript.choose}
      />
      <WhileOpen visible={sheet === 'range'}>
        <ModalKeySetting
          visible={sheet === 'range'}
          onBackdropPress={transcript.backToMenu}
          onCancelPress={transcript.backToMenu}
          onDownlaodPress={transcript.download}
        />
      </WhileOpen>
      <ModalDownloadTranscript
        visible={sheet === 'progress'}
        onBackdropPress={close}
        onCancelPress={transcript.cancel}
      />
    </Page>
  );
}

/** Like an order, a chat first asks for the tax number that the company still lacks. */
function useRoomGate() {
  const dispatch = useAppDispatch();
  useOnArrival(() => {
    void dispatch(getProfile());
    void dispatch(getDocumentList({}, 'init'));
  });
  useNpwpGate();
}
