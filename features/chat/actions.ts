export * from './operations/censor';
export * from './operations/inbox';
export { stopOf } from './operations/listen';
export { getBuyerDetail } from './operations/partners';
export * from './operations/room';
export * from './operations/rooms';
export * from './operations/sending';
export * from './operations/unread';
