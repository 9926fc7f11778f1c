export { InfoUser } from './InfoUserScreen';
export { Notification } from './NotificationScreen';
