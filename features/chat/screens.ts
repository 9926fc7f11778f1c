export { Inbox } from './InboxScreen';
export { TemplateChat } from './templates/TemplateChatScreen';
