export type NoticeChannel = {
  id: string;
  name: string;
  description?: string;
  /** A sound of the app without its ending, or "default". */
  sound: string;
};

export type LocalNotice = {
  channelId: string;
  title: string;
  message: string;
  sound: string;
  data: Record<string, unknown>;
};

/** Notices that the app itself puts into the system's tray. */
export type Notices = {
  createChannel(channel: NoticeChannel): Promise<void>;
  /** The newest handler is the one that is called. */
  configure(options: { onTap: (notice: Pick<LocalNotice, 'data'>) => void }): void;
  show(notice: LocalNotice): Promise<void>;
};
