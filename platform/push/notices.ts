import type { LocalNotice, NoticeChannel, Notices } from './notices.types';
import { tray } from './tray';

let answerTap: ((notice: LocalNotice) => void) | undefined;

/** The channels that exist; a browser has no use for them. */
export const channels = new Map<string, NoticeChannel>();

export const notices: Notices = {
  createChannel: async (channel) => void channels.set(channel.id, channel),
  configure({ onTap }) {
    answerTap = onTap;
  },
  show: async (notice) => tray.put(notice, (tapped) => answerTap?.(tapped)),
};
