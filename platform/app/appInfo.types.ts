export type AppInfo = {
  /** The version of the installed app. */
  version: string;
  /** The label of the running over-the-air update, such as "v7"; nothing when none runs. */
  updateLabel(): Promise<string | undefined>;
  /** Whether the app store offers a newer version than the installed one. */
  hasStoreUpdate(): Promise<boolean>;
  /** Brings the newest version of an app that comes with its page; others get it from their store. */
  reload?: () => void;
};
