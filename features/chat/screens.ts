export { Inbox } from './InboxScreen';
export { LiveChat } from './live/LiveChatScreen';
export { TemplateChat } from './templates/TemplateChatScreen';
