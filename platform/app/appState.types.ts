export type AppActivity = 'active' | 'inactive' | 'background';

export type AppStateWatch = {
  now(): AppActivity;
  /** Hears each change; returns the call that stops it. */
  onChange(hear: (activity: AppActivity) => void): () => void;
};
