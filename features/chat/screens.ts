export { TemplateChat } from './templates/TemplateChatScreen';
