export { Inbox } from './InboxScreen';
export { LiveChat } from './live/LiveChatScreen';
export { InboxChat } from './room/RoomScreen';
export { TemplateChat } from './templates/TemplateChatScreen';
